/*
 * Shows a skill through the view that fits its type, and reports the pointer to the slot above,
 * which owns the single description popup. Until Setup has stored a skill, hovering does nothing.
 */
namespace Velto;

/// <summary>One chain or charge skill of the weapon.</summary>
public class ResultSkillFlashCurrentSkillCell : Component, IHover
{
    [Scene]
    ResultCurrentChainSkill _chainSkill;

    [Scene]
    ResultCurrentChargeSkill _chargeSkill;
    IUserWeaponSkillData? _skillData;

    /// <summary>
    /// The cell's place among its siblings tells the slot who is speaking, so a late exit can't
    /// hide the next cell's description.
    /// </summary>
    int _index => Object.Index;
    ResultSkillFlashCurrentSkillSlot? _parent => Object.GetAbove<ResultSkillFlashCurrentSkillSlot>();

    public void Setup(IUserWeaponSkillData skillData, IUserDeckCharacterData? skillFlashChara)
    {
        if (skillData.SkillType == SkillType.CHAIN)
            Show(_chainSkill, skillFlashChara?.ChainSetSkill);
        else if (skillData.SkillType == SkillType.CHARGE)
            Show(_chargeSkill, skillFlashChara?.ChargeSetSkill);

        void Show(ResultCurrentSkillBase view, IUserWeaponSkillData?[]? equipped)
        {
            view.Object.Active = true;
            // Framed when the character has a skill with the same id set; no character, no list or
            // empty places count as not equipped.
            view.Setup(skillData, equipped?.Any(skill => skill?.SkillId == skillData.SkillId) == true);
            _skillData = skillData;
        }
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (_skillData is not null)
            _parent?.ShowDescription(_skillData, _index);
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (_skillData is not null)
            _parent?.HideDescription(_index);
    }
}
