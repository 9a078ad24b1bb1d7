namespace Velto;

/// <summary>Gender of a character.</summary>
public enum Gender
{
    MALE,
    FEMALE,
    NONE,
}
