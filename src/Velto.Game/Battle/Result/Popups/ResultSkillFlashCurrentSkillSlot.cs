namespace Velto;

/// <summary>The other skills of a weapon; each explains itself while the pointer rests on it.</summary>
public class ResultSkillFlashCurrentSkillSlot : Component
{
    const int NONE = -1;

    [Scene(7)]
    ResultSkillFlashCurrentSkillCell[] _skillCells;

    [Scene]
    ActiveSkillDescriptionPopup _skillDescription;
    int _showingDescriptionSkillIndex = NONE;

    public void Setup(IUserWeaponData weaponData, ISkillData flashSkill, IUserDeckCharacterData? chara)
    {
        List<IUserWeaponSkillData> skills = [.. weaponData.ChainSkillList ?? [], .. weaponData.ChargeSkillList ?? []];
        skills.RemoveAll(skill => skill.SkillId == flashSkill.SkillId);
        foreach (var (cell, skill) in _skillCells.Zip(skills))
            cell.Setup(skill, chara);
        _skillDescription.Setup(ChargeSkillIcon.Size.SIZE_102, ChainSkillIcon.Size.SIZE_108);
    }

    public void ShowDescription(IUserWeaponSkillData skillData, int skillIndex)
    {
        _showingDescriptionSkillIndex = skillIndex;
        _skillDescription.UpdateData(skillData, 0);
        _skillDescription.Show();
    }

    /// <summary>The pointer may enter the next cell before it has left this one.</summary>
    public void HideDescription(int skillIndex)
    {
        if (skillIndex != _showingDescriptionSkillIndex)
            return;
        _skillDescription.Hide();
        _showingDescriptionSkillIndex = NONE;
    }
}
