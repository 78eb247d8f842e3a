using Tests.Dialogs;

namespace Tests.Shell;

/// <summary>Buys things in the practice shop.</summary>
static class Customer
{
    /// <summary>The question calls the inviting button by the place that it took.</summary>
    public const string Take = "cancelButton", NotNow = "confirmButton";

    public static void Buy(TestHost test, string id)
    {
        App.Controllers.Store.Purchase(App.Models.Store.GetDataById(id)!);
        test.Press(Take);
        test.Press("OkButton");
        test.Until(() => !UIManager.DialogManager.DialogsShown);
    }
}
