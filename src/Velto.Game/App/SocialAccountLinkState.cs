using QVX;
using QVX.DTO;

namespace Velto;

/// <summary>Whether the games service knows the player, and as whom.</summary>
public enum SocialAccountLinkState
{
    NONE,
    SAME,
    USER_DIFFER,
    NOT_CONNECT,
}
