/*
 * Lists a weapon's skills as they were and reveals the new levels of those that rose after a short
 * delay. SetupActiveSkills and SetupAutoKill fill the two parts independently; Height is read
 * after both, as hidden rows change the layout.
 */
namespace Velto;

/// <summary>All skills of a weapon; those that rose get their new level a moment later.</summary>
public class WeaponEnhanceSkillUpResultPopup : Component
{
    const float DELAY = 0.3f;

    [Scene(WeaponUtil.MOST_ACTIVE_SKILLS)]
    DiffActiveSkill[] _activeSkillList;

    [Scene]
    DiffAutoSkill _autoSkill;

    [Scene]
    Column _rows;

    /// <summary>What its skills take, once they are set up.</summary>
    public float Height
    {
        get
        {
            // Arranged right here, so that the size read next reflects the rows that are active
            // now.
            _rows.Arrange();
            return Object.Size.Y;
        }
    }

    static List<IUserWeaponSkillData> GetActiveSkills(IUserWeaponData? weapon) =>
        [.. weapon?.ChainSkillList ?? [], .. weapon?.ChargeSkillList ?? []];

    public void SetupActiveSkills(CultivationAnimationData data)
    {
        var before = GetActiveSkills(data.beforeWeaponData);
        var after = GetActiveSkills(data.afterWeaponData);
        // The old skills decide the rows, so a skill found only on the weapon afterwards gets
        // none, and rows left over are hidden.
        for (var i = 0; i < _activeSkillList.Length; i++)
        {
            var row = _activeSkillList[i];
            row.SetActive(i < before.Count);
            if (i >= before.Count)
                continue;
            var skill = before[i];
            row.SetupSkillIcon(skill.SkillType, skill.Category, skill.Attribute);
            row.SetupBeforeSkillName(skill.NameWithLevel);
            // Old and new skills are paired by SkillId and not by position, because their levels
            // differ and the order may too. If the new weapon lacks the skill, ShowLater leaves
            // the row as it is.
            if (data.upActiveSkills.Exists(risen => risen.SkillId == skill.SkillId))
                Run(ShowLater(row, after.Find(each => each.SkillId == skill.SkillId)));
        }
    }

    static async Routine ShowLater(DiffActiveSkill row, IUserWeaponSkillData? risen)
    {
        await Wait.Seconds(DELAY);
        if (risen is not null)
            row.ShowAfterSkillName(risen.NameWithLevel);
    }

    public void SetupAutoKill(CultivationAnimationData data)
    {
        var before = data.beforeWeaponData.PassiveSkill;
        _autoSkill.SetActive(before is not null);
        if (before is null)
            return;
        // Animated only if the risen skill is the one the weapon has now; otherwise the old values
        // are shown at rest.
        if (data.afterWeaponData?.PassiveSkill is { } after && data.upAutoSkill?.SkillId == after.SkillId)
        {
            _autoSkill.SetupWithSkillupAnimation(before.Name, before.Level, after.Level, after.MaxLevel, after.Description);
            // Has to follow the setup above, which hides the values that this fades in.
            Run(ShowAutoSkillLater());
        }
        else
            _autoSkill.Setup(before.Name, before.Level, before.MaxLevel, before.Description);
    }

    async Routine ShowAutoSkillLater()
    {
        await Wait.Seconds(DELAY);
        _autoSkill.ShowSkillupAnimation();
    }
}
