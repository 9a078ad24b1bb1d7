namespace Velto;

/// <summary>A character's power, parameters and skills on two pages.</summary>
public class CharacterParameterBox : ParameterBox
{
    [Scene]
    GeneralSkillDesc _specialSkillDesc,
        _autoSkillDesc;

    [Scene]
    protected CharacterParameterContainer _parameterContainer;

    protected override void OnWake()
    {
        _parameterContainer.FitTiles();
        PutOnPage(1, _parameterContainer);
        PutOnPage(2, _autoSkillDesc, _specialSkillDesc);
    }

    public void Setup(IUserCharacterData? data)
    {
        SetPagingEnable(data?.Param is not null);
        SetupParam(data);
        SetupSkills(data);
    }

    public void SetupParam(IUserCharacterData? data)
    {
        ShowHead(data?.Param is not null, data?.TotalPower ?? 0, data?.Rarity ?? default, data?.Attribute ?? default);
        _parameterContainer.UpdateData(data);
    }

    public void SetupSkills(IUserCharacterData? data)
    {
        _specialSkillDesc.Setup(SkillType.SPECIAL, true);
        _autoSkillDesc.Setup(SkillType.PASSIVE, true);
        if (data is null)
        {
            _autoSkillDesc.Refresh("-", "-", false, false);
            _specialSkillDesc.Refresh("-", "-", "");
            return;
        }
        _autoSkillDesc.RefreshCharacterPassiveSkillWithAttentionArea(data);
        _specialSkillDesc.Refresh(data.SpecialAttack?.Name, data.SpecialAttack?.Description, "");
    }

    public void RefleshForComparison(IUserCharacterData newData, IUserCharacterData baseData)
    {
        _totalPower.SetAddParamString(newData.TotalPower, baseData.TotalPower);
        _parameterContainer.RefleshForComparison(newData, baseData);
        ShowKind(newData.Rarity, newData.Attribute);
        SetupSkills(newData);
    }
}
