/*
 * Animates a weapon's level and experience gauge from its old state to its new one. Setup draws
 * the old state and hides the new values; Play then returns a sequence that either moves the gauge
 * within one level or hands over to Climb. Both ways end in AfterGaugeAnimation, which shows the
 * final values and invokes the callback. Since a caller that skips may run that method as well,
 * the callback must bear being invoked twice.
 */
namespace Velto;

/// <summary>A weapon's level and the gauge below it, which fills level by level from the old state to the new one.</summary>
public class LevelUpGaugeAnimation : Component
{
    /// <summary>
    /// A full gauge takes FILL seconds at first, and each further level takes 0.85 of the time
    /// before: 0.4, 0.34, 0.289 and so on, until the eighth cut would fall below 0.125 and is held
    /// there.
    /// </summary>
    const float PAUSE = 0.5f,
        FRAME = 1 / 30f,
        FILL = 0.4f,
        SHORTEST_FILL = 0.125f,
        QUICKER = 0.85f,
        STARS_AFTER_ONE_LEVEL = 430,
        STARS_AFTER_TWO_LEVELS = 575;

    [Scene]
    SceneObject _starAnchor;

    [Scene]
    SlicedGauge _expGauge;

    [Scene]
    Label _beforeLevel,
        _afterLevel,
        _maxLevel1,
        _maxLevel2,
        _remainExp;

    [Scene]
    AfterValueFadeInAnimation _afterLevelAnimation,
        _remainExpAnimation;

    Action<IUserWeaponData>? _callback;

    public void Setup(IUserWeaponData beforeWeapon)
    {
        _beforeLevel.Text = $"{beforeWeapon.Level}";
        // At the highest level the gauge is drawn full, whatever ExpPercentage says.
        _expGauge.Progress = beforeWeapon.Level >= beforeWeapon.MaxLevel ? 1 : beforeWeapon.ExpPercentage;
        _afterLevelAnimation.Object.Alpha = _remainExpAnimation.Object.Alpha = 0;
        CommonUIFactory.Instance.CreateCommonDegreeStar(
            _starAnchor,
            CommonDegreeStar.CommonDegreeStarType.DETAIL,
            beforeWeapon.LimitBreak,
            beforeWeapon.Liberation
        );
    }

    /// <param name="onLevelUp">At each level that is shown, with how many there have been.</param>
    /// <param name="callback">The last level is shown, or there was none to gain.</param>
    public Tween Play(IUserWeaponData beforeWeapon, IUserWeaponData afterWeapon, Action<int>? onLevelUp, Action<IUserWeaponData>? callback)
    {
        // Stored rather than captured by the sequence, so that AfterGaugeAnimation also reports
        // the end when it is called from outside.
        _callback = callback;
        var gained = afterWeapon.Level - beforeWeapon.Level;
        ShowHighestLevel(beforeWeapon.MaxLevel, hasRisen: gained > 0);
        var sequence = new Sequence().Pause(PAUSE);
        if (gained > 0)
            Climb(sequence, beforeWeapon, afterWeapon, gained, onLevelUp);
        else
        {
            // The share to fill also serves as the time in seconds: from 0.2 to 0.7 takes half a
            // second. At the highest level there is no tween and the gauge stays full.
            var way = afterWeapon.ExpPercentage - beforeWeapon.ExpPercentage;
            if (beforeWeapon.Level < beforeWeapon.MaxLevel)
                sequence.Then(CreateGaugeTween(afterWeapon.ExpPercentage, way, Ease.InOutQuad));
            sequence.Then(() => AfterGaugeAnimation(beforeWeapon, afterWeapon));
        }
        return sequence.For(this);
    }

    void ShowHighestLevel(int level, bool hasRisen)
    {
        _maxLevel1.SetActive(hasRisen);
        _maxLevel2.SetActive(!hasRisen);
        _maxLevel1.Text = _maxLevel2.Text = $"/ {level}";
        _starAnchor.SetAnchoredPosX(hasRisen ? STARS_AFTER_TWO_LEVELS : STARS_AFTER_ONE_LEVEL);
    }

    // All levels but the last fill the gauge, each a little quicker. The last one appears when it starts anew.
    void Climb(Sequence sequence, IUserWeaponData before, IUserWeaponData after, int gained, Action<int>? onLevelUp)
    {
        var count = 0;
        var seconds = FILL;
        // The first fill covers only what is missing, in proportion: from 0.25 it takes 0.75 * 0.4
        // = 0.3 seconds.
        sequence.Then(CreateGaugeTween(1, (1 - before.ExpPercentage) * FILL, Ease.InQuad)).Then(Step);
        // Starts at 2 because the fill above has shown one level and the last is left to
        // AfterGaugeAnimation. From level 5 to 9, Step shows 6, 7 and 8, and AfterGaugeAnimation
        // shows 9, so onLevelUp gets 1 to 3. With a single level gained the loop is skipped and
        // Step shows it.
        for (var level = 2; level < gained; level++)
        {
            seconds = Math.Max(seconds * QUICKER, SHORTEST_FILL);
            sequence.Then(Empty).Pause(FRAME).Then(CreateGaugeTween(1, seconds, Ease.Linear)).Then(Step).Pause(FRAME);
        }
        // The final level, the remaining experience and the callback come before the last tween,
        // so the callback does not mean that the sequence is over.
        sequence.Pause(FRAME).Then(Empty).Then(() => AfterGaugeAnimation(before, after)).Pause(0.01f);
        if (after.Level == after.MaxLevel)
            sequence.Then(CreateGaugeTween(1, seconds, Ease.InOutQuad));
        else
            sequence.Then(CreateGaugeTween(after.ExpPercentage, before.ExpPercentage * 0.5f, Ease.InQuad));

        void Empty() => _expGauge.Progress = 0;

        void Step()
        {
            count++;
            SetAfterLevel(before.Level + count);
            VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.LEVEL_UP, false);
            onLevelUp?.Invoke(count);
        }
    }

    /// <summary>
    /// Negative durations are raised to 0, so the value is then set without a visible way.
    /// </summary>
    public Tween CreateGaugeTween(float value, float duration, Ease easeType) =>
        Tween.Property(
            _expGauge,
            static gauge => gauge.Progress,
            static (gauge, progress) => gauge.Progress = progress,
            value,
            Math.Max(0, duration),
            easeType,
            float.Lerp
        );

    public void SetAfterLevel(int level)
    {
        _afterLevel.Text = $"{level}";
        _afterLevel.Color = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR;
        _afterLevelAnimation.ShowAnimation(null);
    }

    public void SetRemainExp(IUserWeaponData afterWeapon)
    {
        // Nothing is left to earn at the highest level, so the label stays hidden as Setup left
        // it.
        if (afterWeapon.Level >= afterWeapon.MaxLevel)
            return;
        // What is missing to the next level: with MaxExp 1000 and Exp 350, the text gets 650.
        _remainExp.Text = I18nHelper.Get("NEED_EXP", afterWeapon.MaxExp - afterWeapon.Exp);
        _remainExp.Color = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR;
        _remainExpAnimation.ShowAnimation(null);
    }

    /// <summary>Shows the end, also when the way there is skipped.</summary>
    public void AfterGaugeAnimation(IUserWeaponData before, IUserWeaponData after)
    {
        // Without a gain the second level label stays hidden.
        if (before.Level != after.Level)
            SetAfterLevel(after.Level);
        SetRemainExp(after);
        if (after.Level == after.MaxLevel)
            _expGauge.Progress = 1;
        _callback?.Invoke(after);
    }
}
