namespace Velto;

/// <summary>Tabs of the friends, from left to right.</summary>
public enum FriendTabType
{
    LIST,

    /// <summary>Those whom the player has asked.</summary>
    PENDING,

    /// <summary>Those who have asked the player.</summary>
    UNAPPROVED,
    SEARCH,
}
