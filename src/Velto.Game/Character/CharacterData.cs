namespace Velto;

/// <inheritdoc cref="ICharacterData"/>
public class CharacterData : IUserNarrowingData, ICharacterData
{
    public string CharacterId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public Gender Gender { get; set; }
    public Race Race { get; set; }
    public Rarity Rarity { get; set; }
    public Attribute Attribute { get; set; }
    public int BookNumber { get; set; }
    public string AssetId { get; set; } = "";
    public string EffectWeaponAssetId { get; set; } = "";
    public string VoiceId { get; set; } = "";
    public string SkeletonType { get; set; } = "";
    public int CharacterGroupId { get; set; }
    public string CV { get; set; } = "";
    public string QuestGroupId { get; set; } = "";
    public SkillCategory SpecialtySkill { get; set; }
    public WeaponCategory AttackSpecialtyWeapon { get; set; } = WeaponCategory.NONE;
    public WeaponCategory DefenseSpecialtyWeapon { get; set; } = WeaponCategory.NONE;
    public string[]? LimitBreakConsumptionSetId { get; set; }
    public List<ICharacterSkillAcquirementData>? PassiveSkillAcquirements { get; set; }
    public List<ICharacterSkillAcquirementData>? SpecialAttackAcquirements { get; set; }

    public CharacterData() { }

    public CharacterData(ICharacterData? source)
    {
        if (source is null)
            return;
        CharacterId = source.CharacterId;
        Name = source.Name;
        Description = source.Description;
        Gender = source.Gender;
        Race = source.Race;
        Rarity = source.Rarity;
        Attribute = source.Attribute;
        BookNumber = source.BookNumber;
        AssetId = source.AssetId;
        VoiceId = source.VoiceId;
        SkeletonType = source.SkeletonType;
        CharacterGroupId = source.CharacterGroupId;
        CV = source.CV;
        QuestGroupId = source.QuestGroupId;
        SpecialtySkill = source.SpecialtySkill;
        AttackSpecialtyWeapon = source.AttackSpecialtyWeapon;
        DefenseSpecialtyWeapon = source.DefenseSpecialtyWeapon;
        LimitBreakConsumptionSetId = source.LimitBreakConsumptionSetId;
        PassiveSkillAcquirements = source.PassiveSkillAcquirements;
        SpecialAttackAcquirements = source.SpecialAttackAcquirements;
    }

    /// <summary>Steps of limit break that the character has.</summary>
    public int MaxLimitBreak => LimitBreakConsumptionSetId?.Length ?? 0;

    public override string ToString() =>
        $"[CharacterData: CharacterId={CharacterId}, Name={Name}, Description={Description}, Gender={Gender}, "
        + $"Race={Race}, Rarity={Rarity}, Attribute={Attribute}, BookNumber={BookNumber}, AssetId={AssetId}, "
        + $"SkeletonType={SkeletonType}, CharacterGroupId={CharacterGroupId}, SpecialtySkill={SpecialtySkill}, "
        + $"AttackSpecialtyWeapon={AttackSpecialtyWeapon}, DefenseSpecialtyWeapon={DefenseSpecialtyWeapon}]";
}
