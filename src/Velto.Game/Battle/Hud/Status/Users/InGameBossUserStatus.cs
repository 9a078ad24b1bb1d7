namespace Velto;

/// <summary>The boss's panel under a darkened sky. It also tells the world when he is hurt enough to grow angrier.</summary>
public class InGameBossUserStatus : InGameUserStatusBase
{
    const float FADE_DURATION = 0.4f,
        LEAVE_DURATION = 0.45f,
        POWER_UP_DELAY = 0.8f;
    const int STAGE_CHANGES = 2;
    static readonly Vector2 SHOWN = new(-25, 0),
        HIDDEN = new(-25, 290);
    static readonly float[] DEFAULT_HP_RATIOS = [InGameDefine.BOSS_2ND_STAGE_HP_RATIO, InGameDefine.BOSS_FINAL_STAGE_HP_RATIO];
    static readonly Color[] EX_BOSS_SKY = [Color.Bytes(188, 0, 255, 184), Color.Bytes(21, 0, 32, 0)];

    [Scene]
    protected SceneObject _rootCanvasGroup,
        _moveTarget;

    [Scene]
    Image _bossBattleSky;

    [Scene]
    Gradient _bossBattleSkyGradient;

    [Scene]
    protected BossCharaStatus _bossStatus;

    float[]? _changeStateHpRatios;
    int _currentStateIndex;
    int _bossPowerUpId = -1;

    protected override void OnWake()
    {
        Identify(BattleViewModelHelper.BOSS_STATUS_ID);
        _charaStatuses.Add(_bossStatus);
        _moveTarget.Offset = HIDDEN;
    }

    public virtual void Show()
    {
        StopMoving();
        _bossBattleSky.Enabled = true;
        _bossBattleSky.FadeTo(1, FADE_DURATION, Ease.OutSine);
        _rootCanvasGroup.Alpha = 1;
        _moveTarget.MoveTo(SHOWN, FADE_DURATION, Ease.OutQuart);
    }

    public virtual void Hide()
    {
        StopMoving();
        _bossBattleSky.FadeTo(0, FADE_DURATION, Ease.OutSine).OnDone(() => _bossBattleSky.Enabled = false);
        _moveTarget.MoveTo(HIDDEN, LEAVE_DURATION, Ease.InCubic);
        _rootCanvasGroup.FadeTo(0, FADE_DURATION, Ease.InCubic);
    }

    // Not with the id, which is told again after the first hit points: a stage would be changed twice.
    public override void Initialize(int characterCount) => _changeStateHpRatios = null;

    public override void OnChangeHp(string battleCharaId, int value, int max)
    {
        base.OnChangeHp(battleCharaId, value, max);
        if (_changeStateHpRatios is null && !ReadStages(battleCharaId))
            return;
        var ratio = (float)value / max;
        // The boss of a lesson goes down when the story says so, and must not rage as it lies there.
        if (InGameView.Data.InGameType != InGameType.TUTORIAL && ReachesNextStage(ratio))
            PowerUpLater(battleCharaId);
        InGameView.Data.BossHpRatio = RatioOfStrongest(ratio);
        InGameView.World.UpdateModel();
    }

    protected virtual float RatioOfStrongest(float ratio) => ratio;

    public override void OnChangeEnemyGrade(string battleCharaId, EnemyGrade enemyGrade)
    {
        if (enemyGrade == EnemyGrade.EXBOSS)
            _bossBattleSkyGradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, EX_BOSS_SKY);
    }

    public void OnAttackedMyUser(string? executeId) => (GetStatus(executeId) as BossCharaStatus)?.OnAttackedMyUser();

    bool ReadStages(string battleCharaId)
    {
        if (InGameView.World.GetInGameCharacter(battleCharaId) is not { } boss)
            return false;
        _changeStateHpRatios = boss.CreateInfo.ChangeStateHpRatios is { Length: >= STAGE_CHANGES } own ? own : DEFAULT_HP_RATIOS;
        _currentStateIndex = 0;
        return true;
    }

    bool ReachesNextStage(float ratio) =>
        _currentStateIndex < STAGE_CHANGES && ratio <= _changeStateHpRatios![_currentStateIndex] && (ratio < 1 || _currentStateIndex > 0);

    void PowerUpLater(string battleCharaId)
    {
        var level = _currentStateIndex == 0 ? 1 : 0;
        _currentStateIndex++;
        DelayedCall.Cancel(_bossPowerUpId);
        _bossPowerUpId = DelayedCall.Execute(POWER_UP_DELAY, () => PowerUp(battleCharaId, level), this);
    }

    static void PowerUp(string battleCharaId, int level)
    {
        HudSounds.Play(SEAudioDefine.INGAME_DAMAGED_00);
        InGameView.UI.BackCoverDisplay(Color.White, startTime: 0, stayTime: 0.3f, outTime: 0.6f, null);
        InGameView.World.PowerUpBoss(battleCharaId, level);
    }

    void StopMoving()
    {
        Tween.Stop(_bossBattleSky);
        Tween.Stop(_moveTarget);
        Tween.Stop(_rootCanvasGroup);
    }
}
