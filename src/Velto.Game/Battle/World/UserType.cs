namespace Velto;

/// <summary>Who a user is to the player.</summary>
public enum UserType
{
    NONE,
    MY_PLAYER,
    PLAYER,
    ENEMY,
    BOSS,
}
