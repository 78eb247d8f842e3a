namespace Tests.Board;

public class BulletTests
{
    [Fact]
    public void The_rings_of_one_explosion_hit_each_piece_once_and_also_what_falls_in_meanwhile()
    {
        using var board = new BareBoard(".....", ".....", ".....", ".....", ".....");
        var (near, far, outside) = (Crust(2, 2), Crust(3, 3), Crust(4, 4));
        var falling = board.Put(ElementType.Simple, 2, 0);
        var way = new MoveWay();
        way.Add(new Point(2, 4), 0);
        way.Add(new Point(2, 3), 8);
        way.Add(new Point(2, 0), 40);
        falling.Tweener.AddWay(way);

        var explosion = new HashSet<Element>();
        Explode(0, explosion);
        board.Game.Steps(2);
        board.Loc.EventBus.Step();
        Explode(1, explosion);
        board.Game.Steps(9);
        Assert.Equal((2, 2, 3), (near.Armor!.Hp, far.Armor!.Hp, outside.Armor!.Hp));
        Assert.Null(board.Grid[2, 0, Layer.Match]);

        board.Loc.EventBus.Step();
        Explode(0, []);
        board.Game.Steps(2);
        Assert.Equal(1, near.Armor.Hp);

        void Explode(int radius, HashSet<Element> hittedElements)
        {
            var bullet = board.Loc.SpawnAreaBullet(new(2, 2));
            bullet.Initialize(ElementType.AreaBomb, new(2, 2), hittedElements);
            bullet.Explode(new(2, 2), radius);
        }

        Element Crust(int x, int y)
        {
            var crust = board.Put(ElementType.SimpleBlocker, x, y);
            crust.Armor!.Initialize(3);
            return crust;
        }
    }
}
