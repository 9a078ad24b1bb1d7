using System.Text;
using Vessa;

namespace Velto.Tests;

public class VessaManagerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto").FullName;
    readonly Delivery _delivery = new();

    public void Dispose()
    {
        _delivery.Dispose();
        Files.Clear(_folder);
    }

    static byte[] Bytes(string text) => Encoding.ASCII.GetBytes(text);

    Engine Start(string key = "0123abcde", bool update = true)
    {
        var engine = new Engine(new() { Storage = _folder });
        SetUp(key);
        if (update)
            Assert.Null(Update(engine));
        return engine;
    }

    void SetUp(string key) =>
        VessaManager.Setup(
            new()
            {
                url = _delivery.Url,
                appId = 3,
                version = 4,
                aesKey = key,
                cachingType = CachingType.VessaAutoDelete,
                maxParallelDownload = 4,
            },
            reset: true
        );

    static DownloadError? Update(Engine engine)
    {
        var done = false;
        var error = (DownloadError?)null;
        VessaManager.StartDbUpdate(result =>
        {
            done = true;
            error = result;
        });
        engine.TurnUntil(() => done, "the list");
        return error;
    }

    static Dictionary<string, string?> Fetch(Engine engine, params string[] names)
    {
        var results = new Dictionary<string, string?>();
        foreach (var name in names)
            VessaManager.AssetBundleLoader.PreDownload(name, error => results.Add(name, error?.Code));
        engine.TurnUntil(() => results.Count == names.Length, "the downloads");
        return results;
    }

    string CachedFile(Vessa.Proto.Data data) =>
        Assert.Single(Directory.GetFiles(Path.Combine(_folder, "vessa", "v1"), data.Md5, SearchOption.AllDirectories));

    [Fact]
    public void WhatIsCachedStaysAndWhatIsDamagedIsFetchedAgain()
    {
        var files = Enumerable.Range(0, 5).Select(i => _delivery.Add($"b{i}.dat", Bytes($"contents {i}"))).ToArray();
        string[] names = [.. files.Select(file => file.Name)];
        using (var engine = Start())
        {
            Assert.Equal(names.Sum(name => 10L), VessaManager.GetTotalAssetBundlesSizeToDownload(names));
            Assert.All(Fetch(engine, names), result => Assert.Null(result.Value));
            Assert.Single(_delivery.Asked, path => path.StartsWith("/v1/ab/"));
        }
        File.WriteAllBytes(CachedFile(files[1]), Bytes("cont")); // cut short
        File.Delete(CachedFile(files[2]));
        File.WriteAllBytes(Path.Combine(Path.GetDirectoryName(CachedFile(files[3]))!, ".meta"), [1, 2]); // only its date is lost
        _delivery.Asked.Clear();
        using (var engine = Start(update: false))
        {
            Assert.Equal(1, VessaManager.DbRevision);
            Assert.Equal([true, false, false, true, true], names.Select(VessaManager.Caching.IsLatestAssetBundleCached));
            Assert.All(Fetch(engine, names), result => Assert.Null(result.Value));
            Assert.Equal(2, _delivery.Asked.Count(path => path.StartsWith("/files/")));
            Assert.Equal(50, VessaManager.Caching.SpaceOccupied);
        }
    }

    [Fact]
    public void TheListIsReadableOnlyWithItsKeyAndFetchedAgainWithoutIt()
    {
        _delivery.Add("a.dat", Bytes("secret contents"));
        using (Start()) { }
        var file = Assert.Single(Directory.GetFiles(Path.Combine(_folder, "vessa", "pdb"), "*", SearchOption.AllDirectories));
        Assert.DoesNotContain("a.dat", Encoding.Latin1.GetString(File.ReadAllBytes(file)));
        using (Start(key: "other", update: false))
            Assert.Equal(0, VessaManager.DbRevision);
        using (Start(key: "other"))
            Assert.Equal(["a.dat"], VessaManager.Database.GetAllAssetBundleNames());
    }

    [Fact]
    public void AGameWithoutAFolderKeepsTheListWhenItLogsInAnew()
    {
        _delivery.Add("a.dat", Bytes("contents"));
        using var engine = new Engine();
        SetUp("");
        Assert.Null(Update(engine));
        SetUp("");
        Assert.Equal(["a.dat"], VessaManager.Database.GetAllAssetBundleNames());
    }

    [Fact]
    public void AServiceThatFailsInTheMiddleCostsOnlyThatDownload()
    {
        string[] names = ["gone.dat", "long.dat", "wrong.dat", "good.dat"];
        foreach (var name in names)
            _delivery.Add(name, Bytes(name));
        _delivery.Trouble = async (context, file) =>
        {
            var name = Encoding.ASCII.GetString(file);
            if (name == "gone.dat")
                context.Response.ContentLength = file.Length;
            await context.Response.Body.WriteAsync(
                name switch
                {
                    "gone.dat" => file[..3],
                    "wrong.dat" => Bytes("wrong.dot"),
                    "long.dat" => new byte[1 << 20],
                    _ => file,
                }
            );
            await context.Response.Body.FlushAsync();
            if (name == "gone.dat")
                context.Abort();
        };
        using var engine = Start();
        Assert.Equal(
            new()
            {
                ["gone.dat"] = DownloadErrorCode.NetworkCommunication,
                ["long.dat"] = DownloadErrorCode.NetworkMd5Checksum,
                ["wrong.dat"] = DownloadErrorCode.NetworkMd5Checksum,
                ["good.dat"] = null,
            },
            Fetch(engine, names)
        );
        Assert.Equal("good.dat".Length, VessaManager.Caching.SpaceOccupied);
        Assert.Empty(Directory.GetFiles(Path.Combine(_folder, "vessa", "d")));

        _delivery.Trouble = null;
        Assert.All(Fetch(engine, names), result => Assert.Null(result.Value));
    }

    [Fact]
    public void EntriesThatReachOutOfTheCacheAreRefused()
    {
        _delivery.Add("good.dat", Bytes("good"));
        _delivery.Add("path.dat", Bytes("1")).Md5 = "../../../../escaped";
        _delivery.Add("object.dat", Bytes("2")).ObjectName = "a,b/../c";
        _delivery.Add("huge.dat", Bytes("3")).Size = int.MaxValue;
        _delivery.Add("negative.dat", Bytes("4")).Size = -5;
        _delivery.Add("needs.dat", Bytes("5"), _delivery.List.AssetBundleList[1]);
        using var engine = Start();
        string[] names = [.. _delivery.List.AssetBundleList.Select(entry => entry.Name)];
        var results = Fetch(engine, names);
        Assert.Equal(["good.dat"], names.Where(name => results[name] is null));
        Assert.All(names[1..], name => Assert.Equal(DatabaseErrorCode.DatabaseNameNotFound, results[name]));
    }

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("http://192.0.2.1/a")]
    [InlineData("nonsense")]
    public void ObjectsAreFetchedOnlyFromSafeAddresses(string address)
    {
        _delivery.Add("a.dat", Bytes("a"));
        _delivery.Address = _ => address;
        using var engine = Start();
        Assert.Equal(DownloadErrorCode.NetworkCommunication, Fetch(engine, "a.dat")["a.dat"]);
    }

    [Fact]
    public void AChangeSetUpdatesDeletesAndKeepsTheRest()
    {
        _delivery.List.Tagname.Add(["start", "late"]);
        var shared = _delivery.Add("shared.dat", Bytes("s"));
        var hero = _delivery.Add("hero.dat", Bytes("h"), shared);
        _delivery.Add("other.dat", Bytes("o")).Tagid.Add(2);
        using (var engine = Start())
        {
            Assert.Equal(["shared.dat"], VessaManager.GetAllDependenciesOfAssetBundle("HERO.dat")!);
            _delivery.List.AssetBundleList.Clear();
            _delivery.List.Revision = 2;
            shared.State = Vessa.Proto.Data.Types.State.Delete;
            _delivery.List.AssetBundleList.Add(shared);
            Assert.Null(Update(engine));
        }
        using (Start(update: false))
        {
            Assert.Equal(2, VessaManager.DbRevision);
            Assert.Equal(["hero.dat", "other.dat"], VessaManager.Database.GetAllAssetBundleNames());
            Assert.Null(VessaManager.GetAllDependenciesOfAssetBundle("hero.dat")); // what it needs is gone
            Assert.Equal(["other.dat"], VessaManager.GetAssetBundleNamesByTag("late", includeDependencies: true));
        }
    }

    [Fact]
    public void OnlyWhatTheListDoesNotNameAnyMoreIsDeleted()
    {
        string[] names = ["old.dat", "shared.dat", "hero.dat"];
        var old = _delivery.Add(names[0], Bytes("old"));
        var shared = _delivery.Add(names[1], Bytes("shared"));
        _delivery.Add(names[2], Bytes("hero"), shared);
        var words = _delivery.Add("words.txt", Bytes("words"));
        _delivery.List.AssetBundleList.Remove(words);
        _delivery.List.ResourceList.Add(words);
        using var engine = Start();
        Assert.Equal("hero".Length + "shared".Length, VessaManager.GetTotalAssetBundlesSizeToDownload([names[2]]));
        Fetch(engine, names);
        var isHere = false;
        VessaManager.ResourceLoader!.PreDownload(words.Name, _ => isHere = true);
        engine.TurnUntil(() => isHere, "the words");

        old.State = Vessa.Proto.Data.Types.State.Delete;
        _delivery.List.Revision = 2;
        Assert.Null(Update(engine));
        VessaManager.DeleteAllUnused();
        engine.TurnUntil(() => VessaManager.Caching.SpaceOccupied <= "hero shared words".Length - 2, "the room");
        engine.Turn(5);
        Assert.Equal("hero shared words".Length - 2, VessaManager.Caching.SpaceOccupied);
        Assert.True(VessaManager.Caching.IsLatestResourceCached(words.Name));

        _delivery.List.AssetBundleList.Clear(); // as when its folder can't be read
        _delivery.List.ResourceList.Clear();
        _delivery.List.Revision = 3;
        VessaManager.StartDbUpdate(null, reset: true);
        engine.TurnUntil(() => VessaManager.DbRevision == 3, "the empty list");
        VessaManager.DeleteAllUnused();
        Thread.Sleep(50);
        Assert.Equal("hero shared words".Length - 2, VessaManager.Caching.SpaceOccupied);
    }

    // Some services give a new file the place of the old one.
    [Fact]
    public void AFileThatIsReplacedIsFetchedAgainThoughItIsAsLong()
    {
        void Offer(string text)
        {
            _delivery.List.AssetBundleList.Clear();
            _delivery.Add("a.dat", Bytes(text)).ObjectName = "place";
            _delivery.Objects["place"] = Bytes(text);
        }
        Offer("old");
        using var engine = Start();
        Fetch(engine, "a.dat");
        Offer("new");
        _delivery.List.Revision = 2;
        Assert.Null(Update(engine));
        Assert.Null(Fetch(engine, "a.dat")["a.dat"]);
        Assert.Equal("new", File.ReadAllText(CachedFile(_delivery.List.AssetBundleList[0])));
    }

    [Fact]
    public void AbortAllAnswersEveryDownload()
    {
        for (var i = 0; i < 9; i++)
            _delivery.Add($"{i}.dat", Bytes($"{i}"));
        _delivery.Trouble = static (context, _) => Task.Delay(-1, context.RequestAborted);
        using var engine = Start();
        var codes = new List<string?>();
        for (var i = 0; i < 9; i++)
            VessaManager.AssetBundleLoader.PreDownload($"{i}.dat", error => codes.Add(error?.Code));
        engine.TurnUntil(() => VessaManager.DownloadExecutor is { ExecutingCount: 4, QueuedCount: 5 }, "the downloads to run");
        VessaManager.DownloadExecutor.AbortAll();
        engine.TurnUntil(() => codes.Count == 9, "the answers");
        Assert.All(codes, code => Assert.Equal(DownloadErrorCode.NetworkCancel, code));
        Assert.Equal(0, VessaManager.Caching.SpaceOccupied);
    }

    [Fact]
    public void SpaceIsMadeByDeletingWhatWasUsedLongestAgo()
    {
        for (var i = 0; i < 4; i++)
            _delivery.Add($"{i}.dat", new byte[100 + i]);
        using var engine = Start();
        VessaManager.Caching.MaximumAvailableDiskSpace = 350;
        foreach (var name in (string[])["0.dat", "1.dat", "2.dat"])
            Fetch(engine, name);
        VessaManager.Caching.MarkAssetBundleAsUsed("0.dat");
        Assert.Null(Fetch(engine, "3.dat")["3.dat"]);
        Assert.Equal(
            [true, false, true, true],
            Enumerable.Range(0, 4).Select(i => VessaManager.Caching.IsLatestAssetBundleCached($"{i}.dat"))
        );
        VessaManager.Caching.MaximumAvailableDiskSpace = 50;
        Assert.Equal(DownloadErrorCode.IOStorageFull, Fetch(engine, "1.dat")["1.dat"]);
    }

    [Fact]
    public void AFileCanGoAtTheMomentOfItsUse()
    {
        string[] names = [.. Enumerable.Range(0, 200).Select(i => $"{i}.dat")];
        foreach (var name in names)
            _delivery.Add(name, Bytes(name));
        using var engine = Start();
        Fetch(engine, names);
        Assert.All(
            names,
            name => Assert.True(VessaManager.Caching.MarkAssetBundleAsUsed(name) && VessaManager.DeleteAssetBundleCache(name))
        );
    }

    (IAssetOperator? Loaded, LoadError? Error) Load(Engine engine, string name)
    {
        (IAssetOperator?, LoadError?)? answer = null;
        VessaManager.LoadAssetBundle(name, (loaded, error) => answer = (loaded, error));
        engine.TurnUntil(() => answer is not null, name);
        return answer!.Value;
    }

    [Fact]
    public void ABundleStaysInMemoryWhileSomebodyUsesItOrNeedsIt()
    {
        var shared = _delivery.Add("shared.dat", new BundleWriter().Text("words", "hello").ToArray());
        _delivery.Add("hero.dat", new BundleWriter().Text("a", "1").Text("b", "2").ToArray(), shared);
        using var engine = Start();
        var hero = Load(engine, "hero.dat").Loaded!;
        var words = Load(engine, "SHARED.dat").Loaded!;
        Assert.Equal(("hello", "2", 2), (words.LoadAsset<TextAsset>()!.Text, hero.LoadAsset<TextAsset>("b")!.Text, words.ReferenceCount));
        Assert.Equal(["a", "b"], hero.GetAllAssetNames()!);

        words.Unload();
        engine.Turn(5);
        Assert.False(VessaManager.DeleteAssetBundleCache("shared.dat")); // the hero needs it
        Assert.Null(words.LoadAsset<TextAsset>());
        hero.Unload();
        hero.Unload();
        engine.Turn(5);
        Assert.True(VessaManager.DeleteAssetBundleCache("shared.dat"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatSomebodyDeletesWhileTheGameRunsIsFetchedAgain(bool deletesAll)
    {
        var hero = _delivery.Add("hero.dat", new BundleWriter().Text("a", "1").ToArray());
        using var engine = Start();
        Fetch(engine, hero.Name);
        Files.Clear(deletesAll ? Path.Combine(_folder, "vessa") : Path.GetDirectoryName(CachedFile(hero))!);
        Assert.Equal("1", Load(engine, hero.Name).Loaded?.LoadAsset<TextAsset>()?.Text);
    }

    [Fact]
    public void TheServiceMayMoveWhileTheGameRuns()
    {
        var settings = new VessaSettings { url = "http://127.0.0.1:1", maxParallelDownload = 1 };
        using var engine = new Engine(new() { Storage = _folder });
        VessaManager.Setup(settings, reset: true);
        settings.url = _delivery.Url;
        Assert.Null(Update(engine));
    }

    [Fact]
    public void ACacheForBundlesAloneFetchesThemUnderTheirOwnAddress()
    {
        _delivery.Add("hero.dat", new BundleWriter().Text("a", "1").ToArray());
        var isKeyTold = false;
        _delivery.Trouble = (context, file) =>
        {
            isKeyTold |= context.Request.Headers.ContainsKey("X-VESSA-KEY");
            return context.Response.Body.WriteAsync(file).AsTask();
        };
        using var engine = new Engine(new() { Storage = _folder });
        var home = new SceneObject("client") { Active = false };
        var helper = home.Add<SetupHelper>();
        helper.Settings = new()
        {
            url = _delivery.Url,
            clientSecretKey = "secret",
            maxParallelDownload = 1,
        };
        home.Active = true;
        engine.TurnUntil(() => helper is { IsReady: true, IsAutoUpdateFinished: true }, "the list");
        Assert.Same(helper, SetupHelper.Instance);
        Assert.Equal([2, 2, 1, 0], File.ReadAllBytes(Path.Combine(_folder, "vessa", "v")));

        Assert.Null(Fetch(engine, "hero.dat")["hero.dat"]);
        Assert.Equal("1", Load(engine, "hero.dat").Loaded!.LoadAsset<TextAsset>()!.Text);
        Assert.Equal(["/v1/list/0/0", "/v1/ab/0/1/" + _delivery.List.AssetBundleList[0].ObjectName], _delivery.Asked.Take(2));
        Assert.Equal((3, false), (_delivery.Asked.Count, isKeyTold));
        Assert.Null(VessaManager.ResourceLoader);
    }

    [Fact]
    public void ASingleFileIsGivenAsWhatItIs()
    {
        var text = _delivery.Add("words.txt", Bytes("hello"));
        _delivery.List.AssetBundleList.Clear();
        _delivery.List.ResourceList.Add(text);
        using var engine = Start();
        var answers = new SortedDictionary<string, string?>();
        VessaManager.ResourceLoader!.LoadFromCacheOrDownload("words.txt", (string? words, LoadError? _) => answers["a text"] = words);
        VessaManager.ResourceLoader.LoadFromCacheOrDownload("words.txt", (Sound? _, LoadError? error) => answers["no sound"] = error?.Code);
        VessaManager.ResourceLoader.LoadFromCacheOrDownload("unknown", (byte[]? _, LoadError? error) => answers["nothing"] = error?.Code);
        engine.TurnUntil(() => answers.Count == 3, "the answers");
        Assert.Equal(["hello", LoadErrorCode.LoadUnknownReason, DatabaseErrorCode.DatabaseNameNotFound], answers.Values);
    }

    [Fact]
    public void ALoaderSharesItsBundleAndAnswersEveryRequestOnce()
    {
        _delivery.Add("hero.dat", new BundleWriter().Text("a", "1").Text("b", "2").ToArray());
        using var engine = Start();
        var answers = new List<(Asset? Asset, string? Code)>();
        void Note(Asset? asset, AssetLoaderError? error) => answers.Add((asset, error?.Code));
        AssetLoader Loader(string bundle)
        {
            var loader = new SceneObject("loader").Add<AssetLoader>();
            loader.Setup(bundle);
            return loader;
        }

        var loader = Loader("hero.dat");
        loader.LoadAsset<Texture>("a", Note);
        loader.LoadAsset<Asset>("a", Note);
        loader.LoadAsset<Asset>("folder/a", Note);
        loader.LoadAsset<Asset>("c", Note);
        Assert.False(loader.Setup("other.dat"));
        engine.TurnUntil(() => answers.Count == 4, "the assets");
        var a = loader.GetAsset<Asset>("a");
        Assert.NotNull(a);
        Assert.Equal(
            [
                (null, AssetLoaderErrorCode.AssetLoaderTypeDiffered),
                (a, null),
                (a, null),
                (null, AssetLoaderErrorCode.AssetLoaderIncorrectName),
            ],
            answers
        );

        answers.Clear();
        Loader("unknown.dat").LoadAsset<Asset>(Note);
        var cancelled = Loader("hero.dat");
        cancelled.CancelLoadingAssetBundle();
        cancelled.LoadAsset<Asset>(Note);
        engine.TurnUntil(() => answers.Count == 2, "the refusals");
        Assert.Equal([DatabaseErrorCode.DatabaseNameNotFound, LoadErrorCode.LoadCancel], answers.Select(answer => answer.Code).Order());

        Assert.False(VessaManager.DeleteAssetBundleCache("hero.dat"));
        loader.Object.Destroy();
        engine.TurnUntil(() => VessaManager.DeleteAssetBundleCache("hero.dat"), "the bundle to be let go");
    }

    [Fact]
    public void ABundleAlteredOnTheDiskIsFetchedAgainWhenItIsLoaded()
    {
        var data = _delivery.Add("a.dat", new BundleWriter().Text("a", "whole").ToArray());
        using var engine = Start();
        Fetch(engine, "a.dat");
        var path = CachedFile(data);
        var bytes = File.ReadAllBytes(path);
        bytes[^3] ^= 0x40;
        File.WriteAllBytes(path, bytes);
        Assert.Equal("whole", Load(engine, "a.dat").Loaded!.LoadAsset<TextAsset>()!.Text);
        Assert.Equal(2, _delivery.Asked.Count(asked => asked.StartsWith("/files/")));
    }

    [Fact]
    public void ABundleWhoseFileGoesWhileItIsReadIsFetchedAgain()
    {
        string[] names = [.. Enumerable.Range(0, 20).Select(i => $"{i}.dat")];
        foreach (var name in names)
            _delivery.Add(name, new BundleWriter().Text("a", name).ToArray());
        using var engine = Start();
        Fetch(engine, names);
        var words = new List<string?>();
        foreach (var name in names)
        {
            VessaManager.LoadAssetBundle(name, (bundle, error) => words.Add(bundle?.LoadAsset<TextAsset>()!.Text ?? error?.Message));
            engine.Turn();
            VessaManager.DeleteAssetBundleCache(name); // as a download that needs the room does
        }
        engine.TurnUntil(() => words.Count == names.Length, "the bundles");
        Assert.Equal(names.Order(), words.Order());
    }

    [Fact]
    public void ABundleThatTheListReplacesWhileItIsOnItsWayComesInItsNewForm()
    {
        byte[] first = new BundleWriter().Text("a", "old").ToArray(),
            second = new BundleWriter().Text("a", "brand new").ToArray();
        _delivery.Add("a.dat", first);
        var goOn = new TaskCompletionSource();
        _delivery.Trouble = async (context, file) =>
        {
            await goOn.Task;
            await context.Response.Body.WriteAsync(file);
        };
        using var engine = Start();
        IAssetOperator? loaded = null;
        LoadError? error = null;
        VessaManager.LoadAssetBundle(
            "a.dat",
            (bundle, failure) =>
            {
                loaded = bundle;
                error = failure;
            }
        );
        engine.TurnUntil(() => VessaManager.DownloadExecutor.ExecutingCount == 1 && _delivery.Asked.Count == 3, "the download to run");

        _delivery.List.AssetBundleList.Clear();
        _delivery.List.Revision = 2;
        _delivery.Add("a.dat", second);
        Assert.Null(Update(engine));
        goOn.SetResult();
        engine.TurnUntil(() => loaded is not null || error is not null, "the bundle");
        Assert.Equal("brand new", loaded?.LoadAsset<TextAsset>()!.Text);
        Assert.Equal(first.Length + second.Length, VessaManager.Caching.SpaceOccupied);
    }

    [Fact]
    public void AListThatWasAskedForBeforeANewSetUpIsNotMixedIntoTheNewOne()
    {
        _delivery.Add("a.dat", Bytes("a"));
        using var engine = Start();
        string? late = null;
        VessaManager.StartDbUpdate(error => late = error?.Code ?? "taken over");
        SetUp("other");
        engine.TurnUntil(() => late is not null, "the late list");
        Assert.Equal((DownloadErrorCode.NetworkCancel, 0), (late, VessaManager.DbRevision));
    }

    [Fact]
    public void AFileThatAnotherProgramHoldsCostsOnlyItself()
    {
        string[] names = ["a.dat", "b.dat"];
        var files = names.Select(name => _delivery.Add(name, new BundleWriter().Text("a", name).ToArray())).ToArray();
        using (var engine = Start())
        {
            Fetch(engine, names);
            foreach (var name in names)
                Load(engine, name).Loaded!.Unload(); // so that both have a date of their last use
        }
        _delivery.Asked.Clear();
        using (Hold(Meta()))
        using (var engine = Start(update: false))
            Assert.All(names, name => Assert.True(VessaManager.Caching.IsLatestAssetBundleCached(name)));
        using (Hold(CachedFile(files[0])))
        using (var engine = Start(update: false))
        {
            var (loaded, error) = Load(engine, "a.dat");
            // Some systems let it be deleted and fetched anew, others don't.
            Assert.True(loaded is not null || error!.Code == LoadErrorCode.LoadUnknownReason);
            Assert.NotNull(Load(engine, "b.dat").Loaded);
        }

        // As soon as the game has written it, which it does in the background.
        static FileStream Hold(string file)
        {
            FileStream? held = null;
            Assert.True(SpinWait.SpinUntil(() => (held = Open(file)) is not null, 300_000));
            return held!;
        }

        static FileStream? Open(string file)
        {
            try
            {
                return new(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                return null;
            }
        }

        string Meta() => Path.Combine(Path.GetDirectoryName(CachedFile(files[0]))!, ".meta");
    }

    [Fact]
    public void ALoadAnswersOnceAlsoWhenItIsCancelledOrItsDependencyIsMissing()
    {
        var lost = _delivery.Add("lost.dat", new BundleWriter().Text("a", "1").ToArray());
        _delivery.Add("needs.dat", new BundleWriter().Text("a", "1").ToArray(), lost);
        _delivery.Trouble = static (context, _) => Task.Delay(-1, context.RequestAborted);
        using var engine = Start();
        var errors = new List<string?>();
        var id = VessaManager.LoadAssetBundle("lost.dat", (_, error) => errors.Add(error?.Code));
        engine.Turn(3);
        Assert.Equal((true, false), (VessaManager.CancelLoadingAssetBundle(id), VessaManager.CancelLoadingAssetBundle(id)));
        VessaManager.LoadAssetBundle("needs.dat", (_, error) => errors.Add(error?.Code));
        engine.Turn(3);
        VessaManager.DownloadExecutor.AbortAll();
        VessaManager.LoadExecutor.AbortAll();
        engine.TurnUntil(() => errors.Count == 2, "the answers");
        Assert.Equal([LoadErrorCode.LoadCancel, LoadErrorCode.LoadCancel], errors);
        Assert.Equal(-1, VessaManager.LoadAssetBundle("unknown.dat", (_, error) => errors.Add(error?.Code)));
        Assert.Equal(DatabaseErrorCode.DatabaseNameNotFound, errors[^1]);
    }
}
