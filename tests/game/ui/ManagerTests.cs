namespace Tests.Interface;

public sealed class ManagerTests : IDisposable
{
    /// <summary>Writes down the phases it goes through.</summary>
    abstract class Witness : BaseDialog
    {
        protected override void OnShowBegin() => Tell("begins");

        protected override void OnShowEnd()
        {
            Tell("shown");
            base.OnShowEnd();
        }

        protected override void OnHideBegin() => Tell("leaves");

        protected override void OnHideEnd()
        {
            Tell("gone");
            base.OnHideEnd();
        }

        protected override void OnBackButton() => Tell("back");

        void Tell(string what) => Heard.Add($"{GetType().Name} {what}");
    }

    sealed class First : Witness;

    sealed class Second : Witness;

    sealed class Home : BaseScreen;

    sealed class Map : BaseScreen;

    /// <summary>Seconds after which a dialog has come and takes clicks, or has gone.</summary>
    const float Opening = .4f;

    [ThreadStatic]
    static List<string>? heard;

    readonly TestHost test = new();
    readonly Home home;

    public ManagerTests()
    {
        heard = [];
        home = UIManager.ChangeScreen<Home>()!;
        test.Seconds(.1f);
    }

    static List<string> Heard => heard!;

    public void Dispose() => test.Dispose();

    static string Active(params BaseView[] views) => string.Concat(views.Select(view => view.Active ? '1' : '0'));

    [Fact]
    public void Only_the_top_dialog_is_active_and_gives_way_when_it_has_gone()
    {
        var first = UIManager.OpenDialog<First>();
        var second = UIManager.OpenDialog<Second>(DialogOrderLevel.High);
        Assert.Equal("001", Active(home, first, second));
        Assert.Equal((51, 10001), (first.Canvas.Order, second.Canvas.Order));
        test.Seconds(Opening);
        second.Close();
        second.Close();
        Assert.Equal("001", Active(home, first, second));
        test.Seconds(Opening);
        Assert.Equal("01", Active(home, first));
        first.Close();
        Assert.Equal("10", Active(home, first));
        test.Seconds(Opening);
        Assert.False(UIManager.DialogManager.DialogsShown);
        Assert.Equal(52, UIManager.OpenDialog<First>().Canvas.Order);
    }

    [Fact]
    public void A_dialog_that_is_closed_while_it_opens_still_goes_through_all_its_phases()
    {
        var dialog = UIManager.OpenDialog<First>();
        test.Steps(2);
        dialog.Close();
        test.Seconds(1);
        Assert.Equal(["First begins", "First shown", "First leaves", "First gone"], Heard);
        Assert.False(dialog.IsAlive);
    }

    [Fact]
    public void The_back_key_reaches_only_the_view_whose_buttons_are_on()
    {
        UIManager.OpenDialog<First>();
        test.Seconds(Opening);
        UIManager.OpenDialog<Second>();
        Press();
        test.Seconds(Opening);
        Heard.Clear();
        Press();
        Assert.Equal(["Second back"], Heard);

        void Press()
        {
            test.Host.Input.PressKey(Keys.Escape);
            test.Steps();
            test.Host.Input.ReleaseKey(Keys.Escape);
            test.Steps();
        }
    }

    [Fact]
    public void A_change_of_screen_ends_the_dialogs_that_let_it()
    {
        var (first, second) = (UIManager.OpenDialog<First>(), UIManager.OpenDialog<Second>());
        second.IgnoreForceClose = true;
        test.Seconds(Opening);
        Heard.Clear();
        var map = UIManager.ChangeScreen<Map>()!;
        Assert.Null(UIManager.ChangeScreen<Home>());
        Assert.Equal(["First gone"], Heard);
        test.Seconds(.2f);
        Assert.Equal((false, false, true), (first.IsAlive, home.IsAlive, second.IsAlive));
        Assert.Equal("01", Active(map, second));
        UIManager.ForceCloseDialog(second);
        Assert.Equal("1", Active(map));
        Assert.Same(map, UIManager.GetCurrentTopView());
    }

