namespace Velto;

/// <summary>How many stand by the happy box together.</summary>
public enum HappyBoxCharacterGroupType
{
    SOLO,
    COMBI,
    TRIO,
    SPECIAL1,
    SPECIAL2,
}
