namespace Velto;

/// <summary>The home screen with its character, menu and badges.</summary>
[Family(Loader = "Home", Order = 1)]
public partial class HomeViewModel : ContentViewModel
{
    [Bound]
    public partial INotificationData? NotificationData { get; set; }
    public partial IUserDeckData? DeckData { get; set; }
    public partial IUserDeckCharacterData[]? CharacterDataList { get; set; }

    [Bound]
    public partial IUserDeckCharacterData? TargetChara { get; set; }
    public partial string? BgTextureName { get; set; }
    public partial int CharaIndex { get; set; }
    public partial bool IsTodayFirstAccess { get; set; }
    public partial bool VisibleHappyBox { get; set; }
    public partial bool InvisibleChallengeMission { get; set; }

    [Bound]
    public partial IUserHappyBoxData? UserHappyBoxData { get; set; }

    /// <summary>The reward of the challenge that is shown has come.</summary>
    [Bound]
    public partial bool IsChallengeReceived { get; set; }

    [Bound]
    public partial TrophyChallengeData? TrophyChallengeData { get; set; }
    public partial IEventScheduleData? EventScheduleData { get; set; }
    public partial HomeDisplayData? HomeDisplayData { get; set; }

    [Command]
    public partial void ExecuteShowNotice();

    [Command]
    public partial void ExecuteRecieveHappyBox();

    [Command]
    public partial void ExecuteShowHappyBox();

    [Command]
    public partial void ExecuteShowHappyBoxNotice();

    [Command]
    public partial void ExecuteShowPresent();

    [Command]
    public partial void ExecuteShowFriend();

    [Command]
    public partial void ExecuteShowQuest();

    [Command]
    public partial void ExecuteShowMission();

    [Command]
    public partial void ExecuteShowGuild();

    [Command]
    public partial void ExecuteShowWarpMaterial();

    [Command]
    public partial void ExecuteChangeCharacter();

    [Command]
    public partial void ExecuteConnectNotificationGetApi();

    [Command]
    public partial void ExecuteShowTodayFirstAccess(Action arg);

    [Command]
    public partial void ExecuteCompleteTodayFirstAccessAnimation();

    [Command]
    public partial void ExecuteReloadHome();

    [Command]
    public partial void ExecuteOnClickChallengeMissionChallenge(OutGameContentsType arg);

    [Command]
    public partial void ExecuteOnClickChallengeMissionRecieve(IUserTrophyData arg);

    [Command]
    public partial void ExecuteSaveChallengeMissionWindowInactiveState(bool arg);
}
