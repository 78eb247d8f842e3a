/// <summary>What a player may need help with, and how the mail about it begins.</summary>
public sealed record ConntactSupportProblemData(LocalizationFieldKey problemNameKey, LocalizationFieldKey problemDescriptionKey)
{
    public static IReadOnlyList<ConntactSupportProblemData> problems { get; } =
    [
        new(LocalizationFieldKey.contact_support_problem1, LocalizationFieldKey.con_supp_mail_descr2_andr),
        new(LocalizationFieldKey.contact_support_problem2, LocalizationFieldKey.con_supp_mail_descr3),
        new(LocalizationFieldKey.contact_support_problem3, LocalizationFieldKey.con_supp_mail_descr4),
        new(LocalizationFieldKey.contact_support_problem4, LocalizationFieldKey.con_supp_mail_descr5),
    ];
}
