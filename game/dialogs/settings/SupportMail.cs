/// <summary>The mail that a player sends to ask for help: room for the question, and below it what helps to answer it.</summary>
public static class SupportMail
{
    static readonly string Room = new('\n', 6), Line = new('_', 30);

    /// <summary>The whole mail as an address that the system opens.</summary>
    public static string Address(ConntactSupportProblemData problem)
    {
        var subject = $"{LocalizationFieldKey.con_supp_mail_title.Translate()} {AppConfig.GameName} - {problem.problemNameKey.Translate()}";
        var body = GetMailBody(Particulars(), problem);
        return $"mailto:{AppConfig.ContactSupportMail}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}";
    }

    public static string GetMailBody(IEnumerable<(string Label, string Text)> playerData, ConntactSupportProblemData problemData) =>
        $"{problemData.problemDescriptionKey.Translate()}{Room}{LocalizationFieldKey.con_supp_mail_not_delete.Translate()}\n{Line}\n"
        + string.Concat(playerData.Select(static entry => $"\n {entry.Label} : {entry.Text}"));

    static (string, string)[] Particulars()
    {
        var (device, cloud) = (Host.One<Device>(), OrvaneMain.Instance);
        return
        [
            ("Game name", AppConfig.GameName), ("Game Id", AppConfig.PackageId), ("Game version",
                BuildConfig.Version), ("Device", device.Model), ("OS", device.System),
            ("Language", $"{Language.Type}"), ("IAP", $"{cloud.IsPayUser}"), ("PlayerId", cloud.PlayerId), ("Level",
                $"{App.SaveData.LastShowedLevel.Value}"),
            ("MaxDoneLevel", $"{cloud.MaxDoneLevel}"),
        ];
    }
}
