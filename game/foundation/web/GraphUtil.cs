namespace Core;

/// <summary>Fetches pictures one after another, in the order in which they were asked for.</summary>
public sealed class GraphUtil
{
    readonly Queue<DownloadStruct> downloadQueue = new();

    /// <summary>Exactly one of the callbacks comes, in a later step; none when its owner has been destroyed by then.</summary>
    /// <param name="imgURL">An address of the web, or "content:NAME" for a picture of the game's own.</param>
    public static void LoadImgFromURL(string? imgURL, Action<Picture>? callback, Action? failedCallback) =>
        Host.One<GraphUtil>().Add(new(imgURL, callback, failedCallback));

    void Add(DownloadStruct download)
    {
        downloadQueue.Enqueue(download);
        if (downloadQueue.Count == 1) LoadNext();
    }

    /// <summary>What is being loaded stays in the queue until its callback has run, so that others wait behind it.</summary>
    void LoadNext()
    {
        var (url, callback, failedCallback) = downloadQueue.Peek();
        PictureLoader.Load(url, (picture, error) =>
        {
            if (error != null) Log.Error($"A picture could not be loaded: {error}");
            Host.Current.Try(() =>
            {
                if (picture != null) callback.SafeInvoke(picture);
                else failedCallback.SafeInvoke();
            });
            downloadQueue.Dequeue();
            if (downloadQueue.Count > 0) LoadNext();
        });
    }
}
