using static Velto.GameState;

namespace Velto;

/// <summary>Whether the player has told his birthday, which the shop must know.</summary>
public class UserShopDataManager : AbsDataManager
{
    public bool IsBirthdayVerified() => !string.IsNullOrEmpty(GetVerifiedBirthday());

    public string? GetVerifiedBirthday() => User.userGetBase?.birthday;
}
