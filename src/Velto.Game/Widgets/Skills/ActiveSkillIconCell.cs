namespace Velto;

/// <summary>One place of a strip of skills; a finger on it asks for its details.</summary>
public class ActiveSkillIconCell : Component, IPress, IHover
{
    [Scene]
    ChainSkillCell _chainIcon;

    [Scene]
    ChargeSkillCell _chargeIcon;

    [Scene]
    Image _emptyIcon,
        _over;
    public Action<IUserWeaponSkillData>? OnPointerEnterHandler,
        OnPointerExitHandler;
    IUserWeaponSkillData? _data;
    bool isEmpty = true;

    public void Setup(IUserWeaponSkillData skill)
    {
        (_data, isEmpty) = (skill, false);
        var isChain = skill.SkillType == SkillType.CHAIN;
        (_chainIcon.Object.Active, _chargeIcon.Object.Active, _emptyIcon.Object.Active) = (isChain, !isChain, false);
        if (isChain)
            _chainIcon.UpdateWeaponSkillData(skill);
        else
            _chargeIcon.UpdateWeaponSkillData(skill);
    }

    public void EmptyIcon()
    {
        isEmpty = true;
        (_chainIcon.Object.Active, _chargeIcon.Object.Active, _emptyIcon.Object.Active) = (false, false, true);
    }

    void Touch(bool isOver)
    {
        if (isEmpty)
            return;
        _over.Object.Active = isOver;
        (isOver ? OnPointerEnterHandler : OnPointerExitHandler).SafeInvoke(_data!);
    }

    public void OnPointerDown(PointerEvent e) => Touch(true);

    public void OnPointerUp(PointerEvent e) => Touch(false);

    public void OnPointerEnter(PointerEvent e) => Touch(true);

    public void OnPointerExit(PointerEvent e) => Touch(false);
}
