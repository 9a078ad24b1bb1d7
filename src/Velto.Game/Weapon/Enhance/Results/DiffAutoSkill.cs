/*
 * Shows a passive skill's name, level and description, either at rest or prepared for a rise. A
 * rise takes two calls: SetupWithSkillupAnimation fills in and hides the new values, then
 * ShowSkillupAnimation fades them in.
 */
namespace Velto;

/// <summary>A passive skill before and after it rose.</summary>
public class DiffAutoSkill : Component
{
    [Scene]
    Label _skillName,
        _beforeLv,
        _afterLv,
        _maxLv1,
        _maxLv2,
        _skillDescription;

    [Scene]
    AfterValueFadeInAnimation _afterLevelAnimation,
        _skillDescAnimation;

    public void Setup(string name, int currentLv, int maxLv, string desc)
    {
        Show(name, currentLv, maxLv, desc, hasRisen: false);
        _afterLv.Object.Alpha = 0;
    }

    /// <summary>The new values stay hidden until <see cref="ShowSkillupAnimation"/>.</summary>
    public void SetupWithSkillupAnimation(string name, int beforeLv, int afterLv, int maxLv, string desc)
    {
        // The old level goes in with the new description, which is hidden below until the
        // animation. For a rise from 3 to 4 of 10, "3" and "/ 10" show at once and an orange "4"
        // follows.
        Show(name, beforeLv, maxLv, desc, hasRisen: true);
        _afterLv.Text = $"{afterLv}";
        _afterLv.Color = _skillDescription.Color = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR;
        _afterLv.Object.Alpha = _skillDescription.Object.Alpha = 0;
    }

    void Show(string name, int level, int maxLevel, string desc, bool hasRisen)
    {
        _skillName.Text = name;
        _beforeLv.Text = $"{level}";
        _skillDescription.Text = desc;
        _maxLv1.Text = _maxLv2.Text = $"/ {maxLevel}";
        // Two labels carry the same text, and exactly one is active, depending on whether the
        // level rose.
        _maxLv1.SetActive(!hasRisen);
        _maxLv2.SetActive(hasRisen);
    }

    public void ShowSkillupAnimation()
    {
        _afterLevelAnimation.ShowAnimation(null);
        _skillDescAnimation.ShowAnimation(null);
    }
}
