namespace Velto;

/// <summary>How the states of a hunt are presented: it starts out of the lobby's darkness, and ends with the player's placing.</summary>
public class InGameHuntWave : InGameMainWave
{
    const float COVER_STAY = 2.2f,
        COVER_OUT = 1,
        START_SECONDS = 2,
        BEFORE_TICKER = 0.1f;
    static readonly Color Clear = Color.Black with { A = 0 };

    protected override async Routine WaveStart(EnemyGrade enemyGrade, int waveNum, int maxWaveNum)
    {
        ReadyWave();
        if (waveNum == 1)
        {
            UI.FirstWaveStart();
            UI.CoverDisplay(Color.Black, startTime: 0, COVER_STAY, COVER_OUT);
            LiftDarkness();
            UI.ShowFieldHuntStart();
            await Wait.Seconds(START_SECONDS);
        }
        await EnterByGrade(enemyGrade, waveNum, maxWaveNum);
    }

    protected override async Routine Join(int waveNum, int maxWaveNum, EnemyGrade enemyGrade)
    {
        // Whatever the wave: the first one may have ended while he was in the lobby.
        LiftDarkness();
        EffectViewManager.Instance.IsEnableTapEffect = false;
        World.Join();
        UI.Join();
        if (waveNum > 1)
            UI.ShowFieldWave(waveNum, maxWaveNum, enemyGrade);
        UI.UpdateLevelSync();
    }

    static void LiftDarkness() => UI.OverlayScreenFromTo(Color.Black, Clear, duration: 0);

    protected override async Routine QuestResult()
    {
        await PoseForResult(() => World.QuestResult(_result?.UserScoreInfos));
        if (_result?.UserScoreInfos is { } scores)
        {
            var order = scores.OrderByDescending(static user => user.BattleScore).ToArray();
            // Equal scores share the better place, as on the pages that follow.
            var mine = Array.Find(order, static user => user.BattleUserId == World.GetMyUser()?.Id)?.BattleScore;
            UI.ShowHuntWin(Array.FindIndex(order, user => user.BattleScore == mine));
            await Wait.Seconds(BEFORE_TICKER);
            UI.ShowHuntMvpTicker(order);
        }
        await Celebrate();
        UI.AddHuntWinTouchAreaEvent();
        UI.ShowTapToNext();
        UI.OpenChat(true);
        await Wait.Until(static () => !UI.IsWaitingHuntQuestResult());
    }
}
