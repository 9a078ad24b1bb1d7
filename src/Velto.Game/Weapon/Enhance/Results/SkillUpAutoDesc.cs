/*
 * Shows a weapon's passive skill with its level, description and chance to rise. Setup hides the
 * component when there is no passive skill, and otherwise leaves the chance line and the colours
 * to SetSkillUpState.
 */
namespace Velto;

/// <summary>A weapon's passive skill, and how likely what is used up raises it.</summary>
public class SkillUpAutoDesc : Component
{
    const float DIMMED = 0.4f;

    [Scene]
    Label _skillName,
        _desc,
        _probability;

    public void Setup(IUserWeaponSkillData? data, int skillUpProbability)
    {
        this.SetActive(data is { SkillType: SkillType.PASSIVE });
        if (data is not { SkillType: SkillType.PASSIVE })
            return;
        _skillName.Text = $"{data.Name} Lv.{data.Level}";
        _desc.Text = data.Description;
        SetSkillUpState(data, skillUpProbability);
    }

    public void SetSkillUpState(IUserWeaponSkillData data, int skillUpProbability)
    {
        var isHighest = data.Level >= data.MaxLevel;
        // The highest level wins over any probability, and anything below 1 counts as no chance.
        // Level 3 of 10 with 25 gives the orange line with 25; level 10 of 10 with 25 gives the
        // blue one and dims the name and description.
        var canRise = !isHighest && skillUpProbability >= 1;
        _probability.Text = I18nHelper.Get(
            isHighest ? "WEAPON_ENHANCE_SKILL_LEVEL_MAX"
                : canRise ? "WEAPON_ENHANCE_SKILL_UP_PROBABILITY"
                : "WEAPON_ENHANCE_NO_SKILL_UP",
            skillUpProbability
        );
        _probability.Color = canRise ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : VeltoConfig.MINUS_BLUE_TEXT_COLOR;
        if (!canRise)
            _skillName.Color = _desc.Color = Color.White with { A = DIMMED };
    }
}
