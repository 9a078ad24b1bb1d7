/*
 * Lists a weapon's chain and charge skills, dims those that cannot rise with the chosen materials,
 * and sums up the chance in one coloured line. Setup does it in one pass: it collects the skills,
 * fills the rows, fits the height to them and then picks the text.
 */
namespace Velto;

/// <summary>A weapon's active skills, of which those are bright that may rise, and a line that tells how likely that is.</summary>
public class SkillUpActiveDesc : Component
{
    const int SKILLS_IN_A_ROW = 2;
    const float DIMMED = 0.4f,
        CAPTION_HEIGHT = 44,
        ROW_HEIGHT = 96;

    [Scene(WeaponUtil.MOST_ACTIVE_SKILLS)]
    ActiveSkillDesc[] _descList;

    [Scene]
    Label _probability;

    public void Setup(IUserWeaponData weapon, IAddParamWeaponData? virtualParam, List<IUserItemData>? materials)
    {
        // Chain skills come before charge skills, and a missing list counts as empty.
        List<IUserWeaponSkillData> skills = [.. weapon.ChainSkillList ?? [], .. weapon.ChargeSkillList ?? []];
        // The materials may also know what it has learnt to the last.
        var rising = skills.FindAll(skill => skill.Level < skill.MaxLevel && virtualParam?.ChangeSkillList?.Contains(skill) == true);
        // Rows without a skill are hidden; skills beyond the number of rows get none.
        for (var i = 0; i < _descList.Length; i++)
        {
            var row = _descList[i];
            row.SetActive(i < skills.Count);
            if (i >= skills.Count)
                continue;
            var skill = skills[i];
            row.Setup(skill.SkillType, skill.Category, skill.Attribute, skill.NameWithLevel);
            if (!rising.Contains(skill))
                ChangeSkillDescAlpha(row);
        }
        // Rounds up to whole rows: three skills give (3 + 1) / 2 = 2 rows and a height of 44 + 2 *
        // 96 = 236. Without skills only the 44 of the caption remain.
        var rows = (Math.Min(skills.Count, _descList.Length) + SKILLS_IN_A_ROW - 1) / SKILLS_IN_A_ROW;
        Object.Size = Object.Size with { Y = CAPTION_HEIGHT + rows * ROW_HEIGHT };
        ChangeProbabilityText(skills, rising, materials);
    }

    public static void ChangeSkillDescAlpha(ActiveSkillDesc desc) => desc.Object.Alpha = DIMMED;

    void ChangeProbabilityText(List<IUserWeaponSkillData> skills, List<IUserWeaponSkillData> rising, List<IUserItemData>? materials)
    {
        // The order of the cases matters. TrueForAll is true for an empty list, so having no
        // skills must be tested before having only finished ones. A SKILLUP item decides before
        // the rising list is looked at, so it promises a rise even when that list is empty.
        var (key, canRise) =
            skills.Count == 0 ? ("WEAPON_ENHANCE_NO_SKILL_UP", false)
            : skills.TrueForAll(static skill => skill.Level >= skill.MaxLevel) ? ("WEAPON_ENHANCE_SKILL_LEVEL_MAX", false)
            : materials?.Exists(static item => item.Type == ItemType.SKILLUP) == true ? ("WEAPON_ENHANCE_FIXED_SKILL_UP", true)
            : rising.Count == 0 ? ("WEAPON_ENHANCE_NO_SKILL_UP", false)
            : ("WEAPON_ENHANCE_ENABLE_SKILL_UP", true);
        _probability.Text = I18nHelper.Get(key);
        _probability.Color = canRise ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : VeltoConfig.MINUS_BLUE_TEXT_COLOR;
    }
}
