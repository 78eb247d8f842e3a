namespace Tests.Foundation;

public class ScrollTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 250)]
    [InlineData(9, 600)]
    public void A_list_brings_a_row_to_the_middle_unless_it_ends_before(int row, float offset)
    {
        using var test = new TestHost();
        var list = new SceneObject("List").Add<ScrollView>();
        list.Object.Lay().Size = new(300, 400);
        var content = new SceneObject("Content", list.Object);
        var area = content.Lay();
        (area.AnchorMin, area.AnchorMax, area.Pivot, area.SizeDelta) = (new(0, 1), Vector2.One, new(.5f, 1), new(0, 1000));
        var target = new SceneObject("Row", content);
        target.Lay().Size = new(300, 100);
        target.Position = new(0, -50 - 100 * row);
        list.ScrollToCenter(target);
        Assert.Equal(offset, list.Offset, .01f);
    }
}
