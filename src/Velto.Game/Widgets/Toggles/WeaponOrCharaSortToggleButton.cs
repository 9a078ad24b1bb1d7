namespace Velto;

/// <summary>What weapons or characters are sorted by.</summary>
public class WeaponOrCharaSortToggleButton : SortToggleButton
{
    public Sortkey SortKey { get; private set; }

    public WeaponOrCharaSortToggleButton Setup(Sortkey value)
    {
        SortKey = value;
        return this;
    }
}
