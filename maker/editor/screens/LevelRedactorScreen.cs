namespace Redactor;

/// <summary>Where one level is edited. Nothing is stored before the maker saves it.</summary>
public sealed class LevelRedactorScreen : DataContextScreen<ILevelData>
{
    [Bind] readonly NavigationPanel navigationPanel = null!;
    [Bind] readonly LevelConfigPanel levelConfigPanel = null!;
    [Bind] readonly ColorsPanel colorsPanel = null!;
    [Bind] readonly MagnetsPanel magnetsPanel = null!;
    [Bind] readonly FieldPanel fieldPanel = null!;
    [Bind] readonly ToolsPanel toolsPanel = null!;
    [Bind] readonly ElementPickerPanel elementPicker = null!;
    [Bind] readonly ColorPickerPanel colorPicker = null!;
    [Bind] readonly CountPickerPanel countPicker = null!;
    [Bind] readonly SizePickerPanel sizePicker = null!;
    [Bind] readonly DirectionPickerPanel directionPicker = null!;
    [Bind] readonly NameTag nameTag = null!;
    [Bind] readonly WidePalette palette = null!;
    [Bind] readonly SceneObject field = null!;

    protected override void OnInitialize()
    {
        ContextData.DeleteEvent += BackToMainScreen;
        var level = App.Redactor.Models.ActiveLevel = ContextData.ConfigData;
        var tools = App.Redactor.Controllers.Tools;
        (tools.ElementPicker, tools.ColorPicker, tools.CountPicker) = (elementPicker, colorPicker, countPicker);
        (tools.SizePicker, tools.DirectionPicker) = (sizePicker, directionPicker);
        tools.NameTag = nameTag;
        tools.OnChangeElementTool();
        toolsPanel.Initialize();
        levelConfigPanel.Initialize(ContextData);
        navigationPanel.Initialize(ContextData);
        colorsPanel.Initialize(level.Colors);
        magnetsPanel.Initialize(level);
        palette.Initialize(field, fieldPanel.Fit);
        fieldPanel.Initialize(level);
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        ContextData.DeleteEvent -= BackToMainScreen;
    }

    static void BackToMainScreen() => UIManager.ChangeScreen<MainRedactorScreen>();
}
