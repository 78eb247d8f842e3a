namespace Redactor;

/// <summary>A small picture of a level. A click brings up what can be done to it.</summary>
public sealed class LevelItem : DataContextItem<EditorLevelData>
{
    const int MaxCellSize = 50;

    [Bind] readonly GridPanel gridPanel = null!;
    [Bind] readonly Label levelNum = null!, difficulty = null!, abTest = null!, ownerName = null!, problem = null!;
    [Bind] readonly Button deleteButton = null!, cloneButton = null!, editButton = null!, playButton = null!;
    [Bind] readonly SceneObject buttonsContainer = null!;

    public event Action<LevelItem>? OnButtonsActiveToggled;

    public bool ButtonsActive
    {
        get;
        set
        {
            if (field == value) return;
            buttonsContainer.IsOn = field = value;
            OnButtonsActiveToggled.SafeInvoke(this);
        }
    }

    static DBLevelsController Levels => App.Redactor.Controllers.Levels;

    protected override void OnCreated()
    {
        AddController(Object.Get<Button>()!, () => ButtonsActive = !ButtonsActive);
        AddController(deleteButton, () => Levels.Delete(ContextData));
        AddController(cloneButton, () => Levels.Clone(ContextData));
        AddController(editButton, () => Levels.Edit(ContextData));
        AddController(playButton, () => Levels.Play(ContextData));
    }

    protected override void OnInitialize()
    {
        levelNum.Text = $"{ContextData.LevelNum}";
        ownerName.Text = App.Redactor.Models.DBStorage.Users.Count > 1 ? ContextData.OwnerName ?? "" : "";
        if (ContextData.Problem is { } reason)
        {
            (problem.Object.IsOn, problem.Text) = (true, reason);
            editButton.Object.IsOn = cloneButton.Object.IsOn = playButton.Object.IsOn = difficulty.Object.IsOn = abTest.Object.IsOn = false;
            return;
        }
        var config = ContextData.ConfigData;
        gridPanel.Initialize(config, MaxCellSize, isLive: false);
        difficulty.Text = $"Diff: {config.Difficulty}";
        abTest.Text = config.ABTest == 0 ? "" : $"AB:{config.ABTest}";
    }
}
