namespace Velto;

/// <summary>The side of a character as seen from this screen; a helper is any other player.</summary>
public enum SkillUserType
{
    NONE,
    MY_USER,
    HELPER,
    ENEMY,
}
