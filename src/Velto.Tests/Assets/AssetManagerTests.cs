using Vessa;

namespace Velto.Tests;

public sealed class AssetManagerTests : DeliveredTest
{
    public AssetManagerTests()
    {
        Put("one", new BundleWriter().Text("only", "1").ToArray());
        Put("two", new BundleWriter().Text("left", "L").Text("right", "R").ToArray());
        Put("hollow", new BundleWriter().ToArray());
        Deliver();
    }

    static VeltoAssetManager Assets => VeltoAssetManager.Instance;

    IAssetRequestOp Load(string file, string? asset = null, SceneObject? trigger = null)
    {
        var request = Assets.LoadAsset(file, asset, trigger);
        Until(() => request.IsDone);
        return request;
    }

    static IAssetRequestGroupOp Begin(params string[] files) => Assets.LoadAsset(AssetRequestInfo.CreateAssetRequestInfos(files), null);

    /// <summary>Files leave the memory one a frame.</summary>
    bool Stays(Asset? asset)
    {
        Assert.NotNull(asset);
        Engine.Turn(5);
        return asset.Live is not null;
    }

    [Fact]
    public void AnAssetStaysUntilItsLastHolderIsGone()
    {
        var owner = new SceneObject("Owner");
        var first = Assets.LoadAllAssets("one.dat", null);
        var second = Load("one.dat", trigger: owner);
        var text = second.GetAsset<TextAsset>();
        Assert.Same(text, first.GetAsset<TextAsset>());

        first.UnloadAsset();
        first.UnloadAsset();
        Assert.Null(first.GetAllAssets());
        Assert.True(Stays(text));

        owner.Destroy();
        Assert.False(Stays(text));
        Assert.Equal("1", Load("one.dat").GetAsset<TextAsset>()!.Text);
    }

    [Fact]
    public void WhatWasBuiltAndCarriedAwayOutlivesThePlaceWhereItWasBuilt()
    {
        var workshop = new SceneObject("Workshop");
        var built = new SceneObject("Built");
        var request = Load("one.dat", trigger: workshop);
        var text = request.GetAsset<TextAsset>();
        request.SetUnloadTriggerObject(built);
        workshop.Destroy();
        Assert.True(Stays(text));
        built.Destroy();
        Assert.False(Stays(text));
    }

    [Fact]
    public void WhoeverIsGoneAlreadyLeavesNothingInMemory()
    {
        var gone = new SceneObject("Gone");
        gone.Destroy();
        Engine.Turn();
        var request = Load("one.dat", trigger: gone);
        Assert.True(request is { IsCanceled: true, Error: null } && request.GetAllAssets() is null);
        var group = Assets.LoadAsset(AssetRequestInfo.CreateAssetRequestInfos(["one.dat", "two.dat"]), gone);
        Until(() => group.IsDone);
        Assert.True(group.IsCanceled);
    }

    [Theory]
    // csharpier-ignore
    [InlineData("one.dat", "whatever", "1"), InlineData("two.dat", "right", "R"), InlineData("two.dat", null, "L"), InlineData("two.dat", "middle", null)]
    public void ANameChoosesOnlyAmongSeveral(string file, string? asset, string? text)
    {
        var request = Load(file, asset);
        Assert.Equal((null, text), (request.Error, request.GetAsset<TextAsset>()?.Text));
        Assert.Null(request.GetAsset<TextAsset>(-1) ?? request.GetAsset<TextAsset>(2));
    }

    [Theory]
    [InlineData("unknown.dat"), InlineData("hollow.dat")]
    public void AFileThatGivesNothingIsAFailure(string file)
    {
        var request = Load(file);
        Assert.Contains(file, request.Error);
        Assert.Null(request.GetAllAssets());
    }

