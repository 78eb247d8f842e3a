using Tests.Dialogs;

namespace Tests.Shell;

/// <summary>Buys things in the practice shop.</summary>
static class Customer
{
    /// <summary>The question calls the inviting button by the place that it took.</summary>
    public const string Take = "cancelButton", NotNow = "confirmButton";

    public static void Buy(TestHost test, string id, Action? meanwhile = null)
    {
        App.Controllers.Store.Purchase(App.Models.Store.GetDataById(id)!);
        test.Press(Take);
        test.Until(static () => UIManager.DialogManager.TopDialog is OkDialog);
        meanwhile?.Invoke();
        test.Press("OkButton");
        test.Until(() => !UIManager.DialogManager.DialogsShown);
    }
}
