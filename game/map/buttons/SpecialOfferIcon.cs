/// <summary>Leads to something that is on offer, and goes when its time is over.</summary>
public sealed class SpecialOfferIcon : Component
{
    [Bind] readonly Countdown timeText = null!;
    [Bind] readonly Label discountText = null!;
    [Bind] readonly Button offerButton = null!;

    Action? open;

    public void Show(DateTime expireDate, int discount, Action onClick)
    {
        (timeText.Until, open) = (expireDate, onClick);
        discountText.Text = $"{discount}%";
        discountText.Object.Parent!.IsOn = discount > 0;
        Object.IsOn = !timeText.IsOver;
    }

    protected override void OnCreated()
    {
        timeText.PadsHours = false;
        offerButton.Clicked += () => open?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (timeText.IsOver) Object.IsOn = false;
    }
}
