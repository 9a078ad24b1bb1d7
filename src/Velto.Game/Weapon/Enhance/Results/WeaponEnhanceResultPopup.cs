/*
 * Runs the result of an enhancement: the gauge climbs, the values grow with each reported level,
 * and the final state follows. SetBeforeWeaponData comes first, then SetEvolvePoint if there are
 * points to show, then StartGaugeAnimation. The gauge's callback and the tap to skip both lead to
 * ShowAfterValue, which acts only once.
 */
namespace Velto;

/// <summary>Level, values and points of a weapon, climbing from what they were to what they are. A tap shows the end at once.</summary>
public class WeaponEnhanceResultPopup : Component
{
    const float BADGE_SECONDS = 0.15f,
        BADGE_DELAY = 0.01f;

    [Scene]
    LevelUpGaugeAnimation _gaugeAnimation;

    [Scene]
    DiffStatusContainer _statusContainer;

    [Scene]
    SceneObject _evolvePointAnchor,
        _levelup,
        _maxLevel;

    [Scene]
    Label _getEvolvePtText;

    [Scene]
    VeltoButtonBase _tapForSkip;

    Tween? _gaugeSequence;
    /// <summary>
    /// Set by the first ShowAfterValue. Skipping can bring a second call, which would otherwise pop
    /// the badge and invoke TutorialAction again.
    /// </summary>
    bool _isShowAfterValue;

    /// <summary>The last values are shown.</summary>
    public Action? TutorialAction { get; set; }

    public void SetBeforeWeaponData(IUserWeaponData weapon)
    {
        _levelup.Active = _maxLevel.Active = false;
        _gaugeAnimation.Setup(weapon);
        _statusContainer.SetParameter(weapon.Param!);
    }

    public void SetEvolvePoint(int beforePt, int afterPt)
    {
        var caption = I18nHelper.Get("SKILL_TREE_OWN_PT");
        CommonUIFactory.Instance.CreateLargeDiffNumber(_evolvePointAnchor, caption, LabelType.NONE, null).SetNumber(beforePt, afterPt);
        _getEvolvePtText.Text = I18nHelper.Get("WEAPON_ENHANCE_EVOLVE_POINT_GET", afterPt - beforePt);
    }

    public void StartGaugeAnimation(IUserWeaponData before, IUserWeaponData after)
    {
        _gaugeSequence = _gaugeAnimation.Play(before, after, count => OnLevelup(count, before, after), ShowAfterValue);
        SetupSkip(before, after);
    }

    void SetupSkip(IUserWeaponData before, IUserWeaponData after) =>
        _tapForSkip.OnClickHandler = () =>
        {
            // The button goes first, so that it cannot be tapped again. AfterGaugeAnimation is
            // then called directly, so the final values show no matter how far the sequence had
            // come.
            _tapForSkip.SetActive(false);
            _gaugeSequence?.SkipToEnd();
            _gaugeAnimation.AfterGaugeAnimation(before, after);
        };

    void OnLevelup(int upLevelCount, IUserWeaponData before, IUserWeaponData after)
    {
        // The share of the final level reached so far: from level 10 to 14, the second step gives
        // 12 / 14, about 0.86. The cast comes before the division, which would otherwise drop the
        // fraction.
        _statusContainer.ShowAfterParameter(after.Param!, (float)(upLevelCount + before.Level) / after.Level);
        Pop(_levelup);
    }

    void ShowAfterValue(IUserWeaponData after)
    {
        if (_isShowAfterValue)
            return;
        _isShowAfterValue = true;
        _levelup.Active = false;
        // The level-up badge gives way to the one for the highest level, if that is reached.
        if (after.Level == after.MaxLevel)
            Pop(_maxLevel);
        _statusContainer.ShowAfterParameter(after.Param!, 1);
        _tapForSkip.SetActive(false);
        TutorialAction?.Invoke();
    }

    static void Pop(SceneObject badge)
    {
        badge.Active = true;
        // A tween still running on the badge would go on changing its scale, so it is stopped
        // before the badge starts again at half size.
        Tween.Stop(badge);
        badge.Scale = new(0.5f);
        badge.ScaleTo(1, BADGE_SECONDS, Ease.OutBack).Delay(BADGE_DELAY);
    }
}
