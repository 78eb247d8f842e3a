using Loc.Core.GridWorks.Testing;
using Core.Tools.InputTools;

namespace Loc.View.Elements;

/// <summary>
/// Decides what a touch of the piece means: a swap with a neighbour, a selection, or the use of the armed booster.
/// While it is not enabled, every touch is ignored.
/// </summary>
public class EInput : ElementContextBehaviour
{
    SwipeListener swipe = null!;
    Grip? grip;

    /// <summary>False for a piece that can't be swapped.</summary>
    public bool swipeEnabled { get; set; } = true;

    /// <summary>Where a tutorial restricts the move: the only cells that a swipe may go to.</summary>
    public List<Point>? movePoints { get; set; }

    /// <summary>The armed booster may be used on this piece.</summary>
    public bool CanUseBooster =>
        Element.Armor is not ({ IsDestroyed: true } or { IsLocked: true }) && GetMasterInput()?.AcceptBooster(Loc.Model.SelectedBooster) == true;

    public virtual bool AcceptBooster(BoosterType booster) => booster != BoosterType.ColorBooster || Element.Colorizer != null;

    public void OnSwipe(Vector2 way)
    {
        if (!IsEnabled) return;
        OnSwipeAction();
        Loc.View.HideSelection();
        var step = Point.FromVectorToDirrection(way);
        if (CanSwipe(Element.Point, Element.Point + step)) Loc.Queue.Add(new SwipeCommand(Element.Point, step), StepQueuePriority.Automatch);
        else if (IsLoose)
        {
            Element.Tweener.Refuse();
            PlaySound(Media.Config.LocationSounds.WrongSwap);
        }
    }

    /// <summary>The hand's part of a swap: the piece that it holds goes on from there.</summary>
    public void PassOn(float seconds) => grip?.PassOn(seconds);

    public virtual void OnClick()
    {
        if (!IsEnabled) return;
        if (Loc.State == LocState.UseBooster)
        {
            TryUseBooster();
            return;
        }
        OnClickAction();
        if (!swipeEnabled) return;
        var selected = Loc.View.SelectorView.SelectedElement;
        if (selected == Element) Loc.View.HideSelection();
        else if (selected != null && Element.Point - selected.Point is { Manhattan: 1 } step) selected.Input?.OnSwipe(step.ToVector());
        else SelectThisElement();
    }

    public bool CanSwipe(Point from, Point to) =>
        Loc.Queue.Count == 0 && !Loc.Model.Completion.IsOver && Loc.State == LocState.Play && Loc.Grid.CanSwipe(from, to)
        && (movePoints == null || CanMoveTo(to));

    public bool CanMoveTo(Point to) => movePoints?.Contains(to) == true;

    public void SelectThisElement()
    {
        if (!IsLoose) return;
        Loc.View.SelectorView.SetPosition(Element);
        Loc.View.SelectorView.IsActive = true;
    }

    /// <summary>
    /// A booster that was taken up is used once: while its show comes to an end, the board is still dark and further clicks mean nothing.
    /// </summary>
    public void TryUseBooster()
    {
        var booster = Loc.Model.SelectedBooster;
        if (booster == BoosterType.None || Loc.Queue.IsQueueBusy()) return;
        Loc.View.CellErrorView.HideView();
        if (!CanUseBooster)
        {
            Loc.View.CellErrorView.Refuse(Element.Point);
            return;
        }
        Loc.Model.SelectedBooster = BoosterType.None;
        LevelFlow.Current.UseBooster(Element.Point, booster);
        PlaySound(booster);
    }

    /// <summary>A cell of a larger piece leaves the answer to the piece as a whole.</summary>
    public EInput? GetMasterInput()
    {
        if (Element.Type != ElementType.BaseSubordinate) return this;
        for (var layer = Layer.SecondBack; layer <= Layer.Match; layer++)
            foreach (var point in Loc.Grid.GetEnumerable(layer))
                if (Loc.Grid[point] is { Coordinator: { } coordinator } master && coordinator.ContainPoint(Element.Point)) return master.Input;
        return null;
    }

    public override void OnAdd()
    {
        base.OnAdd();
        (movePoints, Enabled) = (null, true);
        // Touches go by the order of drawing, so a piece without a picture needs its place in it as well.
        _ = Element.Renderer.Sprite;
    }

    /// <summary>A finger on the piece holds nothing now: its object soon serves another one.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        swipe.Cancel();
        grip?.Drop();
    }

    protected override void OnCreated()
    {
        swipe = Object.Add<SwipeListener>();
        swipe.SwipeEvent += OnSwipe;
        swipe.ClickEvent += OnClick;
        swipe.Pressed += OnPress;
        swipe.MoveEvent += OnMove;
        swipe.Released += OnRelease;
    }

    protected virtual void OnClickAction() { }

    protected virtual void OnSwipeAction() { }

    void PlaySound(BoosterType booster)
    {
        var sounds = Media.Config.BoostersSounds;
        var clip = booster switch
        {
            BoosterType.HummerBooster => sounds.HummerBooster,
            BoosterType.BombBooster => sounds.BombBooster,
            BoosterType.ColorBooster => sounds.ColorBooster,
            _ => null,
        };
        if (clip != null) PlaySound(clip);
    }

    void PlaySound(string clip) => Media.Sfx.PlaySound(clip, pan: Loc.Grid.PanOf(Element.Point));

    /// <summary>The player could move the piece now, were there a place for it.</summary>
    bool IsLoose => IsEnabled && swipeEnabled && Loc.State == LocState.Play && Loc.Queue.Count == 0;

    void OnPress()
    {
        if (!IsLoose) return;
        (grip ??= new(Element)).Take();
        PlaySound(Media.Config.LocationSounds.PickUp);
    }

    void OnMove(Vector2 way)
    {
        if (IsLoose)
            (grip ??= new(Element))
                .Follow(way / Loc.View.GridPositioner.Object.Scale, CanSwipe(Element.Point, Element.Point + Point.FromVectorToDirrection(way)));
    }

    void OnRelease() => grip?.LetGo();
}
