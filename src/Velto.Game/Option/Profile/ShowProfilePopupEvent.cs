namespace Velto;

/// <summary>Shows a player's profile: the given one, or the one that the server has for that player.</summary>
public class ShowProfilePopupEvent
{
    public IProfileData? profileData;
    public string? userId;
}
