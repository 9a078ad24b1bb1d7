namespace Velto;

/// <summary>One of the player's four cards. A tap on it asks to bring its character in.</summary>
public class MyCharaStatus : CharaStatusBase
{
    const float CHANGE_ACTIVE_DURATION = 0.6f,
        DYING_PULSE_DURATION = 0.2f,
        THUMB_ARROW_OFFSET = 215;
    static readonly Color ACTIVE_COVER_COLOR = Color.Bytes(255, 170, 0);
    static readonly Vector2 HP_TEXT_POSITION = new(0, 139);

    [Scene]
    MyCharaHpGauge _myCharaHpGauge;

    [Scene]
    MyCharaKpGauge _myCharaKpGauge;

    [Scene]
    MyCharaSpGauge _myCharaSpGauge;

    [Scene]
    MyCharaThumb _myCharaThumb;

    [Scene]
    MyCharaGestureButton _button;

    [Scene]
    Image _activeColorCover,
        _skillFlashTxt;

    [Scene]
    FieldBuffIcons _buffIcons;

    [Scene]
    SceneObject _shakeTarget,
        _gauges,
        _autoPlayCover;

    [Scene]
    DeadLabel _deadLabel;

    bool _isDead,
        _isEmpty,
        _isDying,
        _isActiveChara;
    float _hpRatio;

    public event Action? onChangeCharacter;

    public bool IsDead => _isDead;
    public bool IsActiveChara => _isActiveChara;

    protected override void OnWake()
    {
        _button.onClickAction += OnClickHandler;
        _activeColorCover.Enabled = false;
        _skillFlashTxt.Enabled = false;
        ChangeHp(0, 1);
        ChangeKp(0);
        ChangeSp(0);
        _myCharaHpGauge.SetActiveNumber(false);
    }

    public override void OnSetupChara() => _myCharaHpGauge.SetActiveNumber(true);

    public void SetEmptyThumb()
    {
        _isEmpty = true;
        _myCharaThumb.SetupEmpty();
        _myCharaHpGauge.SetupEmpty();
        _myCharaSpGauge.SetupEmpty();
        _gauges.Active = false;
        _autoPlayCover.Alpha = 0;
        _deadLabel.SetActive(false);
    }

    public override void ChangeThumbnail(string assetId, int limitBreak, EnemyGrade enemyGrade) =>
        _myCharaThumb.UpdateThumbnail(ABInfoResolver.GetCharaBustupThumbInfo(assetId, limitBreak));

    public override void ChangeHp(int current, int max)
    {
        _myCharaHpGauge.ChangeValue(current, max);
        _hpRatio = (float)current / max;
        CheckDying();
    }

    public override void ChangeKp(int rest) => _myCharaKpGauge.ChangeValue(rest, InGameDefine.MAX_KP);

    public override void ChangeSp(float rest) => _myCharaSpGauge.ChangeValue(rest, 1);

    public override void ChangeAttribute(Attribute attribute) => _myCharaThumb.UpdateAttributeIcon(attribute);

    public override void ChangeBuff(IBuffStatus[]? buffStatus) => _buffIcons.ChangeBuff(buffStatus);

    public override void ChangeExecutableSpAttack(bool executable) => _myCharaSpGauge.OnChangeSpExecutable(executable);

    public override void SetIsAutoMode(bool isAuto) => _autoPlayCover.Active = isAuto;

    public override void OnChangeCurrentChainSkill(ISkillData? skill) => _myCharaKpGauge.OnChangeCurrentChain(skill);

    public override void OnChangeCurrentChainGear(int gear) => _myCharaKpGauge.OnChangeCurrentChainGear(gear);

    public void OnChangeSkillFlashed(bool isSkillFlashed) => _skillFlashTxt.Enabled = isSkillFlashed;

    /// <summary>The card shows no more of it than its growing gauge.</summary>
    [Spare]
    public void OnSpRegenerate(bool isGrowing) { }

    public override void OnChangeActiveCharacter(bool isActive)
    {
        ResetDying();
        _isActiveChara = isActive;
        _activeColorCover.Enabled = isActive;
        Tween.Finish(_activeColorCover);
        _myCharaThumb.OnChangeActiveCharacter(isActive);
        _buffIcons.LetBlink(isActive);
        if (!isActive)
        {
            _activeColorCover.Color = new(0, 0, 0, 0);
            return;
        }
        _activeColorCover.ColorTo(ACTIVE_COVER_COLOR, CHANGE_ACTIVE_DURATION, Ease.OutSine);
        CheckDying();
    }

    public override void ChangeIsDead(bool isDead)
    {
        var risesOnField = _isDead && !isDead && _isActiveChara;
        _isDead = isDead;
        foreach (var graphic in _myCharaThumb.Coloured)
            graphic.Look = isDead ? Look.Grey : Look.Plain;
        _myCharaThumb.OnChangeDead(isDead);
        _deadLabel.SetActive(isDead);
        if (isDead)
            ShowDeath();
        else
            _myCharaKpGauge.ResetGaugeColor();
        _myCharaSpGauge.ChangeIsDead(isDead);
        _button.SetInteractable(!isDead);
        // After a continue the same character fights on, and no change tells its card.
        if (risesOnField)
            OnChangeActiveCharacter(true);
    }

    public void ShowChangeHpEffectText(int hp)
    {
        var text = InGamePoolObjectManager.Instance.GetPoolObject<InGameNumberEffectText>(Object);
        text.Object.Offset = HP_TEXT_POSITION;
        text.ShowMyStatus(hp);
    }

    public void OnDamaged()
    {
        if (_isDead)
            return;
        _myCharaThumb.OnDamaged();
        Shake();
    }

    public void Shake()
    {
        Tween.Finish(_shakeTarget);
        _shakeTarget.Shake(0.2f, strength: new(20, 20, 0), perSecond: 30).OnDone(() => _shakeTarget.Offset = default);
    }

    public void CheckDying()
    {
        if (_hpRatio < InGameDefine.DYING_RATIO)
            Dying();
        else
            ResetDying();
    }

    public void Dying()
    {
        if (_isDying)
            return;
        _isDying = true;
        CalmCover();
        _activeColorCover.ColorTo(Red, DYING_PULSE_DURATION).Repeat(back: true);
    }

    public void ResetDying()
    {
        if (!_isDying)
            return;
        _isDying = false;
        CalmCover();
    }

    public void SetActiveTutorialKPArrow(bool isActive)
    {
        if (isActive)
            PointAtGauge(_myCharaKpGauge);
    }

    public void SetActiveTutorialSPArrow(bool isActive)
    {
        if (isActive)
            PointAtGauge(_myCharaSpGauge);
    }

    public void SetActiveTutorialThumbArrow(bool isActive)
    {
        var rect = _myCharaThumb.ThumbnailRect;
        if (isActive)
            PointAt(rect, rect.Size, TutorialInGameDefine.DEFAULT_MASK_ALPHA, THUMB_ARROW_OFFSET);
    }

    void OnClickHandler() => onChangeCharacter?.Invoke();

    void ShowDeath()
    {
        if (!_isEmpty)
            _deadLabel.ExecuteDead();
        _myCharaKpGauge.ChangeMainGaugeColor(InGameDefine.DEAD_GAUGE_MULTIPLY_COLOR);
        Tween.Stop(_activeColorCover);
        _activeColorCover.Enabled = false;
        Shake();
    }

    void CalmCover()
    {
        Tween.Stop(_activeColorCover);
        _activeColorCover.Color = ACTIVE_COVER_COLOR;
    }
}
