/// <content>The next pack, and the next special offer. What was chosen is stored, so that it outlives the run.</content>
public sealed partial class ShopOffersController
{
    static StarterPackData? GetStarterPack(StarterPackConfig? config)
    {
        if (config is not { Offers: { Count: > 0 } packs } || Save.MaxDoneLevel.Value < config.AvailableFromLevel) return null;
        var (now, expire) = (TimeUtils.UtcNow, Save.CurrentStarterPackExpireTime);
        var place = packs.ToList().FindIndex(static pack => pack.Id == Save.CurrentStarterPack.Value);
        if (place >= 0) expire.Limit(now + packs[place].Duration);
        if (place >= 0 && expire.Value > now) return packs[place];
        if (place >= 0 && expire.Value + packs[place].Delay > now) return null;
        var next = packs[(place + 1) % packs.Count];
        Save.CurrentStarterPack.Value = next.Id;
        expire.Value = now + next.Duration;
        Save.NextShopOfferDialogShowTime.Value = now;
        return next;
    }

    static BaseShopOfferData? GetSpecialOffer(SpecialOfferConfig? config)
    {
        if (config is not { Groups: { Count: > 0 } groups } || Save.MaxDoneLevel.Value < config.AvailableFromLevel) return null;
        var now = TimeUtils.UtcNow;
        Save.CurrentSpecialOfferExpireTime.Limit(now.AddHours(config.OfferDuration));
        Save.LastBuyTime.Limit(now);
        var expire = Save.CurrentSpecialOfferExpireTime.Value;
        var (group, number) = (Save.CurrentSpecialOfferGroup.Value, Save.CurrentSpecialOfferNum.Value);
        if (now < expire) return Pick(config, group, number, isNew: false);
        var wasLeft = Save.LastBuyTime.Value < Save.SpecialOfferStartTime.Value;
        if (now < (wasLeft ? expire.AddHours(config.NonBuyDelay) : Save.LastBuyTime.Value.AddHours(config.BuyDelay))) return null;
        var average = Save.PurchasesCount.Value > 0 ? Save.TotalPlayerSpentAmount.Value / Save.PurchasesCount.Value : 0;
        var wanted = Math.Max(GetSpendGroup(groups, average), GetSpendGroup(groups, Save.LastPlayerSpentAmount.Value));
        if (wanted == Save.LastCalculatedSpecialOfferGroup.Value) return Pick(config, group, number + 1, isNew: true);
        Save.LastCalculatedSpecialOfferGroup.Value = wanted;
        return Pick(config, wanted, 0, isNew: true);
    }

    /// <summary>The group whose next one asks for more than the amount.</summary>
    static int GetSpendGroup(IReadOnlyList<SpecialOfferGroupData> groups, float amount)
    {
        if (groups[0].MaxSpend > amount) return 0;
        for (var i = 0; i + 1 < groups.Count; i++)
            if (groups[i + 1].MinSpend > amount) return i;
        return groups.Count - 1;
    }

    /// <summary>Where there is no such offer, the first one of the group below stands in; the lowest group begins anew.</summary>
    static BaseShopOfferData? Pick(SpecialOfferConfig config, int group, int number, bool isNew)
    {
        for (number = Math.Max(number, 0); group >= 0; number = 0)
        {
            if (config.Groups.ElementAtOrDefault(group)?.Offers.ElementAtOrDefault(number) is { } offer)
            {
                (Save.CurrentSpecialOfferGroup.Value, Save.CurrentSpecialOfferNum.Value) = (group, number);
                if (isNew) Start(config);
                return offer;
            }
            if (number == 0 || group > 0) group--;
        }
        return null;
    }

    static void Start(SpecialOfferConfig config)
    {
        var now = TimeUtils.UtcNow;
        (Save.SpecialOfferStartTime.Value, Save.NextShopOfferDialogShowTime.Value) = (now, now);
        Save.CurrentSpecialOfferExpireTime.Value = now.AddHours(config.OfferDuration);
    }
}
