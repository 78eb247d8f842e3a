namespace Tests.Foundation;

public class SingletonTests
{
    sealed class Keeper : MonoSingleton<Keeper>
    {
        public int Inits { get; private set; }

        protected override void Init() => Inits++;
    }

    [Fact]
    public void It_is_made_once_and_again_after_its_end()
    {
        using var test = new TestHost();
        var first = Keeper.Instance;
        Assert.Same(first, Keeper.Instance);
        Assert.Equal(1, first.Inits);
        Assert.Equal("_" + typeof(Keeper).FullName, first.Object.Name);

        first.Object.Destroy();
        test.Steps();
        Assert.NotSame(first, Keeper.Instance);
        Assert.Equal(1, Keeper.Instance.Inits);
    }

    [Fact]
    public void One_that_stands_in_the_scene_is_taken()
    {
        using var test = new TestHost();
        var placed = new SceneObject("Placed").Add<Keeper>();
        Assert.Same(placed, Keeper.Instance);
        Assert.Equal(1, placed.Inits);
    }

    [Fact]
    public void Games_side_by_side_have_their_own()
    {
        using var one = new TestHost();
        var first = Keeper.Instance;
        using (new TestHost()) Assert.NotSame(first, Keeper.Instance);
        one.Host.Enter();
        Assert.Same(first, Keeper.Instance);
    }
}
