using R3;
using Velto.Content;
using Velto.Server;

namespace Velto.Tests;

/// <summary>New players who do what the guides say, and fidget between. With FIDGETS=50 fifty of them play.</summary>
public class FidgetTests
{
    const int MostSteps = 900; // for one step of the first day; none takes half as many

    /// <summary>What leads on where no guide speaks.</summary>
    static readonly string[] WaysOn = ["TITLE_TAP_TO_START", "ARROW_AND_START", "MOVIE_SKIP", "ADV_SKIP", "OK", "CLOSE"];

    public static TheoryData<int> Seeds =>
        [.. Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("FIDGETS"), out var count) ? count : 2)];

    static TutorialProgress Progress => TutorialView.Instance?.Tutorial?.Progress ?? TutorialProgress.NONE;

    [Theory, MemberData(nameof(Seeds))]
    public void TheFirstDayHasAnEnd(int seed)
    {
        using var game = Begin(PlayerStart.FirstDay, seed);
        var player = game.Journey.Player;
        var guided = new GuidedFighter(player);
        var chance = new Random(seed);
        var odds = 0.1 + 0.15 * (seed % 5);
        var trail = new List<string>();
        for (var (step, steps) = (Progress, 0); step < TutorialProgress.END; steps++)
        {
            if (game.Errors is not [] || steps > MostSteps)
                Assert.Fail(
                    $"{game.Errors.FirstOrDefault() ?? "He is stuck"} at {step}\nOn the screen: {string.Join(" | ", player.Sight.Texts)}\nWhat he did besides:\n{string.Join('\n', trail.TakeLast(12))}"
                );
            if (chance.NextDouble() < odds)
                trail.Add($"{step} {MonkeyTests.Fidget(game.Engine, player, chance, trail)}");
            else
                Obey(player, guided);
            player.Wait(chance.Next(4) == 0 ? 0 : chance.NextSingle() * 0.8f);
            if (Progress != step)
                (step, steps) = (Progress, 0);
        }
    }

    /// <summary>Whoever comes in has empty gauges, and they stay empty while a lesson holds the clock.</summary>
    [Theory]
    [InlineData("charge"), InlineData("special"), InlineData("idea")]
    public void AFaceTappedAsALessonBeginsStopsNobody(string lesson)
    {
        using var game = Begin(lesson == "idea" ? PlayerStart.Veteran : PlayerStart.FirstDay, 1);
        var player = game.Journey.Player;
        var guided = new GuidedFighter(player);
        player.Patience = 60;
        if (lesson == "idea")
            GoToTheFirstIdea(game);
        else
            while (!InGameView.HasInstance)
            {
                Obey(player, guided);
                player.Wait(0.5f);
            }
        player.See("WaveCount");
        var wave = lesson == "charge" ? 1 : 2;
        guided.FightUntil(() => BattleWork.Instance!.CurrentWaveIndex == wave && InGameView.Data.BattleState == BattleState.WAVE_START);
        player.Await(static () => InGameView.Data.BattleState == BattleState.WAVE_BATTLE, "see the wave begin");
        if (lesson == "special")
        {
            guided.FightUntil(() => player.Sight.Find("SpecialSkillCutin") is not null);
            player.SeeNo("SpecialSkillCutin");
            var time = -1f;
            player.Await(() => time == (time = BattleDateTime.GetElapsedTime()), "see the clock stand");
            player.Wait(0.4f);
            player.PressAt(Sight.MiddleOf(player.See(nameof(InGameMainButton))), 1);
        }
        player.PressAt(Sight.MiddleOf(game.Engine.Root.AllBelow<MyCharaStatus>().First(static card => !card.IsActiveChara).Object), 1);
        guided.FightUntil(static () => !InGameView.HasInstance || InGameView.Data.BattleState == BattleState.QUEST_RESULT);
    }

    /// <summary>What he has begun fells everybody while the guide speaks of the guard, or in the moment before he asks for it.</summary>
    [Theory]
    [InlineData(1), InlineData(2)]
    public void WhoStrikesBeforeHeIsTaughtToGuardGoesOn(int tapsInAFrame)
    {
        using var game = Begin(PlayerStart.FirstDay, 1);
        var player = game.Journey.Player;
        var guided = new GuidedFighter(player);
        player.Patience = 60;
        while (Progress != TutorialProgress.BATTLE1 || !InGameView.HasInstance)
        {
            Obey(player, guided);
            player.Wait(0.5f);
        }
        player.See("WaveCount");
        guided.FightUntil(static () => BattleWork.Instance!.CurrentWaveIndex == 1 && InGameView.Data.BattleState == BattleState.WAVE_START);
        player.Await(static () => InGameView.Data.BattleState == BattleState.WAVE_BATTLE, "see the wave begin");
        player.PressAt(Sight.MiddleOf(player.See(nameof(InGameMainButton))));
        var skill = Sight.MiddleOf(player.See(nameof(ChargeSkillButton)));
        player.PressAt(skill);
        player.Wait(5); // he reads
        Assert.False(BattleWork.Instance!.CurrentEnemyParty.IsDead());
        for (var tap = 0; tap < tapsInAFrame; tap++)
        {
            Pointer.Press(skill);
            Pointer.Release(skill);
        }
        player.Wait(3);
        var isStruckByFallen = false;
        var shown = game.Engine.Root.AllBelow<BattleTutorialHelper>().First().VMHelper.SkillResultVM;
        using var blows = shown.ChainSkillInfos.Added.Subscribe(blow =>
            isStruckByFallen |= BattleWork.Instance!.GetBattleCharacter(blow.ExecuteBattheCharaId)!.IsDead()
        );
        guided.FightUntil(static () => !InGameView.HasInstance);
        Assert.False(isStruckByFallen);
    }

    /// <summary>Not only he who is in front when the guide begins to speak of it: another may be on his way there.</summary>
    [Fact]
    public void WhoeverComesInCanJoinTheFirstCross()
    {
        using var game = Begin(PlayerStart.Veteran, 1);
        GoToTheFirstIdea(game);
        game.Journey.Player.See("WaveCount");
        var cross = game.Engine.Root.AllBelow<BattleTutorialHelper>().First().VMHelper.ChainSkillVM;
        new GuidedFighter(game.Journey.Player).FightUntil(() => cross.IsOnSpecialSkillTutorial);
        Assert.All(BattleWork.Instance!.MyBattleUser.BattleCharacters, static each => Assert.True(each.CanCrossWait()));
    }

    static void GoToTheFirstIdea(ScriptedGame game)
    {
        Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
        game.Journey.Player.Patience = 60;
        game.Journey.Do("battle quest-main-1-6 lesson level 9");
    }

    static ScriptedGame Begin(PlayerStart start, int seed) =>
        new(new() { Content = ContentStore.FolderIfMade }, new() { Start = start, Seed = seed });

    static void Obey(ScriptedPlayer player, GuidedFighter guided)
    {
        var sight = player.Sight;
        if (
            !InGameView.HasInstance
            && WaysOn.Select(way => sight.Find(way)).FirstOrDefault(way => way is not null && sight.CoverOf(way) is null) is { } way
        )
            player.PressAt(Sight.MiddleOf(way));
        else
            guided.Act(sight);
    }
}
