namespace Velto;

/// <summary>With the player's own figure: also his SP, and a warning while his KP don't pay for the next blow.</summary>
public class FieldMyCharaStatus : FieldCharaStatus
{
    const float FADE_DURATION = 0.1f;
    static readonly Color SP_GROWING_COLOR = Color.Bytes(255, 189, 255);

    [Scene]
    Label _spValueText;

    [Scene]
    Image _kpShortImage;

    ISkillData? _currentChainSkill;
    float _nowKp;
    bool _isVisibleKpShortImage;

    FieldMyKpGauge? MyKpGauge => _kpGauge.Live as FieldMyKpGauge;
    bool IsKpShort => _currentChainSkill is { } skill && _nowKp > 0 && _nowKp < skill.Kp;

    public override void ChangeKp(int rest)
    {
        base.ChangeKp(rest);
        _nowKp = rest;
        if (Object.Active)
            SetKpShortImage(IsKpShort);
    }

    // The gauge hears of it on the bench as well, or it would judge by no price at all when its character comes in.
    public override void OnChangeCurrentChainSkill(ISkillData? skill)
    {
        _currentChainSkill = skill;
        MyKpGauge?.OnChangeCurrentChainSkill(skill);
        if (Object.Active)
            SetKpShortImage(IsKpShort);
    }

    public override void OnChangeCurrentChainGear(int gear) => MyKpGauge?.OnChangeCurrentChainGear(gear);

    public override void OnChangeActiveCharacter(bool isActive)
    {
        base.OnChangeActiveCharacter(isActive || InGameView.Data.InGameType == InGameType.LABYRINTH);
        SetKpShortImage(isActive && IsKpShort);
    }

    public override void ChangeSp(float rest)
    {
        base.ChangeSp(rest);
        _spValueText.Enabled = rest < 1 || _isDead;
        _spValueText.WritePercentage(rest);
    }

    public override void ChangeIsDead(bool isDead)
    {
        base.ChangeIsDead(isDead);
        if (isDead || _spValue >= 1)
            _spValueText.Enabled = isDead;
    }

    public override void ChangeExecutableSpAttack(bool executable)
    {
        base.ChangeExecutableSpAttack(executable);
        OnSpRegenerate(false);
    }

    public virtual void OnSpRegenerate(bool isGrowing)
    {
        if (!isGrowing)
        {
            Tween.Stop(_spValueText);
            _spValueText.Color = Color.White;
        }
        else if (!Tween.Runs(_spValueText))
            _spValueText.ColorTo(SP_GROWING_COLOR, FADE_DURATION, Ease.OutSine).Repeat(back: true);
    }

    public virtual void SuccessQuick() => _kpGauge.Live?.SuccessQuick();

    public virtual void ShowKpShortImage()
    {
        if (_isVisibleKpShortImage)
            return;
        _isVisibleKpShortImage = true;
        Tween.Finish(_kpShortImage);
        _kpShortImage.Alpha = 0;
        _kpShortImage.Enabled = true;
        _kpShortImage.FadeTo(1, FADE_DURATION);
    }

    public virtual void HideKpShortImage()
    {
        if (!_isVisibleKpShortImage)
            return;
        _isVisibleKpShortImage = false;
        Tween.Finish(_kpShortImage);
        FadeOutKpShortImage();
    }

    public virtual void ChainOnKpShortage()
    {
        Tween.Finish(_kpShortImage.Object);
        _kpShortImage.Object.Punch(new(5, 5, 0), 0.15f);
    }

    public void SetActiveTutorialKPArrow(bool isActive)
    {
        if (isActive)
            PointAtGauge(_kpGauge);
    }

    void SetKpShortImage(bool isShown)
    {
        if (isShown)
            ShowKpShortImage();
        else
            HideKpShortImage();
    }

    void FadeOutKpShortImage() => _kpShortImage.FadeTo(0, FADE_DURATION).OnDone(() => _kpShortImage.Enabled = false);
}
