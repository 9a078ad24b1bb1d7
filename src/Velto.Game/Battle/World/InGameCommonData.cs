namespace Velto;

/// <summary>What the world and the HUD of a battle both need to know.</summary>
public class InGameCommonData : Component
{
    public BattleState BattleState { get; set; }
    public InGameType InGameType { get; set; }

    /// <summary>The present wave, counted from 1.</summary>
    public int WaveCount { get; set; }
    public int MaxWaveCount { get; set; }
    public EnemyGrade WaveEnemyGrade { get; set; }
    public float BossHpRatio { get; set; }
    public string? MyTargetUserId { get; set; }
    public InGameAnimationTempoInfo Tempo { get; } =
        new()
        {
            // The dark lifts as the boss's scene begins: before that the camera has nothing to show.
            bossWaveBlackCoverStayTime = 1.4f,
            bossWaveDuration = 1.4f,
            bossWaveClearBlackCoverDuration = 0.6f,
            bossAppearMeStartDelay = 0.6f,
            exBossWaveBlackCoverStayTime = 0.3f,
        };
    public WorldCharaInfo WorldCharaInfo { get; } = BattleFormation.WaveReady();

    public Attribute SelfActiveCharaAttribute => InGameView.World.GetMyUser()?.ActiveCharacter?.CharaAttr ?? Attribute.NONE;

    public bool IsBossWave() => WaveEnemyGrade is EnemyGrade.BOSS or EnemyGrade.EXBOSS;
}
