namespace Velto;

/// <summary>A small skill of either kind, which is explained while a finger or the mouse rests on it.</summary>
public class DeckActiveSkillIconCell : Component, IHover, IPress
{
    public enum DeckActiveSkillCellType
    {
        ParamBox,
        WeaponSkillSlot,
    }

    [Scene]
    DeckChainSkillCell _chainIcon;

    [Scene]
    DeckChargeSkillCell _chargeIcon;

    IUserDeckActiveSkillSetData? _skillData;
    IActiveSkillIconCellDelegate? _activeSkillIconCellDelegate;
    DeckActiveSkillCellType _cellType;

    bool CanExplain => _skillData?.Skill is { Category: not SkillCategory.NONE };

    public void Setup(IActiveSkillIconCellDelegate? activeSkillIconCellDelegate, DeckActiveSkillCellType cellType)
    {
        _activeSkillIconCellDelegate = activeSkillIconCellDelegate;
        _cellType = cellType;
        var isLarge = cellType == DeckActiveSkillCellType.ParamBox;
        _chainIcon.Setup(isLarge ? ChainSkillIcon.Size.SIZE_108 : ChainSkillIcon.Size.SIZE_72);
        _chargeIcon.Setup(isLarge ? ChargeSkillIcon.Size.SIZE_102 : ChargeSkillIcon.Size.SIZE_72);
        Show(SkillType.NONE, null);
    }

    public void UpdateData(IUserDeckActiveSkillSetData data)
    {
        _skillData = data;
        if (data.Skill is { SkillType: SkillType.CHAIN or SkillType.CHARGE } skill)
            Show(skill.SkillType, skill);
    }

    public void SetEmpty(SkillType skillType)
    {
        _skillData = null;
        if (_cellType == DeckActiveSkillCellType.WeaponSkillSlot)
            Show(SkillType.NONE, null);
        else if (skillType is SkillType.CHAIN or SkillType.CHARGE)
            Show(skillType, null);
    }

    void Show(SkillType kind, IUserWeaponSkillData? skill)
    {
        _chainIcon.SetActive(kind == SkillType.CHAIN);
        _chargeIcon.SetActive(kind == SkillType.CHARGE);
        if (kind == SkillType.CHARGE)
            _chargeIcon.UpdateData(skill);
        else if (kind == SkillType.CHAIN)
        {
            _chainIcon.UpdateData(skill);
            _chainIcon.SetDefaultIcon(skill?.SkillId);
        }
    }

    public void SetFrame(bool isVisible)
    {
        var kind = _skillData?.Skill?.SkillType;
        if (kind is null or SkillType.CHAIN)
            _chainIcon.SetFrame(isVisible);
        if (kind is null or SkillType.CHARGE)
            _chargeIcon.SetFrame(isVisible);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (CanExplain)
            _activeSkillIconCellDelegate?.ShowSkillPanel(_skillData!);
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (CanExplain)
            _activeSkillIconCellDelegate?.HideSkillPanel();
    }

    public void OnPointerDown(PointerEvent e) => OnPointerEnter(e);

    public void OnPointerUp(PointerEvent e) => OnPointerExit(e);
}
