namespace Redactor;

/// <summary>Asks how often a random element becomes each kind.</summary>
public sealed class RandomRedactorDialog : BaseRedactorDialog
{
    List<RandomRedactorItem> items = [];

    [Bind] readonly ItemsGenerator itemsGenerator = null!;

    /// <summary>Kinds that it never becomes are left out.</summary>
    public event Action<Dictionary<ElementType, int>>? OnSelectEvent;

    public void Initialize(Dictionary<ElementType, int> probabilities)
    {
        var kinds = App.Redactor.Models.Global.Advanced;
        items = itemsGenerator.Generate<RandomRedactorItem>(kinds.Count);
        for (var i = 0; i < kinds.Count; i++) items[i].Initialize(kinds[i], probabilities);
    }

    protected override void OnConfirm() =>
        OnSelectEvent?.Invoke(items.Where(static item => item.Probability > 0).ToDictionary(static item => item.Type, static item => item.Probability));
}
