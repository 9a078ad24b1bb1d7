namespace Velto.Tests;

/// <summary>The guide's overlay, over the title.</summary>
public class GuideTests : GameTest
{
    readonly ScriptedPlayer _player;

    public GuideTests()
    {
        _player = new(Engine);
        _player.See("TITLE_TAP_TO_START");
    }

    static TutorialView Guide => TutorialView.Instance!;

    MainButton Button(string label, float y, Action onClick)
    {
        var button = Engine.SceneRoot.AddChild<MainButton>();
        button.SetLabel(label);
        button.Object.Offset = new(200, y);
        button.OnClickHandler = onClick;
        return button;
    }

    [Fact]
    public void OnlyWhatTheArrowPointsAtTakesTapsAndTheGuideHearsOfOne()
    {
        var heard = "";
        var wanted = Button("Wanted", 300, () => heard += "own ");
        var other = Button("Other", 100, () => heard += "other ");
        Guide.ShowArrow(TutorialView.ArrowDirection.UP, wanted, () => heard += "guide ");
        _player.PressAt(Sight.MiddleOf(other.Object));
        _player.Tap("Wanted");
        _player.Tap("Wanted");
        Assert.Equal("own guide own ", heard);
    }

    [Fact]
    public void AQuestionCanBeAnsweredWhileTheGuideBlocksAllTaps()
    {
        var answers = 0;
        Button("Behind", 700, static () => { });
        Guide.BlockAllTap();
        Guide.ExecuteShowMovieSkipPopup(_ => answers++);
        _player.Tap("OK");
        _player.Wait(1);
        Assert.Equal(1, answers);
        Assert.NotNull(_player.Sight.CoverOf(_player.See("Behind")));
    }

    [Fact]
    public void WhatItShowsEndsWithTheScene()
    {
        Guide.ShowMessageBalloon("Look here!");
        Guide.SetDownArrow(new(0.2f, 0.9f), new(100, 100));
        Guide.BlockAllTap();
        var isThere = false;
        VeltoSceneManager.LoadTitleScene(null, () => isThere = true);
        Engine.TurnUntil(() => isThere);
        Assert.False(Guide.IsTutorialShowing());
        Assert.Null(_player.Sight.CoverOf(_player.See("TITLE_TAP_TO_START")));
    }
}
