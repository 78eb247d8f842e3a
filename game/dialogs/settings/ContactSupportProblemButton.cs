public sealed class ContactSupportProblemButton : DataContextItem<ConntactSupportProblemData>
{
    [Bind] readonly TextTranslator nameText = null!;

    protected override void OnInitialize() => nameText.Show(ContextData.problemNameKey);
}
