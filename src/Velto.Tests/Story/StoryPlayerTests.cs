using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Small scripts written by hand, played in the whole game without people, stages and sounds.</summary>
public class StoryPlayerTests : EngineTest
{
    const string Quest = "quest-main-1-4";
    const string Long = "Sixteen years ago the tide went out, and something came walking up the beach.";
    const string Begin = """{"commands":[{"command3dType":0}]},{"ignoreTap":true,"commands":[{"command3dType":40}]}""";

    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velto-story-");
    StoryOnScreen _story = null!;

    protected override EngineSettings Settings => new() { Storage = Path.Combine(_folder.FullName, "player") };

    // A script that is refused is what some tests are about.
    protected override bool IsExpected(string error) => ScantWorld.IsLacking(error) && !error.Contains("JSON");

    ScriptedPlayer Player => _story.Player;
    static int Step => ADV3dCommandManager.Instance.CurrentStepIndex;

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _story.Dispose();
            Files.Clear(_folder.FullName);
        }
    }

    static string Line(string text, string label = "") =>
        $$"""{"label":"{{label}}","commands":[{"command3dType":1,"nameText":"Nan","talkText":"{{text}}"}]}""";

    static string Script(params string[] steps) => $$"""{"ver":1,"summary":"In short.","steps":[{{Begin}},{{string.Join(',', steps)}}]}""";

    void Open(string json)
    {
        var world = Path.Combine(_folder.FullName, "world");
        ScantWorld.Write(world);
        File.WriteAllBytes(Path.Combine(world, Quest + ".dat"), new BundleWriter().Text(Quest, json).ToArray());
        _story = new(Engine, world);
        _story.Open(Quest);
    }

    void Play(params string[] steps)
    {
        Open(Script(steps));
        Player.Await(static () => StoryOnScreen.IsPlaying && Step == 2, "see the first line");
        Player.SeeNo(nameof(LoadingTransitionDownLoad));
    }

    bool IsRead => ServiceContainer.WorkManager.AdvWork.Result is not null;

    [Fact]
    public void ATapCompletesTheWordsAndOnlyTheNextOneGoesOn()
    {
        Play(Line(Long), Line("Then what?"));
        Assert.False(StoryOnScreen.AwaitsTap);
        Player.PressAt(default);
        Assert.Contains(Long, Player.Sight.Texts);
        Player.Wait(5);
        Assert.Equal((2, true), (Step, StoryOnScreen.AwaitsTap));
        Player.PressAt(default);
        Assert.Equal(3, Step);
    }

    [Theory]
    [InlineData("auto"), InlineData("auto tap"), InlineData("tap auto"), InlineData("auto auto auto")]
    public void AutoModeGoesOnByOneLineWhateverWasTappedBefore(string taps)
    {
        Play(Line(Long), Line(Long), Line("The end."));
        foreach (var tap in taps.Split(' '))
            if (tap == "auto")
                Player.Tap("ADV_AUTO");
            else
                Player.PressAt(default);
        Player.Await(static () => Step == 3, "see the second line");
        Player.Wait(1);
        Assert.Equal(3, Step);
        Assert.DoesNotContain(Long, Player.Sight.Texts);
    }

    [Theory]
    [InlineData(1), InlineData(21)]
    public void AutoModeLeavesTimeToReadWhatWasToldBehindTheSummary(int kind)
    {
        Play(Line(Long).Replace("Type\":1", $"Type\":{kind}"), Line("Two."));
        Player.Tap("ADV_AUTO");
        Player.Back();
        Player.See("In short.");
        Player.Wait(10);
        Player.Back();
        Player.Wait(1);
        Assert.Equal(2, Step);
        Assert.Contains(Long, Player.Sight.Texts);
        Player.Await(static () => Step == 3, "see the next line");
    }

    [Fact]
    public void AnAnswerLeadsToItsLabelAndLeavesNothingBehind()
    {
        Play(
            """{"commands":[{"command3dType":101,"selectionCount":2,"selectionTexts":["Stay","Go"],"selectionLabelArray":["a","b"]}]}""",
            Line("Stayed.", "a"),
            Line("Gone.", "b")
        );
        Player.PressAt(new(0, -800));
        Player.Tap("Go");
        Player.See("Gone.");
        Assert.Empty(Engine.Root.AllBelow<ADV3dSelectionItemController>());
    }

    [Fact]
    public void WhatWasStillToComeDoesNotBeginAfterTheEnd()
    {
        var sounds = Enumerable.Range(1, 40).Select(static i => $$"""{"command3dType":60,"delay":{{i / 4}}.{{i % 4 * 25}}}""");
        Play($$"""{"commands":[{{string.Join(',', sounds)}},{"command3dType":1,"nameText":"Nan","talkText":"One."}]}""");
        var commands = ADV3dCommandManager.Instance.CurrentStepData!.commandList;
        Player.Back();
        Player.Tap("OK");
        var begun = commands.Count(static command => command.IsStartedCommand);
        Player.Await(() => IsRead, "have the reading recorded");
        Assert.Equal(begun, commands.Count(static command => command.IsStartedCommand));
    }

    [Fact]
    public void TheMenusMusicGoesOnThroughAStoryThatHasItToo()
    {
        const string Music =
            """{"ignoreTap":true,"commands":[{"command3dType":60,"audioType":"BGM","audioId":"bgm_common_002","flg2":true}]}""";
        Open($$"""{"ver":1,"summary":"In short.","steps":[{"commands":[{"command3dType":0}]},{{Music}},{{Line("One.")}}]}""");
        Player.Await(static () => StoryOnScreen.IsPlaying, "see it begin");
        _story.Read();
        Assert.True(VeltoAudioManager.Instance.IsPlayingBGM(OutGameAudioManager.OUTGAME_COMMON_BGM));

        var goesOn = true;
        Player.FrameTurned = () => goesOn &= VeltoAudioManager.Instance.IsWantedBGM(OutGameAudioManager.OUTGAME_COMMON_BGM);
        _story.Begin(Quest);
        _story.Read();
        Engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
        Player.See("_infoBtn");
        Assert.True(goesOn);
    }

    [Fact]
    public void AJumpBackGoesOnInOrder()
    {
        Play(Line("Once.", "a"), """{"commands":[{"command3dType":102,"gotoLabel":"a"}]}""", Line("Onwards."));
        _story.Read();
        Assert.Contains("複数回", TakeError());
        Assert.True(IsRead);
    }

    [Theory]
    [InlineData("""{"commands":[{"command3dType":1""", "JSONが壊れています")]
    [InlineData("""{"commands":null}""", "JSONが壊れています")]
    [InlineData("""{"commands":[]}""", "each with commands")]
    [InlineData("""{"commands":[{"command3dType":4}]}""", "step 2: there is no command '4'")]
    [InlineData("""{"commands":[{"command3dType":102,"gotoLabel":"x"}]}""", "there is no label 'x'")]
    [InlineData("""{"commands":[{"command3dType":101,"selectionCount":9}]}""", "a choice needs")]
    [InlineData("""{"commands":[{"command3dType":999,"charaId":"npc-nobody"}]}""", "there is no npc 'npc-nobody'")]
    public void ADamagedScriptIsToldOfAndNeverCounts(string step, string error)
    {
        Open(Script(step));
        Player.See("ADV_UNREADABLE");
        Assert.Contains(error, TakeError());
        Assert.False(_story.IsHandedBack);
        Player.Tap("OK");
        Player.Await(() => _story.IsHandedBack, "be led out");
        Assert.False(IsRead);
    }
}
