namespace Velto;

/// <summary>Element of a character, weapon or skill.</summary>
public enum Attribute
{
    ALL,
    UNSET,
    SELF,
    DARK,
    EARTH,
    FIRE,
    LIGHT,
    WATER,
    WIND,
    NONE,
}
