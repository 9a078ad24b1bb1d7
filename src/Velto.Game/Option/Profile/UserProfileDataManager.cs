using static Velto.GameState;

namespace Velto;

/// <summary>Who the player is, and who others are.</summary>
public class UserProfileDataManager : AbsDataManager
{
    public UserProfileDtoConverter Converter { get; } = new();

    public string GetMyUserId() => User.userGetBase?.user_id ?? "";

    public string GetMyName() => User.userGetBase?.name ?? "";

    public IProfileData GetMyProfile() =>
        new ProfileData
        {
            UserId = User.userGetBase?.user_id ?? "",
            Name = User.userGetBase?.name ?? "",
            SearchUserId = User.userGetBase?.search_user_id ?? 0,
            Comment = User.userGetBase?.comment ?? "",
            Rank = Works.UserPointDataManager.GetCurrentRank(),
            Deck = Works.UserDeckDataManager.GetCurrentDeckData(),
            Stamina = Works.UserPointDataManager.GetData(PointType.STAMINA),
            Exp = Works.UserPointDataManager.GetData(PointType.EXP),
            Stone = Works.UserStoneDataManager.GetCurrentStone(StonePointType.ALL),
            Gold = Works.UserPointDataManager.GetCurrentGold(),
            FriendLimit = Works.UserPointDataManager.GetCurrentFriendLimit(),
        };
}
