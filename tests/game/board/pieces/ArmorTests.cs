namespace Tests.Board;

public class ArmorTests
{
    /// <summary>What two hits in one step, and one more in the next, leave of a piece with so many hit points; "-" when it is gone.</summary>
    [Theory]
    [InlineData(ElementType.Simple, 1, HitType.Dirrect, "- -")]
    [InlineData(ElementType.Simple, 1, HitType.Wave, "1 1")]
    [InlineData(ElementType.SimpleBlocker, 3, HitType.Dirrect, "2 1")]
    [InlineData(ElementType.SimpleBlocker, 3, HitType.Wave, "2 1")]
    [InlineData(ElementType.SimpleBlocker, 3, HitType.ForceKill, "- -")]
    [InlineData(ElementType.GainerBlocker, 2, HitType.Dirrect, "1 -")]
    [InlineData(ElementType.BlockerLock, 2, HitType.Dirrect, "1 -")]
    [InlineData(ElementType.BlockerLock, 2, HitType.Wave, "2 2")]
    [InlineData(ElementType.BackCollectable, 1, HitType.Dirrect, "1 1")]
    [InlineData(ElementType.BackCollectable, 1, HitType.ForceKill, "- -")]
    [InlineData(ElementType.Faucet, 0, HitType.ForceKill, "0 0")]
    [InlineData(ElementType.Lighter, 1, HitType.ForceKill, "1 1")]
    public void Each_kind_takes_its_own_hits_and_only_one_of_them_in_a_step(ElementType type, int hp, HitType hit, string left)
    {
        using var board = new BareBoard("...", "...", "...");
        var piece = board.Put(type, 1, 1);
        piece.Armor!.Initialize(hp);
        piece.Armor.Hit(ElementType.AreaBomb, hit, new(0, 1));
        piece.Armor.Hit(ElementType.AreaBomb, hit, new(0, 1));
        var first = Left();
        board.Loc.EventBus.Step();
        piece.Armor.Hit(ElementType.AreaBomb, hit, new(0, 1));
        Assert.Equal(left, $"{first} {Left()}");

        string Left() => board.Grid[1, 1, Layer.Match] == piece ? $"{piece.Armor!.Hp}" : "-";
    }

    [Theory]
    [InlineData(HitType.Dirrect, ElementType.Simple, 1, 0, true)]
    [InlineData(HitType.Dirrect, ElementType.Simple, 1, 2, false)]
    [InlineData(HitType.Dirrect, ElementType.Simple, 0, 1, false)]
    [InlineData(HitType.Dirrect, ElementType.AreaBomb, 1, 2, true)]
    [InlineData(HitType.Wave, ElementType.AreaBomb, 1, 2, false)]
    [InlineData(HitType.Wave, ElementType.Simple, 1, 0, true)]
    public void The_snail_can_be_hit_from_behind_and_by_explosions(HitType hit, ElementType origin, int x, int y, bool counts)
    {
        using var board = new BareBoard("...", "...", "...");
        var snail = board.Put(ElementType.SideVulnerable, 1, 1, direction: Directions.Up);
        snail.Armor!.Hit(origin, hit, new(x, y));
        Assert.Equal(counts ? 2 : 3, snail.Armor.Hp);
    }

    [Fact]
    public void The_queue_waits_for_the_last_hit_of_a_blocker_to_be_shown()
    {
        foreach (var type in new[] { ElementType.SideVulnerable, ElementType.WakeUpBlocker, ElementType.Jelly })
        {
            using var board = new BareBoard("...", "...", "...");
            var piece = board.Put(type, 1, 1);
            piece.Armor!.Initialize(1);
            piece.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect, new(1, 0));
            Assert.True(board.Loc.Queue.IsQueueBusy());
            Assert.Same(piece, board.Grid[1, 1, Layer.Match]);
            board.Loc.EventBus.Step();
            piece.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect, new(1, 0));
            board.Game.Until(() => board.Grid[1, 1, Layer.Match] != piece, 1);
        }
    }

    [Fact]
    public void Jelly_is_safe_under_a_crust_until_a_moment_after_the_crust_is_gone()
    {
        using var board = new BareBoard(".");
        var jelly = board.Put(ElementType.Jelly, 0, 0, Layer.Back);
        var crust = board.Put(ElementType.SimpleBlocker, 0, 0, Layer.Blocker);
        board.Game.Steps();
        Assert.True(jelly.Armor!.IsLocked);
        crust.Armor!.Hit(ElementType.AreaBomb, HitType.Dirrect);
        Assert.False(jelly.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect));
        board.Game.Seconds(.2f);
        Assert.True(jelly.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect));
    }

    [Theory]
    [InlineData(HitType.Dirrect)]
    [InlineData(HitType.ForceKill)]
    public void A_chain_holds_its_piece_and_lets_it_go_however_it_is_broken(HitType hit)
    {
        using var board = new BareBoard(".");
        var piece = board.Put(ElementType.Simple, 0, 0);
        var chain = board.Put(ElementType.BlockerLock, 0, 0, Layer.Blocker);
        board.Game.Steps(2);
        Assert.Null(piece.Graviton);
        Assert.False(piece.Armor!.Hit(ElementType.AreaBomb, HitType.Dirrect));
        chain.Armor!.Hit(ElementType.AreaBomb, hit);
        Assert.NotNull(piece.Graviton);
        board.Game.Seconds(.4f);
        Assert.True(piece.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect));
    }

    [Fact]
    public void A_piece_knows_nothing_of_the_one_that_had_its_object_before()
    {
        using var board = new BareBoard("..");
        var held = board.Put(ElementType.Simple, 0, 0);
        board.Put(ElementType.BlockerLock, 0, 0, Layer.Blocker);
        board.Game.Steps(2);
        held.Armor!.DestroySelf(ElementType.AreaBomb);
        for (var i = 0; i < 2; i++)
        {
            Assert.Same(held, board.Put(ElementType.Simple, 1, 0));
            board.Game.Steps(2);
            Assert.NotNull(held.Graviton);
            Assert.True(held.Armor.Hit(ElementType.AreaBomb, HitType.Dirrect));
        }
    }
}
