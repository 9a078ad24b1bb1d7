namespace Velto.Tests;

/// <summary>A content for which nobody has made a view.</summary>
public class LostContentViewModel(EventAggregator events) : ContentViewModel(events);

public class ShellTests : GameTest
{
    // Nobody has logged in, so home screen and chat can't fetch what they show, and the shortcut finds no quests.
    protected override bool IsExpected(string error) =>
        error.Contains("guild.") || error.Contains("profile.get") || error.Contains("quest master is empty");

    public ShellTests()
    {
        Engine.TurnSeconds(1);
        VeltoSceneManager.LoadOutGameScene(First);
        Engine.TurnSeconds(3);
    }

    // Not as after the title: that asks for purchases, and nobody has logged in here.
    static OutGameSceneSettings First => new() { firstContentChangeEvent = new() { content = OutGameContentsType.WeaponEnhance } };

    EventAggregator Events => Engine.Kernel.Events;
    OutGameViewModel Shell => Only<OutGameViewModel>();

    void Change(OutGameContentsType content, ContentChangeState state = ContentChangeState.START) =>
        Events.Publish(new ContentChangeEvent { content = content, state = state });

    [Fact]
    public void PopupsLieOverTheMenusWhateverWasMadeInBetween()
    {
        _ = new SceneObject("A manager", Engine.Root);
        VeltoSceneManager.LoadTitleScene();
        VeltoSceneManager.LoadOutGameScene();
        Engine.TurnSeconds(4);
        Assert.True(Engine.Root.Find("CommonScene")!.Index > Engine.Root.Find("OutGameScene")!.Index);
    }

    [Fact]
    public void OneContentTakesThePlaceOfTheOtherAndFurtherRequestsAreDroppedMeanwhile()
    {
        Change(OutGameContentsType.Option);
        Change(OutGameContentsType.WeaponEnhance);
        Engine.TurnSeconds(2);
        Assert.Equal((OutGameContentsType.WeaponEnhance, OutGameContentsType.Option), (Shell.PrevContentsType, Shell.CurrentContentsType));
        Assert.IsType<OptionViewModel>(Only<ContentViewModel>());
        Assert.True(Only<ContentViewModel>().OnStartContentView);
        Change(OutGameContentsType.WeaponEnhance, ContentChangeState.COMPLETE); // nobody knows what that should do, but it must not block
        Change(OutGameContentsType.WeaponEnhance);
        Engine.TurnSeconds(2);
        Assert.IsType<WeaponEnhanceViewModel>(Only<ContentViewModel>());
    }

    [Fact]
    public void AScreenThatIsLeftBeforeItLetsTapsThroughBlocksNoOther()
    {
        Events.Publish(new BlockContentClickEvent { block = true });
        Change(OutGameContentsType.Option);
        Engine.TurnSeconds(2);
        Assert.False(Only<ContentBlockViewModel>().IsBlocking);
    }

    [Fact]
    public void AContentWithoutAScreenLeadsHome()
    {
        Change(OutGameContentsType.Option);
        Engine.TurnSeconds(2);
        Shell.CurrentContent = new LostContentViewModel(Events);
        Engine.TurnSeconds(2);
        Assert.Contains("LostContent", TakeError());
        Assert.Contains("no screen", TakeError());
        Assert.IsType<HomeViewModel>(Only<ContentViewModel>());
    }

    [Fact]
    public void TheListOfTemplatesHasAViewForEachContentButNone()
    {
        var templates = new OutGameTemplateList();
        foreach (var type in Enum.GetValues<OutGameContentsType>())
            Assert.Equal(
                type != OutGameContentsType.None,
                templates.GetTemplate(type)?.Kind.EndsWith("View", StringComparison.Ordinal) == true
            );
        Assert.Equal("None is null.", TakeError());
    }

    [Fact]
    public void TheBackKeyReachesThePopupThenTheContentAlsoAfterASecondVisit()
    {
        VeltoSceneManager.LoadTitleScene();
        VeltoSceneManager.LoadOutGameScene(First);
        Engine.TurnSeconds(4);
        Only<TutorialViewModel>().Progress = TutorialProgress.END;
        var backs = 0;
        Only<WeaponEnhanceViewModel>().ContentBack.Subscribe(_ => backs++);
        Events.Publish(new RequestPopupEvent { Popup = Engine.Kernel.Create<SimplePopupViewModel>() });
        Engine.TurnSeconds(1);
        Pointer.PressBack();
        Engine.Turn(2);
        Assert.Equal(0, backs);
        Assert.Null(Only<PopupManagerViewModel>().CurrentPopup);
        Pointer.PressBack(); // too soon after the first
        Engine.TurnSeconds(0.5f);
        Assert.Equal(0, backs);
        Pointer.PressBack();
        Engine.Turn(2);
        Assert.Equal(1, backs);
    }

    [Fact]
    public void EverybodyWhoWaitsForTheLoadingScreenIsAnswered()
    {
        var seen = new List<string>();
        Events.Publish(new LoadingEvent { onTransitionCompleted = () => seen.Add("first") });
        Engine.Turn(3);
        Events.Publish(new LoadingEvent { onTransitionCompleted = () => seen.Add("second") });
        Engine.Turn(3);
        Events.Publish(new LoadingEvent { actionType = LoadingActionType.END, onTransitionCompleted = () => seen.Add("end") });
        Assert.Empty(seen);
        Engine.TurnSeconds(1);
        Assert.Equal(["first", "second", "end"], seen);
    }

    [Fact]
    public void SceneChangesWaitForEachOther()
    {
        VeltoSceneManager.LoadTitleScene();
        VeltoSceneManager.LoadOutGameScene(First);
        VeltoSceneManager.LoadTitleScene();
        Engine.TurnSeconds(4);
        Assert.Equal("TitleScene", VeltoSceneManager.GetActiveSceneName());
        Assert.False(VeltoSceneManager.IsLoadedScene("OutGameScene"));
        Only<TitleViewModel>();
    }

    [Theory]
    // csharpier-ignore
    [InlineData("condition.time.after_end", "there again"), InlineData("tovik.token.expired", "TitleScene"), InlineData("friend.upper_limit", ""), InlineData("", "tried again")]
    public void EachFailureHasItsOwnWayOut(string code, string way)
    {
        var seen = "";
        var home = Only<WeaponEnhanceViewModel>();
        var controller = Engine.Kernel.Container.Controller<OutGameController>()!;
        controller.ShowApiError(new() { IsCanceled = true }); // silent
        Engine.TurnSeconds(1);
        Assert.Null(Only<PopupManagerViewModel>().CurrentPopup);

        controller.ShowApiError(
            new()
            {
                IsInternetReachable = true,
                StatusCode = code == "" ? 0 : 400,
                ErrorResponse = new() { code = code },
                Retry = () => seen = "tried again",
            }
        );
        new ScriptedPlayer(Engine).Tap("OK");
        Engine.TurnSeconds(3);
        if (VeltoSceneManager.GetActiveSceneName() != "OutGameScene")
            seen = VeltoSceneManager.GetActiveSceneName();
        else if (Only<WeaponEnhanceViewModel>() != home)
            seen = "there again";
        Assert.Equal(way, seen);
    }
}
