using static Velto.GameState;

namespace Velto;

/// <summary>All characters that exist. The main character bears the player's own name.</summary>
public class CharacterDataManager : AbsCachedDictionaryDataManager<string, ICharacterData>
{
    public CharacterDtoConverter Converter { get; } = new();

    public static string ConvertCharacterName(CharacterData data) =>
        data.CharacterId == VeltoCommonSetting.character.MAIN_CHARACTER_ID
        && Works.UserProfileDataManager.GetMyName() is { Length: > 0 } name
            ? name
            : data.Name;

    /// <summary>A character at its very best, as gacha and event pages praise it.</summary>
    public IFeaturedCharacterData? GetFeaturedCharacterData(string characterId)
    {
        if (GetData(characterId) is not { } character)
            return null;
        var level = ExpTableUtils.GetCharacterMaxLevel(character.Rarity, character.MaxLimitBreak);
        var param = Works.UserCharacterDataManager.GetCharacterParameter(characterId, level);
        return new FeaturedCharacterData(character)
        {
            LimitBreak = character.MaxLimitBreak,
            MaxLevel = level,
            Level = level,
            Param = param,
            TotalPower = Utility.GetTotalPower(param),
            PassiveSkill = character.PassiveSkillAcquirements?.LastOrDefault()?.Skill,
            SpecialAttack = character.SpecialAttackAcquirements?.LastOrDefault()?.Skill,
        };
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnCharacterMasterChanged += ClearCachedData;
        master.OnLevelMasterChanged += ClearCachedData;
        user.OnProfileSetNameResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, ICharacterData> LoadData()
    {
        var characters = new Dictionary<string, ICharacterData>();
        foreach (var row in Master.character?.data ?? [])
        {
            if (Converter.ConvertCharacterMasterResponse(row) is not { CharacterId.Length: > 0 } character)
                continue;
            character.Name = ConvertCharacterName(character);
            characters[character.CharacterId] = character;
        }
        return characters;
    }
}
