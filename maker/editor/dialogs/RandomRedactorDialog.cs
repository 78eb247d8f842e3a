namespace Redactor;

/// <summary>Asks how often a random element becomes each kind.</summary>
public sealed class RandomRedactorDialog : BaseRedactorDialog
{
    List<RandomRedactorItem> items = [];
    Dictionary<ElementType, int> others = [];

    [Bind] readonly ItemsGenerator itemsGenerator = null!;

    /// <summary>Kinds that it never becomes are left out. What would become nothing at all is not reported.</summary>
    public event Action<Dictionary<ElementType, int>>? OnSelectEvent;

    public void Initialize(Dictionary<ElementType, int> probabilities)
    {
        var kinds = App.Redactor.Models.Global.Advanced;
        others = probabilities.Where(pair => !kinds.Contains(pair.Key)).ToDictionary();
        items = itemsGenerator.Generate<RandomRedactorItem>(kinds.Count);
        for (var i = 0; i < kinds.Count; i++) items[i].Initialize(kinds[i], probabilities);
    }

    /// <summary>What a level file may ask for and this dialog does not show stays as it was.</summary>
    protected override void OnConfirm()
    {
        var chosen = items.Where(static item => item.Probability > 0).Select(static item => KeyValuePair.Create(item.Type, item.Probability))
            .Concat(others).ToDictionary();
        if (chosen.Count > 0) OnSelectEvent.SafeInvoke(chosen);
    }
}
