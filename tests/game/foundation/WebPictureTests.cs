namespace Tests.Foundation;

public sealed class WebPictureTests : IDisposable
{
    readonly TestHost test = new();

    /// <summary>
    /// Answers "/8" with a picture 8 pixels wide, in the one format that can be written as text, and everything else with no picture.
    /// </summary>
    readonly WebServer server = new((request, _) => request.RawUrl![1..] is var name && byte.TryParse(name, out var width)
        ? $"\0\0{(char)width}\u0001{new string('\0', (width + 7) / 8)}"
        : name == "gone" ? null : "<html>");

    [Fact]
    public void Pictures_come_one_after_another_and_each_has_one_outcome()
    {
        test.Host.Provide(new Content());
        var heard = new List<string>();
        string[] addresses =
        [
            server.Address + "8", server.Address + "gone", "file:///etc/hostname", "", "content:pieces/no-such",
            server.Address + "page", "content:pieces/piece-0", server.Address + "9",
        ];
        foreach (var address in addresses)
            GraphUtil.LoadImgFromURL(address, picture => heard.Add(address.StartsWith("http") ? $"{picture.Width}" : "own"), () => heard.Add("none"));
        Assert.Empty(heard);
        test.Wait(() => heard.Count == 8);
        Assert.Equal(["8", "none", "none", "none", "none", "none", "own", "9"], heard);

        // The queue starts again after it was empty.
        GraphUtil.LoadImgFromURL(server.Address + "10", picture => heard.Add($"{picture.Width}"), null);
        test.Wait(() => heard.Count == 9);
        Assert.Equal("10", heard[^1]);
    }

    [Fact]
    public void A_callback_that_fails_holds_nobody_up()
    {
        using var strict = new TestHost { ExpectsExceptions = true };
        var isNext = false;
        GraphUtil.LoadImgFromURL(server.Address + "8", _ => throw new InvalidOperationException(), null);
        GraphUtil.LoadImgFromURL(server.Address + "8", _ => isNext = true, null);
        strict.Wait(() => isNext);
        test.Host.Enter();
    }

    [Fact]
    public void A_loader_shows_what_comes_and_only_asks_while_it_can_be_seen()
    {
        var shown = 0;
        var photo = new SceneObject("Photo");
        var loader = photo.Add<UrlImageLoader>();
        loader.Initialize(server.Address + "page", _ => shown++);
        photo.IsOn = false;
        loader.Initialize(server.Address + "9", _ => shown++);
        photo.IsOn = true;
        loader.Initialize(server.Address + "8", _ => shown++);
        test.Wait(() => shown > 0);
        Assert.Equal(8, photo.Get<Sprite>()!.Picture!.Width);
        Assert.Equal(1, shown);
    }

    public void Dispose()
    {
        server.Dispose();
        test.Dispose();
    }
}
