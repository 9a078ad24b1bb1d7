namespace Velto;

/// <summary>All about one weapon: name, power, level, parameters and skills.</summary>
public class WeaponDetailContainer : Component, IActiveSkillDescDelegate
{
    [Scene(Optional = true)]
    Label? _name;

    [Scene(Optional = true)]
    WeaponAttributes? _attributes;

    [Scene]
    TotalPowerLabel _totalPower;

    [Scene]
    LevelContainer _levelContainer;

    [Scene]
    WeaponParameterContainer _params;

    [Scene(Optional = true)]
    ActiveSkillList? _activeSkillList;

    [Scene]
    GeneralSkillDesc _autoSkillDesc;

    [Scene]
    SceneObject _activeSkillDescriptionPopupContainer;
    ActiveSkillDescriptionPopup? _activeSkillDescriptionPopup;

    protected override void OnWake() => _autoSkillDesc.Setup(SkillType.PASSIVE, false);

    public void UpdateData(IUserWeaponData? data)
    {
        if (data is null)
        {
            Empty();
            return;
        }
        _name.Live?.Text = data.Name;
        _attributes.Live?.UpdateData(data);
        _totalPower.UpdateValue(data.TotalPower);
        _levelContainer.UpdateData(data);
        _levelContainer.SetLevel(data.Level, data.MaxLevel);
        _params.UpdateData(data);
        _activeSkillList.Live?.UpdateData([.. data.ChainSkillList ?? [], .. data.ChargeSkillList ?? []], this);
        if (_activeSkillDescriptionPopup.Live is null)
            _activeSkillDescriptionPopup = CommonUIFactory.Instance.CreateActiveSkillDescriptionPopup(
                _activeSkillDescriptionPopupContainer,
                null
            );
        _autoSkillDesc.Refresh(data.PassiveSkill?.NameWithLevel, data.PassiveSkill?.Description, "");
    }

    public virtual void OnTapEnter(IUserWeaponSkillData skillData)
    {
        _activeSkillDescriptionPopup.Live?.UpdateData(skillData, 0);
        _activeSkillDescriptionPopup.Live?.Show();
    }

    public virtual void OnTapExit() => _activeSkillDescriptionPopup.Live?.Hide();

    public virtual void Empty()
    {
        _name.Live?.Text = I18nHelper.Get("EMPTY_LABEL");
        _attributes.Live?.UpdateData(null);
        _totalPower.UpdateValue(0);
        _levelContainer.Empty();
        _params.UpdateData(null);
        _activeSkillList.Live?.UpdateData([], this);
        _autoSkillDesc.Refresh(null, null, "");
    }
}
