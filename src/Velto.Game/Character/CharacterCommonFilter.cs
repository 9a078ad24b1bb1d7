namespace Velto;

/// <summary>What a character list shows and in which order; kept for each screen.</summary>
public class CharacterCommonFilter
{
    public List<Attribute> Attributes { get; set; } = [];
    public List<SkillCategory> Skills { get; set; } = [];
    public Sortkey SortKey { get; set; }
    public SortType SortType { get; set; }

    /// <summary>The player's last choice for a list, or the strongest of all first.</summary>
    public static CharacterCommonFilter Load(VeltoMachineStorageKey key) =>
        VeltoUserDataStorageUtility.GetStorage<CharacterCommonFilter>(key)
        ?? new()
        {
            Attributes = [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
            Skills =
            [
                SkillCategory.BUFF,
                SkillCategory.DEBUFF,
                SkillCategory.DEFENSE,
                SkillCategory.JAMMING,
                SkillCategory.MAGIC_ATTACK,
                SkillCategory.PHYSICAL_ATTACK,
            ],
            SortKey = Sortkey.LEVEL,
            SortType = SortType.DESC,
        };
}
