/*
 * Checks how long the presentation of each battle state lasts and what it leaves behind. The wave
 * is told of a state and calls onWaveComplete when its presentation has ended, which the
 * constructor notes as "complete" in Course, the record the tests compare. Time passes only as the
 * tests turn the engine, so the ends can be pinned down to a tenth of a second.
 */
namespace Velto.Tests;

/// <summary>The battle waits for the end of each state's presentation.</summary>
public class WaveTests : FieldTest
{
    readonly InGameMainWave _wave;

    public WaveTests()
    {
        _wave = InGameView.World.Object.Add<InGameMainWave>();
        _wave.onWaveComplete += Note("complete");
    }

    /// <summary>
    /// Errors that mention me_battle are expected here and do not fail a test.
    /// </summary>
    protected override bool IsExpected(string error) => base.IsExpected(error) || error.Contains("me_battle");

    [Theory]
    [InlineData(BattleState.INIT, EnemyGrade.NORMAL, 0, CameraState.NONE)]
    [InlineData(BattleState.WAVE_START, EnemyGrade.NORMAL, 2, CameraState.WAVE_START)]
    [InlineData(BattleState.WAVE_START, EnemyGrade.RARE, 2, CameraState.WAVE_START)]
    [InlineData(BattleState.WAVE_START, EnemyGrade.BOSS, 3.4f, CameraState.WAVE_START)]
    [InlineData(BattleState.WAVE_START, EnemyGrade.DANGER, 3.4f, CameraState.WAVE_START)]
    [InlineData(BattleState.WAVE_START, EnemyGrade.EXBOSS, 2, CameraState.EXBOSS_WAVE_BATTLE)]
    [InlineData(BattleState.WAVE_BATTLE, EnemyGrade.NORMAL, 0, CameraState.BATTLE)]
    [InlineData(BattleState.WAVE_RESULT, EnemyGrade.NORMAL, 2, CameraState.WAVE_RESULT)]
    [InlineData(BattleState.QUEST_CONTINUE_WAIT, EnemyGrade.NORMAL, 0, CameraState.NONE)]
    [InlineData(BattleState.QUEST_GAMEOVER, EnemyGrade.NORMAL, 0.4f, CameraState.NONE)]
    public void EachStateEndsOnceAndInItsTime(BattleState state, EnemyGrade grade, float seconds, CameraState camera)
    {
        // A state that takes no time must have completed, and set its camera, by the time this
        // call returns.
        _wave.BattleStateChanged(state, grade, 1, 2);
        if (seconds > 0)
        {
            // The end is caught between two looks: for a boss, nothing may have come after 3.3
            // seconds and "complete" must be there after 3.5.
            Engine.TurnSeconds(seconds - 0.1f);
            Assert.Empty(Course);
            Engine.TurnSeconds(0.2f);
        }
        Assert.Equal(["complete"], Course);
        Assert.Equal(camera, InGameView.World.GetWorldCamera()!.CurrentState);
        // Long enough for a second completion to show itself, if the state were to end twice.
        Engine.TurnSeconds(5);
        Assert.Single(Course);
    }

    [Fact]
    public void WhoGivesUpWhileTheyRunInHearsNoSteps()
    {
        // The steps need a clip of known length in the audio manager before the wave begins, or
        // there would be nothing to play.
        VeltoAudioManager.Instance.Object.Get<Marlo.AudioManager>()!.AddAudioClip(new() { Name = SEAudioDefine.INGAME_RUN, Length = 1 }, 0);
        _wave.BattleStateChanged(BattleState.WAVE_START, EnemyGrade.NORMAL, 1, 2);
        // The wave's start takes 2 seconds, and the steps are still heard just after it, so giving
        // up has something to silence.
        Engine.TurnSeconds(2.1f);
        Assert.True(VeltoAudioManager.Instance.IsPlayingSE(SEAudioDefine.INGAME_RUN));
        _wave.BattleStateChanged(BattleState.QUEST_GAMEOVER, EnemyGrade.NORMAL, 1, 2);
        Engine.TurnSeconds(0.1f);
        Assert.False(VeltoAudioManager.Instance.IsPlayingSE(SEAudioDefine.INGAME_RUN));
    }

    [Fact]
    public void WhoGetsUpDoesNotDisturbThoseWhoFightOn()
    {
        var beside = Fighter("beside", isEnemy: false, target: "enemy");
        // The fight is on before somebody falls and is asked whether to continue; the two states
        // follow each other without any time between.
        _wave.BattleStateChanged(BattleState.WAVE_BATTLE, EnemyGrade.NORMAL, 1, 2);
        _wave.BattleStateChanged(BattleState.QUEST_CONTINUE_WAIT, EnemyGrade.NORMAL, 1, 2);
        beside.RegisterDefenseAction(null, null);
        // The guard needs this time to pass into its loop.
        Engine.TurnSeconds(0.5f);
        Enemy.RegisterChainSkillAction(Chain, default, 0, isQuick: false, null);
        Engine.Turn();
        // The return to the fight must not start anybody's motion afresh: the guard goes on and so
        // does the blow that began one frame ago.
        _wave.BattleStateChanged(BattleState.WAVE_BATTLE, EnemyGrade.NORMAL, 1, 2);
        Assert.Equal(("guard_loop", "attack1"), (MotionOf(beside), MotionOf(Enemy)));
    }

    [Fact]
    public void TheBestOfThePartyStandsInFrontAndAFlashOfTheFightDoesNotHoldTheResultUp()
    {
        var best = Fighter("best", isEnemy: false, target: "enemy");
        // The damage must be known before the result is shown, because it settles who stands in
        // front.
        _wave.BattleResultChanged(
            new() { UserTotalDamages = [new() { BattleUserId = "me", TotalDamage = 1 }, new() { BattleUserId = "best", TotalDamage = 2 }] }
        );
        _wave.BattleStateChanged(BattleState.QUEST_RESULT, EnemyGrade.NORMAL, 2, 2);
        Engine.TurnSeconds(0.1f);
        // A flash left over from the fight covers the display for a moment while the result is
        // being prepared; it must not be mistaken for the result's own.
        InGameView.UI.CoverDisplay(Color.White, 0, 0, 0.1f, null);
        Engine.TurnSeconds(10);
        // A smaller Z is nearer to the viewer, and the one with 2 damage is ahead of the one with
        // 1.
        Assert.True(best.WorldPosition.Z < Me.WorldPosition.Z);
        Assert.True(InGameView.UI.IsWaitingQuestResult());
        // The result waits for the player, so even after 10 seconds the wave has not reported its
        // end.
        Assert.Empty(Course);
    }
}
