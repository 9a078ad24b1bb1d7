namespace Velto;

/// <summary>Which presents are shown or opened at once.</summary>
public class PresentFilter
{
    public PresentCategory Category { get; set; }
    public List<WeaponPosition> Positions { get; set; } = [];
    public List<Rarity> Raritys { get; set; } = [];
    public List<Attribute> Attributes { get; set; } = [];

    public PresentFilter Copy() =>
        new()
        {
            Category = Category,
            Positions = [.. Positions],
            Raritys = [.. Raritys],
            Attributes = [.. Attributes],
        };
}
