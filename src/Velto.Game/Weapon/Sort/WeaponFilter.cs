namespace Velto;

/// <summary>What a weapon list shows and in which order; kept for each screen.</summary>
public class WeaponFilter
{
    public List<Attribute> Attributes { get; set; } = [];
    public Sortkey SortKey { get; set; }
    public SortType SortType { get; set; }
}