    [Fact]
    public void WhatWasCalledOffCanBeTriedAgainAndCostsOthersNothing()
    {
        var request = Assets.LoadAllAssets("one.dat", null);
        var other = Assets.LoadAllAssets("one.dat", null);
        request.Retry();
        request.Cancel();
        Until(() => other.IsDone);
        Assert.True(request is { IsDone: true, IsCanceled: true, Error: null, RetryCount: 0 } && request.GetAllAssets() is null);

        request.Retry();
        Until(() => request.IsDone);
        request.Cancel();
        Assert.True(request is { IsCanceled: false, RetryCount: 1 });

        var text = request.GetAsset<TextAsset>();
        other.UnloadAsset();
        Assert.True(Stays(text));
        request.UnloadAsset();
        Assert.False(Stays(text));
    }

    [Fact]
    public void OneFailureGivesTheWholeGroupBack()
    {
        var group = Begin("one.dat", "unknown.dat", "two.dat");
        TextAsset? first = null;
        group.onProgress = (_, _) => first = group.Get<TextAsset>(0);
        Until(() => group.IsDone);

        Assert.Contains("unknown.dat", group.Error);
        Assert.False(group.IsCanceled);
        Assert.Null(group.AssetRequestOps[2]);
        Assert.False(Stays(first));
    }

    [Fact]
    public void AGroupThatIsGivenBackBetweenTwoFilesLoadsNoMore()
    {
        var group = Begin("one.dat", "two.dat");
        group.onProgress = (_, _) => group.UnloadAsset();
        Until(() => group.IsDone);
        Assert.True(group is { IsCanceled: true, Error: null, AssetRequestOps: [not null, null] });
    }

    [Fact]
    public void WhatTheDeliveryReplacesDuringPlayComesInItsNewForm()
    {
        Put("one", new BundleWriter().Text("only", "replaced").ToArray());
        Put("two", new BundleWriter().Text("left", "replaced too").ToArray());
        DownloadError? failure = null;
        var isHere = false;
        Assets.PreDownload(
            "two.dat",
            error =>
            {
                isHere = true;
                failure = error;
            }
        );
        Assert.Equal("replaced", Load("one.dat").GetAsset<TextAsset>()?.Text);
        Until(() => isHere);
        Assert.Null(failure);
        Assert.Equal("replaced too", Load("two.dat").GetAsset<TextAsset>()?.Text);
    }

    [Fact]
    public void ADownloadAheadCollectsItsFailuresOrEndsAtTheFirst()
    {
        var usual = VessaManager.DownloadExecutor.MaxParallel;
        var outcomes = new List<string>();
        void Download(List<string> files, bool isStrict)
        {
            var before = outcomes.Count;
            Assets.PreDownload(
                files,
                errors => outcomes.Add(errors is null ? "nothing to do" : $"{errors.Count} failed at {Assets.PreDownloadProgress}"),
                isStrict ? _ => outcomes.Add($"ended at {Assets.PreDownloadProgress}") : null
            );
            Until(() => outcomes.Count > before);
            Assert.Equal(usual, VessaManager.DownloadExecutor.MaxParallel);
        }

        // More than one portion, with the file that exists in the last.
        Download([.. Enumerable.Range(0, 150).Select(static i => $"unknown{i}.dat"), "one.dat"], isStrict: false);
        Download(["one.dat"], isStrict: false);
        Download(["unknown.dat", "two.dat"], isStrict: true);
        Assert.Equal(["150 failed at 1", "nothing to do", "ended at 0"], outcomes);
    }

    [Fact]
    public void AHurriedScreenKeepsItsPaceWhileAListEnds()
    {
        var usual = VessaManager.DownloadExecutor.MaxParallel;
        var isDone = false;
        Assets.PreDownload(["one.dat"], _ => isDone = true);
        var listed = VessaManager.DownloadExecutor.MaxParallel;
        var screen = new SceneObject("screen");
        VeltoAssetManager.HurryFor(screen.Add<Animator>());
        var hurried = VessaManager.DownloadExecutor.MaxParallel;
        Assert.NotEqual(usual, listed);
        Assert.True(hurried > Math.Max(usual, listed));
        Until(() => isDone);
        Assert.Equal(hurried, VessaManager.DownloadExecutor.MaxParallel);
        screen.Destroy();
        Engine.Turn();
        Assert.Equal(usual, VessaManager.DownloadExecutor.MaxParallel);
    }
}
