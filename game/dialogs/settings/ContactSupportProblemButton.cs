public sealed class ContactSupportProblemButton : DataContextItem<ConntactSupportProblemData>
{
    [Bind] readonly TextTranslator nameText = null!;

    protected override void OnInitialize()
    {
        nameText.SetKey(ContextData.problemNameKey);
        nameText.Translate();
    }
}
