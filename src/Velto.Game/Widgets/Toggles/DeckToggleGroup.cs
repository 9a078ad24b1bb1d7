namespace Velto;

/// <summary>Attribute and strength of a recommended deck.</summary>
public class DeckToggleGroup : ToggleGroupBase
{
    public static List<Attribute> GetAttributes() =>
        [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK, Attribute.ALL];

    public static List<DeckImportantPoint> GetDeckImportantPoints() =>
        [
            DeckImportantPoint.TOTAL_RATING,
            DeckImportantPoint.HP,
            DeckImportantPoint.ATTACK_RATING,
            DeckImportantPoint.MAGIC_ATTACK_RATING,
            DeckImportantPoint.DEFENSE_RATING,
            DeckImportantPoint.MAGIC_DEFENSE_RATING,
        ];

    public void InitDeckAttributeGroup(Attribute selected, Action<bool, Attribute>? onTappedToggle) =>
        InitDeckAttributeGroup(GetAttributes(), selected, onTappedToggle);

    public void InitDeckAttributeGroup(List<Attribute> attributes, Attribute selected, Action<bool, Attribute>? onTappedToggle)
    {
        foreach (var attribute in attributes)
            Add(Object.AddChild<DeckAttributeToggleButton>(), $"{attribute}", attribute, selected, onTappedToggle).Setup(attribute);
    }

    public void InitDeckImportantPointGroup(DeckImportantPoint selected, Action<bool, DeckImportantPoint>? onTappedToggle) =>
        InitDeckImportantPointGroup(GetDeckImportantPoints(), selected, onTappedToggle);

    public void InitDeckImportantPointGroup(
        List<DeckImportantPoint> importantPoints,
        DeckImportantPoint selected,
        Action<bool, DeckImportantPoint>? onTappedToggle
    )
    {
        foreach (var point in importantPoints)
            Add(Object.AddChild<DeckImportantPointToggleButton>(), $"{point}", point, selected, onTappedToggle).DeckImportantPoint = point;
    }
}
