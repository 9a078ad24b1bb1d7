namespace Velto;

/// <summary>How the states of a labyrinth battle are presented. All waves begin alike, but for the dread before a boss.</summary>
public class InGameLabyrinthWave : InGameMainWave
{
    protected override void OnWake() =>
        _reserveWaveResultPatterns = [WaveResultPattern.STAY, WaveResultPattern.DOUBLE_1, WaveResultPattern.DOUBLE_2];

    protected override async Routine WaveStart(EnemyGrade enemyGrade, int waveNum, int maxWaveNum)
    {
        ReadyWave();
        if (waveNum == 1)
            UI.FirstWaveStart();
        if (enemyGrade is EnemyGrade.BOSS or EnemyGrade.DANGER)
        {
            AnnounceBoss(waveNum, maxWaveNum, enemyGrade);
            await Wait.Seconds(Tempo.bossWaveDuration);
        }
        else
            AnnounceWave(waveNum, maxWaveNum, enemyGrade);
        World.WaveStart();
        // Also for a party that lies on the ground: from the flight of the last wave no way leads back to the fight.
        World.TryChangeCameraState(CameraState.WAVE_START);
        await Wait.Seconds(InGameDefine.LABYRINTH_WAVE_START_DURATION);
    }

    protected override WaveResultPattern ResolveWaveResultPattern(int waveNum) =>
        _reserveWaveResultPatterns[GameRandom.Range(0, _reserveWaveResultPatterns.Count)];
}
