using Engine;

namespace Tests;

public class LifeCycleTests
{
    [Fact]
    public void Hooks_come_in_order_and_the_start_after_the_creating_code()
    {
        using var test = new TestHost();
        var recorder = new SceneObject("thing").Add<Recorder>();
        Assert.Equal("ce", recorder.Seen);
        test.Steps(2);
        Assert.Equal("cesulul", recorder.Seen);
        recorder.Object.Destroy();
        Assert.True(recorder.IsAlive);
        test.Steps();
        Assert.Equal("cesululul" + "dx", recorder.Seen);
        Assert.False(recorder.Exists());
    }

    [Fact]
    public void Creation_waits_for_the_first_activation()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing") { IsOn = false };
        var recorder = new SceneObject("child", thing).Add<Recorder>();
        test.Steps();
        Assert.Equal("", recorder.Seen);
        thing.IsOn = true;
        thing.IsOn = false;
        thing.IsOn = true;
        Assert.Equal("cede", recorder.Seen);
    }

    [Fact]
    public void The_parts_of_a_template_find_each_other_when_they_are_created()
    {
        using var test = new TestHost();
        test.Host.Templates.Add("Pair", thing =>
        {
            thing.Add<Looker>();
            thing.Add<Recorder>();
        });
        var copy = test.Host.Templates.Create("pair");
        Assert.Equal("pair(Clone)", copy.Name);
        Assert.NotNull(copy.Get<Looker>()!.Found);
    }

    [Fact]
    public void A_missing_template_stays_missing_and_is_told_once()
    {
        using var test = new TestHost();
        Assert.Empty(test.Host.Templates.Create("Nothing").Components);
        test.Host.Templates.Create("nothing");
        Assert.False(test.Host.Templates.Has("Nothing"));
        Assert.Single(test.Log, entry => entry.Kind == LogKind.Warning);
    }

    [Fact]
    public void An_exception_ends_only_the_hook_that_threw_it()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var thing = new SceneObject("thing");
        var (first, second) = (thing.Add(new Recorder { Throws = "cu" }), thing.Add<Recorder>());
        test.Steps();
        Assert.Equal(["cesul", "cesul"], [first.Seen, second.Seen]);
        Assert.Equal(2, test.Log.Count(entry => entry.Kind == LogKind.Exception));
    }

    [Fact]
    public void Destroying_one_component_leaves_its_neighbours()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        var (first, second) = (thing.Add<Recorder>(), thing.Add<Recorder>());
        first.Destroy();
        first.Destroy();
        test.Steps(2);
        Assert.Equal("cesuldx", first.Seen);
        Assert.Equal("cesulul", second.Seen);
        Assert.Same(second, thing.Get<Recorder>());
    }

    [Fact]
    public void Objects_that_change_places_while_they_come_or_go_pass_nobody_over()
    {
        using var test = new TestHost();
        var (view, rest) = (new SceneObject("view") { IsOn = false }, new SceneObject("rest") { IsOn = false });
        var things = Enumerable.Range(0, 3).Select(i => new SceneObject($"{i}", view)).ToList();
        things[0].Add(new Mover { Enabling = thing => thing.SiblingIndex = 2, Disabling = thing => thing.Reparent(rest) });
        view.IsOn = true;
        Assert.All(things, thing => Assert.True(thing.IsActive));
        things[0].SiblingIndex = 0;
        view.IsOn = false;
        Assert.All(things, thing => Assert.False(thing.IsActive));
    }

    [Fact]
    public void What_is_being_destroyed_cannot_be_switched_on_again()
    {
        using var test = new TestHost();
        var (thing, enabled) = (new SceneObject("thing"), 0);
        var recorder = thing.Add<Recorder>();
        thing.Add(new Mover { Disabling = static own => (own.IsOn, own.IsOn) = (false, true) });
        var stubborn = thing.Add(new Mover { Enabling = _ => enabled++ });
        stubborn.Destroying = _ => (stubborn.Enabled, stubborn.Enabled) = (false, true);
        stubborn.Destroy();
        test.Steps();
        thing.Destroy();
        test.Steps();
        Assert.Equal(("cesululdx", 1), (recorder.Seen, enabled));
    }

    sealed class Mover : Component
    {
        public Action<SceneObject>? Enabling, Disabling, Destroying;

        protected override void OnEnabled() => Enabling?.Invoke(Object);
        protected override void OnDisabled() => Disabling?.Invoke(Object);
        protected override void OnDestroyed() => Destroying?.Invoke(Object);
    }

    sealed class Looker : Component
    {
        public Recorder? Found { get; private set; }

        protected override void OnCreated() => Found = Object.Get<Recorder>();
    }
}
