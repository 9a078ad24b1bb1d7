#nullable disable

namespace Velto;

/// <summary>What a character list shows and in which order; kept for each screen.</summary>
public class CharacterCommonFilter
{
    public List<Attribute> Attributes { get; set; }
    public List<SkillCategory> Skills { get; set; }
    public Sortkey SortKey { get; set; }
    public SortType SortType { get; set; }
}
