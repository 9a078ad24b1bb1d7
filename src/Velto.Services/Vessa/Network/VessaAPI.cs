using System.Text;

namespace Vessa;

/// <summary>The delivery service's calls: the list, its changes, and where each object lies.</summary>
sealed class VessaAPI
{
    const string Tag = "Vessa/API";
    const string ApiList = "v1/list/",
        ApiRevision = "v1/revision/",
        ApiAssetBundle = "v1/ab/",
        ApiResource = "v1/r/",
        AutoRedirectParameter = "?redirect=on";
    const string HeaderVessaKey = "X-VESSA-KEY";

    readonly VessaSettings _settings;
    readonly Downloader _downloader;
    readonly Dictionary<string, string> _header;
    readonly Dictionary<string, List<(string ObjectName, FileTransfer File)>> _batches = [];

    public VessaAPI(VessaSettings settings, Downloader downloader)
    {
        _settings = settings;
        _downloader = downloader;
        _header = new() { ["Accept"] = $"application/x-protobuf,x-vessa-app/{settings.appId}" };
        if (settings.clientSecretKey.Length > 0)
            _header[HeaderVessaKey] = settings.clientSecretKey;
    }

    // The service may move while the game runs.
    string CreateUrl(string endpoint, int? revision = null) =>
        $"{_settings.url.TrimEnd('/')}/{endpoint}{_settings.version}{(revision is null ? "" : $"/{revision}")}";

    public void GetLatestRevision(Action<int, DownloadError?> onComplete) =>
        Get(
            CreateUrl(ApiRevision),
            (data, error) =>
            {
                if (error is null && data is not (null or []) && DataManager.Parse(data) is { } database)
                    onComplete(database.Revision, null);
                else
                    onComplete(0, error ?? CreateEmptyDataError());
            }
        );

    /// <summary>The changes since a revision; since 0, the whole list.</summary>
    public void GetDatabaseDiff(int revision, Action<byte[]?, DownloadError?> onComplete) =>
        Get(
            CreateUrl(ApiList, revision),
            (data, error) =>
            {
                if (error is not null || data is not (null or []))
                {
                    onComplete(data, error);
                    return;
                }
                var empty = CreateEmptyDataError();
                VessaManager.Logger.Log(LogLevel.Error, Tag, empty.Message);
                onComplete(null, empty);
            }
        );

    void Get(string url, Action<byte[]?, Error?> onComplete) =>
        _downloader.Request(
            new DataTransfer(onComplete)
            {
                Name = Tag,
                Url = url,
                Header = _header,
            }
        );

    static Error CreateEmptyDataError() => new(DownloadErrorCode.NetworkUnknownReason, "Vessa server returned empty data");

    // As in the list of assets, an unknown state could mean anything.
    static Proto.UrlList? Parse(byte[]? data)
    {
        try
        {
            return
                data is not (null or [])
                && Proto.UrlList.Parser.ParseFrom(data) is var list
                && list.Url.All(static url => url.State is Proto.Url.Types.State.Latest or Proto.Url.Types.State.Old)
                ? list
                : null;
        }
        catch (Google.Protobuf.InvalidProtocolBufferException)
        {
            return null;
        }
    }

    public string GetAssetBundleUrl(string objectName, bool redirect) =>
        $"{CreateUrl(ApiAssetBundle, VessaManager.DbRevision)}/{objectName}{(redirect ? AutoRedirectParameter : "")}";

    /// <summary>Without a look-up: the service itself leads to the bundle.</summary>
    public void DownloadAssetBundle(string objectName, FileTransfer file)
    {
        file.Url = GetAssetBundleUrl(objectName, redirect: true);
        file.Header = _header;
        file.FollowsRedirect = true;
        _downloader.Request(file);
    }

    /// <summary>All objects asked for in one frame are looked up with one call; then each is fetched.</summary>
    public void DownloadObject(string objectName, bool isResource, FileTransfer file)
    {
        var url = CreateUrl(isResource ? ApiResource : ApiAssetBundle, VessaManager.DbRevision);
        if (_batches.Count == 0)
            _downloader.Run(SendBatches());
        if (!_batches.TryGetValue(url, out var batch))
            _batches[url] = batch = [];
        batch.Add((objectName, file));
    }

    async Routine SendBatches()
    {
        await Wait.EndOfFrame;
        foreach (var (url, batch) in _batches)
            _downloader.Request(
                new DataTransfer(static (_, _) => { })
                {
                    Name = Tag,
                    Url = url,
                    Header = _header,
                    PostData = Encoding.ASCII.GetBytes(string.Join(",", batch.Select(static entry => entry.ObjectName))),
                    Ended = answer => Fetch(batch, (DataTransfer)answer),
                }
            );
        _batches.Clear();
    }

    void Fetch(List<(string ObjectName, FileTransfer File)> batch, DataTransfer answer)
    {
        var urls = answer.Error is null ? Parse(answer.Data)?.Url : null;
        var error =
            answer.Error
            ?? (
                urls is null ? CreateEmptyDataError()
                : urls.Count == batch.Count ? null
                : new Error(
                    DownloadErrorCode.NetworkUnknownReason,
                    $"Response list length of API was not as expected, expected={batch.Count}, actual={urls.Count}"
                )
            );
        for (var i = 0; i < batch.Count; i++)
        {
            var file = batch[i].File;
            if (error is null)
            {
                file.Url = urls![i].Url_;
                _downloader.Request(file);
            }
            else
                _downloader.Refuse(file, error);
        }
    }
}
