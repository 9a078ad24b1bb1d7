using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Whole battles against the real services.</summary>
public sealed class BattleCourseTests : IDisposable
{
    const string Quest = "quest-main-1-2";
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });

    public BattleCourseTests() => BattleCommand.OpenAllDoors(_server.Api.Data);
    public void Dispose() => _server.Dispose();

    QuestMasterResponseData Row => _server.Api.Data.Get<QuestMasterResponseData>(Quest);

    Fighter Fighter(string? folder = null)
    {
        GameRandom.Seed(1);
        return new(_server, folder);
    }

    static void Until(Fighter fighter, Func<bool> condition)
    {
        while (!condition())
        {
            Assert.False(fighter.IsOver, fighter.Outcome);
            fighter.Turn();
        }
    }

    void Finish(Fighter fighter)
    {
        while (!fighter.IsOver) fighter.Turn();
        Assert.Equal("won", fighter.Outcome);
        fighter.Change((player, _) =>
        {
            Assert.Equal(1, player.Quests.Find(static quest => quest.quest_id == Quest)!.clear_count.total);
            Assert.Null(player.Battle.battle_id);
        });
    }

    [Fact]
    public void ABattleIsFoughtToItsResult()
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true);
        Finish(fighter);
    }

    [Theory]
    [InlineData(Quest)]
    [InlineData("quest-store-3")]
    public void MostFramesOfAFightTakeNoMemory(string questId)
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(questId);
        using var fighter = Fighter();
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        fighter.Begin(quest, alone: true);
        Until(fighter, () => fighter.Work.BattleData != null && fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        var free = 0;
        for (var frame = 0; frame < 400; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            fighter.Engine.Turn();
            if (GC.GetAllocatedBytesForCurrentThread() == before) free++;
        }
        Assert.InRange(free, 250, 400);
    }

    [Theory]
    [InlineData(TutorialProgress.BATTLE0)]
    [InlineData(TutorialProgress.BATTLE1)]
    [InlineData(TutorialProgress.BATTLE2)]
    public void TheFirstDayIsWonByHand(TutorialProgress lesson)
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true, lesson: lesson);
        while (!fighter.IsOver) fighter.Turn();
        Assert.Equal("won", fighter.Outcome);
        Assert.False(fighter.Work.MyBattleUser.IsAuto);
        // What is only told isn't his merit.
        fighter.Change((player, _) => Assert.Equal(lesson == TutorialProgress.BATTLE2, player.IsCleared(Quest)));
    }

    [Theory]
    [InlineData(TutorialProgress.BATTLE0)]
    [InlineData(TutorialProgress.BATTLE1)]
    public void WhoFallsInAStoryGetsUpForNothing(TutorialProgress lesson)
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true, lesson: lesson);
        Until(fighter, () => fighter.Flow.IsCompleteStartup);
        var me = fighter.Work.MyBattleUser;
        foreach (var character in me.BattleCharacters) character.Death();
        Until(fighter, () => me.IsAlive);
        while (!fighter.IsOver) fighter.Turn();
        Assert.Equal("won", fighter.Outcome);
    }

    [Fact]
    public void TheLessonOfTheFirstIdeaTeachesAWeaponASkill()
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(_server.Api.Data.Get<TutorialMasterResponseData>(nameof(TutorialProgress.SKILL_FLASH)).quest_id);
        using var fighter = Fighter();
        fighter.Change((player, call) =>
        {
            // Strong enough for the first of them to stand to the end.
            Parties.Prepare(player, call, quest, level: 15);
            player.Tutorials.RemoveAll(static step => step.tutorial_id == nameof(TutorialProgress.SKILL_FLASH));
        });
        fighter.Begin(quest, alone: true, lesson: TutorialProgress.SKILL_FLASH);
        Until(fighter, () => fighter.Work.BattleData != null && fighter.Work.IsLastWave() && fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        var (work, learner) = ((BattleWork)fighter.Work, fighter.Work.MyBattleUser.BattleCharacters.Single(static character => character.SkillFlash is not null));
        Assert.True(work.IsForceSkillFlash);
        work.SetChargeSkillGaugeMaxForTutorialMode(learner.Id);
        while (!fighter.IsOver) fighter.Turn();
        Assert.Equal("won", fighter.Outcome);
        for (var i = 0; i < 10; i++) fighter.Turn();
        fighter.Change((player, _) =>
        {
            Assert.Single(player.Weapons, static weapon => weapon.skill_flash is not null);
            Assert.Contains(player.Tutorials, static step => step is { tutorial_id: nameof(TutorialProgress.SKILL_FLASH), clear: true });
        });
    }

    [Theory]
    [InlineData(BattleProgressState.BATTLE)]
    [InlineData(BattleProgressState.WAVE_ENEMY_DEAD)]
    [InlineData(BattleProgressState.CLEAR_WAVE)]
    [InlineData(BattleProgressState.START_WAVE)]
    public void WhoFallsOutOfTheGameFightsOnWhereHeWas(BattleProgressState state)
    {
        var folder = Directory.CreateTempSubdirectory("velto-battle-").FullName;
        using (var fighter = Fighter(folder))
        {
            fighter.Begin(Row, alone: true);
            Until(fighter, () => fighter.Work.BattleData != null && fighter.Work.CurrentWaveIndex == (state == BattleProgressState.WAVE_ENEMY_DEAD ? 0 : 1) && fighter.Work.BattleProgressState == state);
        }
        using (var fighter = Fighter(folder))
        {
            fighter.Begin(Row, alone: true);
            Finish(fighter);
        }
        Directory.Delete(folder, recursive: true);
    }
}
