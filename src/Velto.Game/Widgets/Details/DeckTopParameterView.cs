namespace Velto;

/// <summary>The character chosen in the deck, with what its equipment gives.</summary>
public class DeckTopParameterView : Component
{
    [Scene(Optional = true)]
    TotalPowerLabel? _totalPowerText;

    [Scene(Optional = true)]
    Label? _nameText,
        _levelText;

    [Scene(Optional = true)]
    LevelContainer? _levelContainer;

    [Scene(Optional = true)]
    CharacterParameterContainer? _parameterContainer;

    [Scene(Optional = true)]
    GeneralSkillDesc? _specialSkillDesc,
        _autoSkillDesc;

    [Scene(Optional = true)]
    SpecialityIconLabel? _specialityIcon;

    protected override void OnWake()
    {
        _specialSkillDesc.Live?.Setup(SkillType.SPECIAL, true);
        _autoSkillDesc.Live?.Setup(SkillType.PASSIVE, true);
    }

    /// <summary>Puts the numbers on one page of its owner and the skills on another.</summary>
    public void SpreadOver(SceneObject numbersPage, SceneObject skillsPage)
    {
        Put(_parameterContainer, numbersPage, Anchor.Centre);
        Put(_specialSkillDesc, skillsPage, Anchor.TopCentre);
        Put(_autoSkillDesc, skillsPage, Anchor.BottomCentre);

        static void Put(Component? part, SceneObject page, Anchor anchor)
        {
            if (part.Live?.Object is not { } moved)
                return;
            moved.Parent = page;
            moved.Anchor = anchor;
            moved.Pivot = anchor.Min;
            moved.Offset = default;
        }
    }

    public void UpdateData(IUserDeckCharacterData? data)
    {
        if (data is null)
            return;
        UpdateTotalPower(data.DeckCharacterTotalPower);
        UpdateName(string.IsNullOrEmpty(data.CharacterId) ? I18nHelper.Get("PARTY_EMPTY_SLOT") : data.Name);
        UpdateLevel(data.Level, data.MaxLevel);
        UpdateLevelContainer(data);
        UpdateParameter(data);
        UpdateSkillAcquirement(_autoSkillDesc, data);
        UpdateSkillDescription(_specialSkillDesc, data.SpecialAttack);
        UpdateSpecialityIcon(data.SpecialtySkill);
    }

    public void UpdateTotalPower(int totalPower) => _totalPowerText.Live?.UpdateValue(totalPower);

    public void UpdateName(string name) => _nameText.Live?.Text = name;

    public void UpdateLevel(int level, int maxLevel) => _levelText.Live?.Text = $"{level}/{maxLevel}";

    public void UpdateLevelContainer(IUserCharacterData userCharacterData) => _levelContainer.Live?.UpdateData(userCharacterData);

    public void UpdateParameter(IUserDeckCharacterData userCharacterData) => _parameterContainer.Live?.UpdateData(userCharacterData);

    public void UpdateSpecialityIcon(SkillCategory category) => _specialityIcon.Live?.UpdateIcon(category);

    public static void UpdateSkillAcquirement(GeneralSkillDesc? desc, IUserCharacterData data) =>
        desc.Live?.RefreshCharacterPassiveSkillWithAttentionArea(data);

    public static void UpdateSkillDescription(GeneralSkillDesc? desc, IUserCharacterSkillData? data) =>
        desc.Live?.Refresh(data?.NameWithLevel, data?.Description, "");
}
