namespace Tests.Board;

public class EffectTests
{
    [Fact]
    public void Who_waits_for_a_moment_of_an_effect_goes_on_with_it_or_when_the_effect_is_stopped()
    {
        using var board = new BareBoard(".");
        var (effects, animator, passed) = (board.Loc.View.Effects, board.Loc.View.Animator, new List<string>());
        var birth = effects.ShowSpawnAnimation(new(0, 0), ElementType.RowBomb, 2);
        var hit = effects.ShowBlockerExplosion(ElementType.GainerBlocker, new(0, 0), 1);
        animator.Run(Follow("born", birth.Reaches(SpawnAnimation.RELEASE_EVENT_NAME)));
        animator.Run(Follow("stopped", hit.Ended));
        animator.Run(Follow("ended", birth.Ended));
        board.Game.Steps(3);
        Assert.Empty(passed);
        hit.StopAnimation();
        // The same object plays again at once.
        Assert.Same(hit, effects.ShowBlockerExplosion(ElementType.GainerBlocker, new(0, 0), 1));
        board.Game.Steps();
        Assert.Equal(["stopped"], passed);
        board.Game.Seconds(.6f);
        Assert.Equal(["stopped", "born", "ended"], passed);

        IEnumerator<Wait> Follow(string name, Wait wait)
        {
            yield return wait;
            passed.Add(name);
        }
    }

    [Fact]
    public void An_effect_moves_its_piece_on_the_spot_and_lets_go_of_it_at_the_end_or_when_another_piece_takes_over_its_object()
    {
        using var board = new BareBoard("..");
        Host.Current.Provide(new Content());
        var (nut, candle) = (board.Put(ElementType.MovableBlocker, 0, 0), board.Put(ElementType.GainerBlocker, 1, 0));
        foreach (var piece in (Element[])[nut, candle])
            board.Loc.View.Effects.ShowBlockerExplosion(ElementType.GainerBlocker, piece.Point, 2).Pose(piece);
        board.Game.Steps(2);
        Assert.NotEqual(Pose.None, nut.Object.Pose);
        Assert.Equal((Vector2.Zero, Vector2.One), (nut.Object.Position, nut.Object.Scale));

        candle.Armor!.Hit(ElementType.Null, HitType.UndetectableKill);
        Assert.Same(candle, board.Put(ElementType.GainerBlocker, 1, 0));
        board.Game.Steps(2);
        Assert.Equal(Pose.None, candle.Object.Pose);
        board.Game.Seconds(1);
        Assert.Equal(Pose.None, nut.Object.Pose);
    }

    [Fact]
    public void A_pinwheel_bubbles_in_the_colour_that_it_has_now()
    {
        using var board = new BareBoard(".");
        Host.Current.Provide(new Content());
        var pinwheel = board.Put(ElementType.SpinShooter, 0, 0);
        pinwheel.Colorizer!.Color = 3;
        board.Game.Steps();
        Assert.Equal(3, pinwheel.Object.AllBelow<IdleAnimation>().Single().Color);
    }

    [Fact]
    public void The_game_waits_for_each_effect_as_long_as_its_animation_takes()
    {
        using var game = new TestHost();
        var content = new Content();
        foreach (var clip in EffectTable.Rows.Select(static row => row.Clip).Concat(PieceTable.All.SelectMany(static kind => kind.Idle)))
        {
            var file = content.Animation("effects/" + clip.Name);
            Assert.False(file.IsMissing, clip.Name);
            Assert.InRange(file.Seconds * Clock.StepsPerSecond, clip.Frames - .5f, clip.Frames + .5f);
            var mark = file.Marks.Select(mark => ((string?)mark.Name, (int)MathF.Round(mark.Start * Clock.StepsPerSecond))).FirstOrDefault();
            Assert.Equal(mark, (clip.Event, clip.EventFrame));
        }
    }

    [Theory]
    [InlineData(ElementType.FlyBomb, 400, 0)]
    [InlineData(ElementType.FlyBomb, 0, 0)]
    [InlineData(ElementType.FlyBomb, 0, 500)]
    [InlineData(ElementType.WakeUpBlocker, 150, 10)]
    [InlineData(ElementType.WakeUpBlocker, -900, 300)]
    public void A_flight_arrives_wherever_its_target_lies(ElementType type, int x, int y)
    {
        using var board = new BareBoard(".");
        var flier = (FlyBombMover)board.Loc.View.Effector.Primitive(type);
        var target = new Vector2(x, y);
        var isOver = false;
        flier.MoveByCircle(Vector2.Zero, target).Then(() => isOver = true);
        board.Game.Until(() => isOver, 8);
        var end = type == ElementType.FlyBomb ? flier.Object.Position : flier.Object.WorldPosition;
        Assert.InRange(Vector2.Distance(end, target), 0, type == ElementType.FlyBomb ? 75 : 1);
    }

    [Fact]
    public void A_sweet_on_its_way_to_the_goal_waits_with_the_game()
    {
        Assert.Equal(FlyOn(pause: 0), FlyOn(pause: 1));

        static (Vector2, float) FlyOn(float pause)
        {
            using var board = new BareBoard(".");
            var sweet = board.Loc.View.Effector.Primitive(ElementType.Simple);
            sweet.MoveToGoal(0, moveToCenter: false, default);
            board.Game.Seconds(.5f);
            board.Game.Host.Clock.Scale = 0;
            board.Game.Seconds(pause);
            board.Game.Host.Clock.Scale = 1;
            board.Game.Seconds(.1f);
            return (sweet.Object.WorldPosition, sweet.Object.Rotation);
        }
    }

    [Fact]
    public void A_woken_animal_stays_in_sight_on_its_way_to_the_goal()
    {
        using var board = new BareBoard(".");
        var edge = Host.Current.Screen.Size.X / 2;
        for (var x = -500; x <= 500; x += 50)
        {
            var flier = (FlyBombMover)board.Loc.View.Effector.Primitive(ElementType.WakeUpBlocker);
            var isOver = false;
            flier.MoveByCircle(new(x, -300), new(0, 900)).Then(() => isOver = true);
            board.Game.Until(() =>
            {
                Assert.InRange(flier.Object.WorldPosition.X, -edge, edge);
                return isOver;
            }, 15);
        }
    }
}
