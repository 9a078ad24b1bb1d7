/*
 * Shows an active skill's icon and old name, and fades in the new name if it rose. The icon and
 * old name are set first; ShowAfterSkillName is called only for a skill that rose, so otherwise
 * the second label stays invisible.
 */
namespace Velto;

/// <summary>An active skill before and after it rose.</summary>
public class DiffActiveSkill : Component
{
    [Scene]
    SceneObject _iconContainer;

    [Scene]
    Label _before,
        _after;

    [Scene]
    AfterValueFadeInAnimation _afterValueAnimation;

    protected override void OnWake() => _after.Object.Alpha = 0;

    public void SetupSkillIcon(SkillType type, SkillCategory category, Attribute attr)
    {
        // Types other than CHARGE and CHAIN get no icon.
        if (type == SkillType.CHARGE)
            CommonUIFactory.Instance.CreateChargeSkillIcon(category, attr, ChargeSkillIcon.Size.SIZE_144, _iconContainer);
        else if (type == SkillType.CHAIN)
            CommonUIFactory.Instance.CreateChainSkillIcon(category, attr, ChainSkillIcon.Size.SIZE_150, _iconContainer);
    }

    public void SetupBeforeSkillName(string name) => _before.Text = name;

    public void ShowAfterSkillName(string name)
    {
        _after.Text = name;
        _after.Color = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR;
        _afterValueAnimation.ShowAnimation(null);
    }
}
