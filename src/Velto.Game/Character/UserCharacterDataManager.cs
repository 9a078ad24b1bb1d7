/*
 * Keeps the player's characters by CharacterId and makes others for display. LoadData sends the
 * rows of the server's list through Converter, which comes back to GetCharacterParameter for the
 * battle values. The remaining makers go through Make, which joins a master character with a level
 * and a limit break; they build a new object at each call and leave the cache alone.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>The player's characters as they have grown, and those of others as they are shown.</summary>
public class UserCharacterDataManager : AbsCachedDictionaryDataManager<string, UserCharacterData>
{
    public UserCharacterDtoConverter Converter { get; } = new();

    public WorkUtility Utility => Works.WorkUtility;

    /// <summary>What a character can do at a level, without any weapon.</summary>
    public IParameterData GetCharacterParameter(string characterId, int level)
    {
        // An unknown character, or one without rates, gives zeros and not null.
        if (Rows.CharacterMasterMap.GetValueOrDefault(characterId) is not { parameter_rate: { } rate } row)
            return new ParameterData();
        // Asks for floats because a coefficient follows: cutting here already would lose a
        // fraction that the coefficient then enlarges. Evolution 0 leaves out the evolve bonus.
        var param = Works.ParameterDataManager.GetConvertFloatParameter(
            row.base_parameter_id,
            level,
            rate.hp,
            rate.physical_attack,
            rate.physical_defense,
            rate.magic_attack,
            rate.magic_defense,
            row.speed,
            row.critical,
            evolution: 0
        );
        // Speed and Critical get no coefficient. Speed comes through the float unchanged, so its
        // cast loses nothing at ordinary sizes.
        var settings = VeltoCommonSetting.parameter;
        return new ParameterData
        {
            Hp = Scale(param.Hp, settings.CHARACTER_COEFFICIENT_HP),
            PhysicalAttack = Scale(param.PhysicalAttack, settings.CHARACTER_COEFFICIENT_PHYSICAL_ATTACK),
            PhysicalDefense = Scale(param.PhysicalDefense, settings.CHARACTER_COEFFICIENT_PHYSICAL_DEFENSE),
            MagicAttack = Scale(param.MagicAttack, settings.CHARACTER_COEFFICIENT_MAGIC_ATTACK),
            MagicDefense = Scale(param.MagicDefense, settings.CHARACTER_COEFFICIENT_MAGIC_DEFENSE),
            Speed = (int)param.Speed,
            Critical = param.Critical,
        };
    }

    /// <summary>
    /// Experience and both skills keep their defaults, since Make doesn't set them.
    /// </summary>
    public IUserCharacterData? GetOtherUserCharacterData(string? characterId, int limitBreak, int level) =>
        Make(characterId, limitBreak, level);

    /// <summary>As the player gets it.</summary>
    public UserCharacterData? GetInitialUserCharacterData(ICharacterData charaData)
    {
        if (Make(charaData.CharacterId, 0, 1) is not { } character)
            return null;
        character.MaxExp = ExpTableUtils.GetExpRangeValue(1, 1, TableType.CHARACTER);
        // The first acquirement is what the character starts with; without any it stays null. The
        // passive skill is left null.
        character.SpecialAttack = character.SpecialAttackAcquirements?.FirstOrDefault()?.Skill;
        return character;
    }

    public UserCharacterData? GetLvMaxUserCharacterData(ICharacterData charaData) =>
        GetLvMaxUserCharacterData(charaData, charaData.MaxLimitBreak);

    public UserCharacterData? GetLvMaxUserCharacterData(ICharacterData charaData, int limitBreak)
    {
        // The limit break decides how far the level goes, so a lower one gives the character as it
        // is at the end of that stage.
        var level = ExpTableUtils.GetCharacterMaxLevel(charaData.Rarity, limitBreak);
        if (Make(charaData.CharacterId, limitBreak, level) is not { } character)
            return null;
        character.MaxExp = ExpTableUtils.GetExpRangeValue(level, 1, TableType.CHARACTER);
        // Takes the last entries for the fully grown skills, and so relies on both lists running
        // from the first to the last acquired.
        character.PassiveSkill = character.PassiveSkillAcquirements?.LastOrDefault()?.Skill;
        character.SpecialAttack = character.SpecialAttackAcquirements?.LastOrDefault()?.Skill;
        return character;
    }

    /// <summary>
    /// Cached characters hold finished results, such as Param, MaxLevel and the skills. They don't
    /// follow their sources, so a change in one of these has to throw them away.
    /// </summary>
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetCharacterResponseDtoChanged += ClearCachedData;
        master.OnCharacterMasterChanged += ClearCachedData;
        master.OnSkillPassiveMasterChanged += ClearCachedData;
        master.OnSkillSpecialMasterChanged += ClearCachedData;
        master.OnBaseParameterMasterChanged += ClearCachedData;
        master.OnLevelMasterChanged += ClearCachedData;
        user.OnProfileSetNameResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, UserCharacterData> LoadData()
    {
        var characters = new Dictionary<string, UserCharacterData>();
        // No response counts as an empty list. Rows whose character isn't known are left out, and
        // of two rows for the same character the later one stays.
        foreach (var row in User.userGetCharacter?.list ?? [])
            if (Converter.ConvertUserGetCharacterListResponse(row) is { } character)
                characters[character.CharacterId] = character;
        return characters;
    }

    /// <summary>
    /// Rounds up, unlike the casts in ParameterDataManager: 100.2 at a rate of 1.5 is 150.3 and
    /// becomes 151, while 0 stays 0.
    /// </summary>
    int Scale(float value, int coefficient) => (int)MathF.Ceiling(value * Utility.ConvertFloatRateCommonSettings(coefficient));

    /// <summary>
    /// Null when the master data doesn't know the character, which the callers pass on.
    /// </summary>
    UserCharacterData? Make(string? characterId, int limitBreak, int level)
    {
        if (Works.CharacterDataManager.GetData(characterId) is not { } character)
            return null;
        // Worked out once and used for both Param and TotalPower, so that the two agree.
        var param = GetCharacterParameter(character.CharacterId, level);
        return new(character)
        {
            LimitBreak = limitBreak,
            MaxLevel = ExpTableUtils.GetCharacterMaxLevel(character.Rarity, limitBreak),
            Level = level,
            Param = param,
            TotalPower = Utility.GetTotalPower(param),
        };
    }
}
