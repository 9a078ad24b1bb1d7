namespace Velto;

/// <summary>What a list of material weapons shows and in which order.</summary>
public class WeaponMaterialFilter
{
    public List<Attribute> Attributes { get; set; } = [];
    public List<WeaponMaterialSkillRefineType> SameSkills { get; set; } = [];
    public Sortkey SortKey { get; set; }
    public SortType SortType { get; set; }
}
