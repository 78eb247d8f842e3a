/// <summary>What the dialogs add to the game's registry.</summary>
public static class AppDialogs
{
    extension(AppControllers controllers)
    {
        public ForceDialogsController ForceDialogsController => Host.One<ForceDialogsController>();
        public UpdateGameListener UpdateGameListener => Host.One<UpdateGameListener>();
        public BatchDialogQueue BatchDialogQueue => Host.One<BatchDialogQueue>();
    }
}
