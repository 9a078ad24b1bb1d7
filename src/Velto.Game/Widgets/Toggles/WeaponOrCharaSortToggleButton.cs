namespace Velto;

/// <summary>What weapons or characters are sorted by.</summary>
public class WeaponOrCharaSortToggleButton : SortToggleButton
{
    public Sortkey SortKey { get; set; }
}
