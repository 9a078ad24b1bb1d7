namespace Velto;

/// <inheritdoc cref="IWeaponData"/>
public class WeaponData : IWeaponData
{
    public string BaseName { get; set; } = "";
    public string? EvolutionName { get; set; }
    public WeaponCategory Category { get; set; }
    public string Description { get; set; } = "";
    public string WeaponId { get; set; } = "";
    public WeaponPosition Position { get; set; }
    public Rarity Rarity { get; set; }
    public Attribute Attribute { get; set; }
    public string[]? ActiveSkillAcquirements { get; set; }
    public string PassiveSkillAcquirement { get; set; } = "";
    public int BookNumber { get; set; }
    public string? EvolutionUserConsumptionSetId { get; set; }
    public ISkillTree[]? SkillTree { get; set; }
    public string AssetId { get; set; } = "";
    public string SkillTreeModelId { get; set; } = "";
    public string DefaultActiveSkill { get; set; } = "";
    public string? LiberateName { get; set; }
    public string? LiberateUserConsumptionSetId { get; set; }

    public WeaponData() { }

    public WeaponData(IWeaponData? source)
    {
        if (source is null)
            return;
        BaseName = source.BaseName;
        EvolutionName = source.EvolutionName;
        Category = source.Category;
        Description = source.Description;
        WeaponId = source.WeaponId;
        Position = source.Position;
        Rarity = source.Rarity;
        Attribute = source.Attribute;
        ActiveSkillAcquirements = source.ActiveSkillAcquirements is { Length: > 0 } ? [.. source.ActiveSkillAcquirements] : null;
        PassiveSkillAcquirement = source.PassiveSkillAcquirement;
        BookNumber = source.BookNumber;
        EvolutionUserConsumptionSetId = source.EvolutionUserConsumptionSetId;
        SkillTree = source.SkillTree is null ? null : [.. source.SkillTree.Select(each => new SkillTree(each))];
        AssetId = source.AssetId;
        SkillTreeModelId = source.SkillTreeModelId;
        DefaultActiveSkill = source.DefaultActiveSkill;
        LiberateName = source.LiberateName;
        LiberateUserConsumptionSetId = source.LiberateUserConsumptionSetId;
    }

    public override string ToString() =>
        $"[WeaponData: BaseName={BaseName}, EvolutionName={EvolutionName}, Category={Category}, "
        + $"Description={Description}, WeaponId={WeaponId}, Position={Position}, Rarity={Rarity}, "
        + $"Attribute={Attribute}, BookNumber={BookNumber}, "
        + $"EvolutionUserConsumptionSetId={EvolutionUserConsumptionSetId}, AssetId={AssetId}, "
        + $"SkillTreeModelId={SkillTreeModelId}, DefaultActiveSkill={DefaultActiveSkill}, "
        + $"LiberateName={LiberateName}, LiberateUserConsumptionSetId={LiberateUserConsumptionSetId}]";
}
