namespace Velto;

/// <summary>A flashed skill as its popup needs it, whether it comes with a result or was left undecided before a restart.</summary>
public sealed record SkillFlashOffer(IUserWeaponData? Weapon, ISkillData? Skill, IUserDeckCharacterData? Character, bool IsOverwrite)
{
    public static SkillFlashOffer Of(BattleResult result) =>
        new(
            result.SkillFlashWeapon,
            result.FlashSkill,
            InDeck(result.MyBeforeProfile, result.SkillFlashCharacter),
            result.IsOverwriteSkillFlash
        );

    public static SkillFlashOffer Of(StartBattleResult start) =>
        new(
            start.SkillFlashWeapon,
            start.FlashSkill,
            InDeck(start.MyBeforeProfile, start.SkillFlashCharacter),
            start.IsOverwriteSkillFlash
        );

    static IUserDeckCharacterData? InDeck(IProfileData? profile, IUserCharacterData? character) =>
        profile?.Deck?.CharacterList?.FirstOrDefault(member => member?.CharacterId == character?.CharacterId);
}
