using Engine;

namespace Tests;

public sealed class ViewTests : IDisposable
{
#pragma warning disable CS0649 // The layout fills them.
    sealed class Shop : Component
    {
        [Bind] public Button close = null!;
        [Bind] public Label[] prices = null!;
        [Bind("row")] public Template row = null!;
        [Bind] public Panel panel = null!;
        [Bind] public Label? hint;
        [Bind] public Label missing = null!;
        public bool WasBoundAtCreation;

        protected override void OnCreated() => WasBoundAtCreation = close != null && panel.title != null;
    }

    sealed class Panel : Component
    {
        [Bind] public Label title = null!;
    }
#pragma warning restore CS0649

    readonly TestHost test = new();
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose()
    {
        test.Dispose();
        Directory.Delete(folder, true);
    }

    void Write(string name, string text)
    {
        Directory.CreateDirectory($"{folder}/views");
        File.WriteAllText($"{folder}/views/{name}.xml", text);
    }

    SceneObject Open(string name)
    {
        test.Host.Provide(new Content(folder));
        test.Host.Templates.AddSource(new Views(name => name == "Shop" ? typeof(Shop) : null, (label, key) => label.Text = $"[{key}]").Find);
        return test.Host.Templates.Create("Any/Path/" + name);
    }

    [Fact]
    public void A_view_finds_its_elements_by_the_names_of_its_fields()
    {
        Write("part-price", """<group><text name="{name}" key="{key:FREE}"/><picture fill="#FF0000" alpha="{shine}"/></group>""");
        Write("Shop", """
            <view band="Average" in="pop">
              <group name="panel" box="0 0 500 300">
                <text name="title" key="SHOP"/>
                <include src="part-price" name="prices.0"/>
                <include src="part-price" name="prices.1" key="DEAR" anchor="top"/>
                <group name="row" template="true" box="0 0 100 50"><text name="label"/></group>
              </group>
              <button name="close" anchor="top-right" box="-10 -10 100 100"/>
            </view>
            """);
        var shop = Open("Shop").Get<Shop>()!;
        Assert.True(shop.WasBoundAtCreation);
        Assert.Equal(["[FREE]", "[DEAR]"], shop.prices.Select(price => price.Text));
        Assert.Equal("[SHOP]", shop.panel.title.Text);
        Assert.Equal(new(576 - 60, 1024 - 60), shop.close.Object.WorldPosition + shop.close.Object.Lay().Min + new System.Numerics.Vector2(50));
        Assert.Null(shop.hint);
        Assert.Single(test.Log, entry => entry.Text == "The layout of Shop has no missing.");
        Assert.NotNull(shop.missing);

        Assert.False(shop.row.Object.IsActive);
        var copy = shop.row.Copy();
        Assert.True(copy.IsActive && copy.Child("label") != null && copy.Parent == shop.panel.Object);
    }

    [Theory]
    [InlineData("""<view><picture colour="red"/></view>""", "knows no \"colour\"")]
    [InlineData("""<view><include src="part-nothing"/></view>""", "no part part-nothing")]
    [InlineData("""<view><group anchor="middle"/></view>""", "anchor=\"middle\" makes no sense")]
    [InlineData("<view>", "")]
    public void A_mistake_in_a_layout_is_told_and_leaves_an_empty_view(string text, string message)
    {
        Write("Broken", text);
        Assert.True(Open("Broken").IsAlive);
        Assert.Contains(test.Log, entry => entry.Kind == LogKind.Error && entry.Text.Contains("views/Broken") && entry.Text.Contains(message));
    }
}
