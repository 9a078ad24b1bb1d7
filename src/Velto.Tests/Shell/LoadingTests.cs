namespace Velto.Tests;

public class LoadingTests : EngineTest
{
    readonly Loading _loading;

    public LoadingTests()
    {
        _loading = Template.For<Loading>().Create();
        _loading.SetUp();
    }

    T Part<T>()
        where T : Component => _loading.Object.AllBelow<T>(true).Single();

    static List<ITipsData> Tips(params ReadOnlySpan<string> titles)
    {
        var tips = new List<ITipsData>();
        foreach (var title in titles)
            tips.Add(
                new TipsData
                {
                    Title = title,
                    Text = "",
                    Type = TipsType.TEXT,
                }
            );
        return tips;
    }

    [Fact]
    public void TheCurtainAnswersWhenItIsClosedAndWhenItIsOpenAgain()
    {
        var answers = new List<string>();
        _loading.HideLoading(() => answers.Add("was open"));
        _loading.ShowLoading(new(), () => answers.Add("closed"));
        Engine.TurnSeconds(0.2f);
        Assert.Equal(["was open"], answers);
        Engine.TurnSeconds(0.2f);
        _loading.ShowConnecting(() => answers.Add("asks"));
        _loading.HideConnecting(() => answers.Add("has the answer"));
        Assert.True(Part<LoadingCharacter>().Object.ActiveInTree); // the curtain is still there
        _loading.HideLoading(() => answers.Add("open"));
        Engine.TurnSeconds(0.5f);
        Assert.Equal(["was open", "closed", "asks", "has the answer", "open"], answers);
        Assert.False(_loading.IsEnableLoading());
        Assert.False(Part<LoadingTransitionDownLoad>().Object.ActiveInTree);
    }

    [Fact]
    public void OnlyWhatIsOnItsWayHasAGauge()
    {
        _loading.UpdateGenericProgress(0.5f); // nothing is being loaded: dropped
        _loading.ShowLoading(new() { IsGenericProgress = true }, null);
        foreach (var (ratio, isShown) in ((float, bool)[])[(0, false), (0.5f, true), (1, false), (0.25f, true)])
        {
            if (ratio > 0)
                _loading.UpdateGenericProgress(ratio);
            Engine.TurnSeconds(0.3f);
            Assert.Equal(isShown, Part<LoadingGauge>().Object.ActiveInTree);
            if (isShown)
                Near(ratio, Part<LoadingGauge>().Progress);
        }
    }

    [Fact]
    public void TipsFollowOneAnotherAndTheNextLoadingGoesOnWithThem()
    {
        var seen = new List<string>();
        var data = new LoadingDisplayData { Tips = Tips("0", "1", "2") };
        void Look() => seen.Add(_loading.Object.AllBelow<Label>().Single(label => label.Object.Name == "_tipsTitle").Text);
        _loading.ShowLoading(data, null);
        Engine.TurnSeconds(1);
        Look();
        _loading.ShowLoading(new() { Tips = data.Tips }, null); // the next step of the same loading: he may finish reading
        Engine.TurnSeconds(1);
        Look();
        Engine.TurnSeconds(8.1f);
        Look();
        Part<LoadingTransitionDownLoad>().UpdateTips();
        Look();
        _loading.HideLoading(null);
        Engine.TurnSeconds(1);
        _loading.ShowLoading(data, null);
        Engine.TurnSeconds(1);
        Look();
        Assert.Equal(["1", "1", "2", "0", "1"], seen);
    }

    [Theory]
    [InlineData(1, 1, false), InlineData(2, 2, false), InlineData(4, 4, true), InlineData(7, 4, true)]
    public void TheRunnerJumpsOncePerFlickAndFallsAfterFour(int flicks, int jumps, bool falls)
    {
        _loading.ShowLoading(new(), null);
        Engine.TurnSeconds(0.5f);
        var runner = Part<LoadingCharacter>();
        runner.OnFlick(VeltoFlick.FlickDirection.Left);
        for (var i = 0; i < flicks; i++)
            runner.OnFlick(VeltoFlick.FlickDirection.Up);
        var landed = 0;
        var fell = false;
        var rest = runner.Object.Offset;
        var height = 0f;
        for (var frame = 0; frame < 240; frame++)
        {
            Engine.Turn();
            fell |= runner.CharaAction == LoadingCharacter.CharaActionType.FALL_DOWN;
            var now = runner.Object.Offset.Y - rest.Y;
            if (!fell && height > 40 && now <= 40)
                landed++;
            height = now;
        }
        Assert.Equal((jumps, falls, rest), (landed, fell, runner.Object.Offset));
    }
}
