using System.Numerics;
using Engine;

namespace Tests;

public class PlaceTests
{
    [Fact]
    public void A_child_follows_its_parent_and_keeps_its_place_in_the_world_when_asked()
    {
        using var test = new TestHost();
        var parent = new SceneObject("parent") { Position = new(100, 0), Rotation = 90, Scale = new(2) };
        var child = new SceneObject("child", parent) { Position = new(10, 0) };
        Assert.True(Vector2.Distance(new(100, 20), child.WorldPosition) < 1e-3);
        child.Reparent(null, keepWorld: true);
        Assert.True(Vector2.Distance(new(100, 20), child.WorldPosition) < 1e-3);
        Assert.Equal(90, child.Rotation, 1e-3);
        Assert.Equal(2, child.Scale.X, 1e-3);
    }

    [Fact]
    public void Areas_follow_the_size_of_their_parents_at_once()
    {
        using var test = new TestHost();
        var parent = new SceneObject("parent");
        parent.Lay().SizeDelta = new(400, 200);
        var child = new SceneObject("child", parent);
        var area = child.Lay().Fill(left: 10, top: 20, right: 30, bottom: 40);
        Assert.Equal(new Vector2(360, 140), area.Size);
        Assert.Equal(new Vector2(-10, 10), child.WorldPosition);
        parent.Area!.SizeDelta = new(800, 200);
        Assert.Equal(new Vector2(760, 140), area.Size);
        Assert.Equal(new Vector2(-390, -60), area.WorldCorners()[0]);
    }
}
