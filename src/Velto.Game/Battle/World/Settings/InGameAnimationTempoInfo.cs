namespace Velto;

/// <summary>The timings of a battle's presentation, in seconds.</summary>
public class InGameAnimationTempoInfo
{
    public TweenInfo optionButtonShowInfo = Show();
    public TweenInfo optionButtonHideInfo = Hide();
    public TweenInfo footerShowInfo = Show();
    public TweenInfo footerHideInfo = Hide();
    public TweenInfo waveTimeShowInfo = Show();
    public TweenInfo waveTimeHideInfo = Hide();
    public TweenInfo playerPartyOverviewShowInfo = Show();
    public TweenInfo playerPartyOverviewHideInfo = Hide();
    public TweenInfo mainButtonShowInfo = Show();
    public TweenInfo mainButtonHideInfo = Hide();
    public TweenInfo defenseButtonShowInfo = Show();
    public TweenInfo defenseButtonHideInfo = Hide();
    public TweenInfo myUserStatusShowInfo = Show();
    public TweenInfo myUserStatusHideInfo = Hide();
    public TweensInfo chargeSkillButtonMoveShowInfo = new() { intervalDelay = 0.04f };
    public TweensInfo chargeSkillButtonScaleShowInfo = new() { intervalDelay = 0.04f };
    public TweensInfo chargeSkillButtonMoveHideInfo = new() { intervalDelay = 0.04f };
    public TweensInfo chargeSkillButtonScaleHideInfo = new() { intervalDelay = 0.04f };
    public DeadInfo enemyFinalDeadInfo = new() { slowmotionDuration = 0.3f, slowTimeScale = 0.35f };
    public PlayerDamageReactionInfo playerDamageReactionInfo = new();
    public float targetChangeDuration = 0.6f;
    public float targetChangeCompleteDelay = 0.6f;
    public float activeCharaChangeDuration = 0.6f;
    public float activeCharaChangeCompleteDelay = 0.6f;
    public float questResultBGMWait = 2.2f;
    public float questResultWait = 2.6f;
    public float enemyAttackToMeColorDuration = 0.8f;
    public float damagedColorDuration = 0.1f;
    public float defenseSuccessColorDuration = 0.2f;
    public float bossAppearMeStartDelay = 1f;
    public float exBossAppearMeStartDelay = 1f;
    public float bossBgmStartDelay = 3f;
    public float exBossBgmStartDelay = 3f;
    public float bossWaveBlackCoverStayTime = 1f;
    public float exBossWaveBlackCoverStayTime = 1f;
    public float bossWaveEffectDelay = 1.5f;
    public float bossWaveClearBlackCoverDuration = 1f;
    public float exBossWaveClearBlackCoverDuration = 1f;
    public float bossWaveDuration = 2f;
    public float exBossWaveDuration = 2f;

    static TweenInfo Show() => new() { duration = 0.3f, ease = Ease.OutQuart };

    static TweenInfo Hide() => new() { duration = 0.2f, ease = Ease.InQuad };
}
