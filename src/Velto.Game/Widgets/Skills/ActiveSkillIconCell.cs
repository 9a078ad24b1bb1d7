namespace Velto;

/// <summary>One place of a strip of skills; a finger on it asks for its details.</summary>
[Spare]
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
        _data = skill;
        isEmpty = false;
        var isChain = skill.SkillType == SkillType.CHAIN;
        _chainIcon.Object.Active = isChain;
        _chargeIcon.Object.Active = !isChain;
        _emptyIcon.Object.Active = false;
        if (isChain)
            _chainIcon.UpdateWeaponSkillData(skill);
        else
            _chargeIcon.UpdateWeaponSkillData(skill);
    }

    public void EmptyIcon()
    {
        isEmpty = true;
        _chainIcon.Object.Active = false;
        _chargeIcon.Object.Active = false;
        _emptyIcon.Object.Active = true;
        _over.Object.Active = false; // the finger on it won't be told when it leaves
    }

    void Touch(bool isOver)
    {
        if (isEmpty)
            return;
        _over.Object.Active = isOver;
        (isOver ? OnPointerEnterHandler : OnPointerExitHandler)?.Invoke(_data!);
    }

    public void OnPointerDown(PointerEvent e) => Touch(true);

    public void OnPointerUp(PointerEvent e) => Touch(false);

    public void OnPointerEnter(PointerEvent e) => Touch(true);

    public void OnPointerExit(PointerEvent e) => Touch(false);
}
