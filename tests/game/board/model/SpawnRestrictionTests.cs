namespace Tests.Board;

public sealed class SpawnRestrictionTests
{
    [Theory]
    [InlineData(2, 5, 1, 0)]
    [InlineData(2, 5, 2, 1.5f)]
    [InlineData(2, 5, 4, 2.5f)]
    [InlineData(2, 5, 5, 999999)]
    [InlineData(5, 3, 0, 1)]
    [InlineData(1, 1, 0, 0)]
    public void A_kind_gets_likelier_the_longer_it_stays_away(int min, int max, int draws, float weight)
    {
        var restriction = new TypeSpawnRestriction(new() { MinMoves = min, MaxMoves = max });
        for (var i = 0; i < draws; i++) restriction.IncrementMoves();
        Assert.Equal(weight, restriction.Probability);
    }

    [Fact]
    public void A_kind_never_spawns_more_often_than_its_total()
    {
        using var level = new BareLevel();
        var restrictions = new SpawnRestrictions();
        restrictions.Initialize(5);
        restrictions.AddSpawnRestriction(ElementType.DropDown, new(new() { Total = 3, MinMoves = 2, MaxMoves = 2 }));
        var drawn = Enumerable.Range(0, 50).Select(_ => restrictions.GetRandomType()).ToList();
        Assert.Equal([1, 3, 5], Enumerable.Range(0, 50).Where(i => drawn[i] == ElementType.DropDown));
    }
}