    sealed class Hasty : BaseDialog
    {
        protected override void OnHideBegin() => ForceClose();
    }

    /// <summary>Otherwise it would be kept for the rest of the run.</summary>
    [Fact]
    public void A_view_that_ends_itself_while_it_leaves_is_let_go()
    {
        var dialog = UIManager.OpenDialog<Hasty>();
        test.Seconds(Opening);
        var hasFinished = false;
        UIManager.DialogManager.TransitionManager.Hide<AlphaTransition>(dialog, .2f).OnFinish += _ => hasFinished = true;
        test.Seconds(Opening);
        Assert.True(hasFinished);
    }

    sealed class Clumsy : BaseDialog
    {
        protected override void OnShowBegin() => throw new InvalidOperationException();

        protected override void OnShowEnd() => throw new InvalidOperationException();

        protected override void OnHideBegin() => throw new InvalidOperationException();

        protected override void OnHideEnd() => throw new InvalidOperationException();
    }

    [Fact]
    public void A_view_that_fails_at_every_turn_can_be_used_and_leaves_nothing_behind()
    {
        var dialog = UIManager.OpenDialog<Clumsy>();
        dialog.AddController(dialog.Object.Add<Button>(), dialog.Close);
        test.Seconds(Opening);
        test.Host.Input.MovePointer(360, 640);
        test.Host.Input.PressPointer();
        test.Host.Input.ReleasePointer();
        test.Seconds(Opening);
        Assert.Equal((false, true), (dialog.IsAlive, home.Active));
        Assert.Equal(4, test.Log.RemoveAll(static entry => entry.Kind == LogKind.Exception));
    }

    [Fact]
    public void A_listener_that_fails_keeps_neither_a_screen_nor_a_dialog_from_coming()
    {
        UIManager.ScreenManager.ScreenChanged += static _ => throw new InvalidOperationException();
        UIManager.DialogManager.DialogChanged += static _ => throw new InvalidOperationException();
        var map = UIManager.ChangeScreen<Map>()!;
        test.Seconds(Opening);
        var dialog = UIManager.OpenDialog<First>();
        test.Seconds(Opening);
        Assert.Equal((ViewPhase.Shown, ViewPhase.Shown), (map.Phase, dialog.Phase));
        Assert.Equal(2, test.Log.RemoveAll(static entry => entry.Kind == LogKind.Exception));
    }

    public static TheoryData<string> Transitions =>
        [nameof(AlphaTransition), nameof(AnimateTransition), nameof(InstantTransition), nameof(PrefabTransition)];

    [Theory]
    [MemberData(nameof(Transitions))]
    public void Every_transition_ends_in_a_later_step_also_while_the_game_is_paused(string kind)
    {
        test.Host.Clock.Scale = 0;
        var dialog = kind switch
        {
            nameof(AlphaTransition) => UIManager.OpenDialog<First, AlphaTransition>(0),
            nameof(AnimateTransition) => UIManager.OpenDialog<First, AnimateTransition>(0),
            nameof(InstantTransition) => UIManager.OpenDialog<First, InstantTransition>(0),
            _ => UIManager.OpenDialog<First, PrefabTransition>(0),
        };
        Assert.Equal(ViewPhase.Showing, dialog.Phase);
        test.Until(() => dialog.Phase == ViewPhase.Shown, .5f);
        dialog.Close<AnimateTransition>();
        Assert.Equal(ViewPhase.Hiding, dialog.Phase);
        test.Until(() => !dialog.IsAlive, .5f);
    }

    [Fact]
    public void Buttons_listen_only_while_their_view_is_fully_shown()
    {
        var dialog = UIManager.OpenDialog<First>();
        var (button, clicks) = (dialog.Object.Add<Button>(), 0);
        dialog.AddController(button, () => clicks++);
        Click();
        test.Seconds(Opening);
        Click();
        dialog.Close();
        Click();
        Assert.Equal(1, clicks);

        void Click()
        {
            test.Host.Input.MovePointer(360, 640);
            test.Host.Input.PressPointer();
            test.Host.Input.ReleasePointer();
            test.Steps(2);
        }
    }
}
