namespace Velto;

/// <summary>A weapon's power, parameters and skills on two pages.</summary>
public class WeaponParameterBox : ParameterBox, IActiveSkillDescDelegate
{
    static readonly Vector2 CAPTION_WITHOUT_KIND = new(30, -40),
        POWER_WITHOUT_KIND = new(166, -34);

    [Scene]
    WeaponParameterContainer _parameterContainer;

    [Scene]
    ActiveSkillList _activeSkillList;

    [Scene]
    GeneralSkillDesc _autoSkillDesc;

    [Scene]
    SceneObject _activeSkillDescriptionPopupContainer;
    ActiveSkillDescriptionPopup? _activeSkillDescriptionPopup;

    protected override void OnWake()
    {
        PutOnPage(1, _parameterContainer);
        PutOnPage(2, _activeSkillList, _autoSkillDesc);
        _parameterContainer.FitTiles();
    }

    /// <summary>The total power takes the icons' place.</summary>
    public override void HideKind()
    {
        base.HideKind();
        _totalPowerCaption.Object.Offset = CAPTION_WITHOUT_KIND;
        _totalPower.Object.Offset = POWER_WITHOUT_KIND;
    }

    public void Setup(IUserWeaponData? data)
    {
        SetPagingEnable(data?.Param is not null);
        SetupParam(data);
        SetupActiveSkills(data);
        SetupAutoSkill(data);
        if (_activeSkillDescriptionPopup.Live is null)
            _activeSkillDescriptionPopup = CommonUIFactory.Instance.CreateActiveSkillDescriptionPopup(
                _activeSkillDescriptionPopupContainer,
                null
            );
    }

    public void SetupParam(IUserWeaponData? data)
    {
        ShowHead(data?.Param is not null, data?.TotalPower ?? 0, data?.Rarity ?? default, data?.Attribute ?? default);
        _parameterContainer.UpdateData(data);
    }

    public void SetupActiveSkills(IUserWeaponData? data) =>
        _activeSkillList.UpdateData([.. data?.ChargeSkillList ?? [], .. data?.ChainSkillList ?? []], this);

    public void SetupAutoSkill(IUserWeaponData? data)
    {
        _autoSkillDesc.Object.Active = data?.PassiveSkill is not null;
        if (data?.PassiveSkill is null)
            return;
        _autoSkillDesc.Setup(SkillType.PASSIVE, false);
        _autoSkillDesc.RefreshWeaponPassiveSkill(data);
    }

    public void RefleshForComparison(IAddParamWeaponData addData, IUserWeaponData baseData)
    {
        _totalPower.SetAddParamString(addData.TotalPower, baseData.TotalPower);
        _parameterContainer.RefleshForComparison(addData, baseData);
    }

    public void RefleshForComparison(IUserWeaponData newData, IUserWeaponData baseData)
    {
        _totalPower.SetAddParamString(newData.TotalPower, baseData.TotalPower);
        _parameterContainer.RefleshForComparison(newData, baseData);
        ShowKind(newData.Rarity, newData.Attribute);
        SetupActiveSkills(newData);
        SetupAutoSkill(newData);
    }

    public virtual void OnTapEnter(IUserWeaponSkillData skillData)
    {
        _activeSkillDescriptionPopup.Live?.UpdateData(skillData, 0);
        _activeSkillDescriptionPopup.Live?.Show();
    }

    public virtual void OnTapExit() => _activeSkillDescriptionPopup.Live?.Hide();
}
