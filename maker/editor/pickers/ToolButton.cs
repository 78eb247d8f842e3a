using SkiaSharp;

namespace Redactor;

/// <summary>Chooses a tool that places no element, and is lit while that is chosen.</summary>
public sealed class ToolButton : Component
{
    static readonly SKColor normalColor = new(0xFFFFFAEC), activeColor = new(0xFFFFC233);

    BaseTool tool = null!;

    [Bind] readonly Sprite itemImage = null!;

    static ToolsData Tools => App.Redactor.Models.Tools;

    public void Initialize(BaseTool offered, Action<BaseTool> onSelect)
    {
        tool = offered;
        itemImage.Name = App.Redactor.Controllers.Sprites.GetSprite(tool.Type);
        if (tool is GravitationElementTool gravity) itemImage.Object.Rotation = ETweener.GetRotationByGravity(gravity.Direction);
        Object.Get<Button>()!.Clicked += () => onSelect(tool);
        NameTag.Give(Object.Get<Button>()!, tool.Type);
        Tools.SelectEvent += UpdateView;
        UpdateView(null);
    }

    void UpdateView(ElementTool? _) => Object.Get<Box>()!.Colour = tool.IsLike(Tools.SelectTool) ? activeColor : normalColor;
}
