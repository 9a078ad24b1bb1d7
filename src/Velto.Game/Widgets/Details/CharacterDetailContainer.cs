namespace Velto;

/// <summary>All about one character: name, power, level, parameters and skills.</summary>
public class CharacterDetailContainer : Component
{
    [Scene(Optional = true)]
    Label? _name;

    [Scene(Optional = true)]
    CharacterAttributes? _attributes;

    [Scene(Optional = true)]
    TotalPowerLabel? _totalPower;

    [Scene(Optional = true)]
    LevelContainer? _levelContainer;

    [Scene(Optional = true)]
    CharacterParameterContainer? _params;

    [Scene(Optional = true)]
    GeneralSkillDesc? _specialAttackDesc,
        _autoSkillDesc;

    protected override void OnWake()
    {
        _specialAttackDesc.Live?.Setup(SkillType.SPECIAL, true);
        _autoSkillDesc.Live?.Setup(SkillType.PASSIVE, true);
    }

    public void UpdateData(IUserCharacterData? data)
    {
        if (data is null)
        {
            Empty();
            return;
        }
        _name.Live?.Text = data.Name;
        _attributes.Live?.UpdateData(data);
        _totalPower.Live?.UpdateValue(data.TotalPower);
        _levelContainer.Live?.UpdateData(data);
        _levelContainer.Live?.SetLevel(data.Level, data.MaxLevel);
        _params.Live?.UpdateData(data);
        _specialAttackDesc.Live?.Refresh(data.SpecialAttack?.NameWithLevel, data.SpecialAttack?.Description, "");
        _autoSkillDesc.Live?.RefreshCharacterPassiveSkillWithAttentionArea(data);
    }

    public void Empty()
    {
        _name.Live?.Text = "-";
        _attributes.Live?.UpdateData(null);
        _totalPower.Live?.UpdateValue(0);
        _levelContainer.Live?.Empty();
        _params.Live?.UpdateData((IUserCharacterData?)null);
        _specialAttackDesc.Live?.Refresh(null, null, "");
        _autoSkillDesc.Live?.Refresh(null, null, "");
    }
}
