namespace Velto;

/// <summary>Which element beats which.</summary>
public static class VeltoAttributeExtensions
{
    /// <summary>Light and dark beat each other only when a player attacks.</summary>
    public static Attribute GetStrongAttribute(this Attribute attr, bool isExecuterPlayer) =>
        attr switch
        {
            Attribute.EARTH => Attribute.WATER,
            Attribute.WATER => Attribute.FIRE,
            Attribute.FIRE => Attribute.WIND,
            Attribute.WIND => Attribute.EARTH,
            Attribute.DARK when isExecuterPlayer => Attribute.LIGHT,
            Attribute.LIGHT when isExecuterPlayer => Attribute.DARK,
            _ => Attribute.UNSET,
        };

    /// <summary>Light and dark yield to each other only when an enemy attacks.</summary>
    public static Attribute GetWeakAttribute(this Attribute attr, bool isExecuterEnemy) =>
        attr switch
        {
            Attribute.EARTH => Attribute.WIND,
            Attribute.WATER => Attribute.EARTH,
            Attribute.FIRE => Attribute.WATER,
            Attribute.WIND => Attribute.FIRE,
            Attribute.DARK when isExecuterEnemy => Attribute.LIGHT,
            Attribute.LIGHT when isExecuterEnemy => Attribute.DARK,
            _ => Attribute.UNSET,
        };

    public static Attribute GetOppositeAttribute(this Attribute attr) =>
        attr switch
        {
            Attribute.DARK => Attribute.LIGHT,
            Attribute.LIGHT => Attribute.DARK,
            Attribute.EARTH => Attribute.FIRE,
            Attribute.FIRE => Attribute.EARTH,
            Attribute.WATER => Attribute.WIND,
            Attribute.WIND => Attribute.WATER,
            _ => Attribute.ALL,
        };

    public static bool IsStrongAttribute(this Attribute attr, Attribute target, bool isExecuterPlayer) =>
        target == attr.GetStrongAttribute(isExecuterPlayer);

    public static bool IsWeakAttribute(this Attribute attr, Attribute target, bool isExecuterEnemy) =>
        target == attr.GetWeakAttribute(isExecuterEnemy);

    public static bool IsOppositeAttribute(this Attribute attr, Attribute target) => target == attr.GetOppositeAttribute();
}
