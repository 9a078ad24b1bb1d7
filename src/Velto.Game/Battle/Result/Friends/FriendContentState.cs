namespace Velto;

/// <summary>Whether the rows of the friend page still slide in.</summary>
public enum FriendContentState
{
    SHOW,
    END,
}
