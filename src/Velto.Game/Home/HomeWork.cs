using static Velto.GameState;

namespace Velto;

/// <summary>What the home screen shows: the team, the guild's state, badges, login rewards, and what the player last saw there.</summary>
public class HomeWork : BaseWork
{
    const int TARDY_PERCENT = 10;

    bool _isTutorial;
    long _arrived;

    public IUserDeckData? UserDeckData { get; private set; }

    /// <summary>The characters of the current deck, without empty places.</summary>
    public IUserDeckCharacterData[] CharacterDataList { get; private set; } = [];
    public IEventScheduleData? EventScheduleData { get; private set; }
    public INotificationData? NotificationData { get; private set; }

    /// <summary>Null when there are none to show, or when they were shown.</summary>
    public List<LogincampaignDisplayData>? LogincampaignDataList { get; set; }
    public bool IsTodayFirstAccess { get; private set; }
    public HomeDisplayData HomeDisplayData { get; private set; } = new();
    public HomeData HomeData { get; private set; } = new();
    public IUserHappyBoxData? UserHappyBoxData => Works.UserHappyBoxDataManager.GetUserHappyBoxData();

    public void Init(bool isTutorial)
    {
        _isTutorial = isTutorial;
        UserDeckData = Works.UserDeckDataManager.GetCurrentDeckData();
        CharacterDataList =
        [
            .. (UserDeckData?.CharacterList ?? []).Where(static character => !string.IsNullOrEmpty(character.CharacterId)),
        ];
        EventScheduleData = Works.EventScheduleDataManager.GetFeatureEventScheduleData();
        HomeDisplayData = new()
        {
            UserGuildData = Works.UserGuildDataManager.GetUserGuild(),
            CurrentXBoostTerm = Works.UserGuildDataManager.GetCurrentXBoostTerm(),
            IsActiveWarpMaterial = Works.UserGuildWarpMaterialDataManager.IsActiveWarpMaterial,
        };
        LoadUserHistoryData();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    /// <summary>The next <see cref="Init"/> shows what it brings.</summary>
    public void ExecuteGetUserGuild(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.GuildUserApiConnection.ExecuteGetWarpMaterials(_ => onSuccess?.Invoke(), onFail, onMissionComplete);

    public void ExecuteNotificationGet(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.NotificationUserApiConnection.ExecuteNotificationGet(
            badges => Finish(() => Take(badges), onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    // The page of missions leaves out some that the services know: its own lists say what there is to fetch.
    void Take(INotificationData badges) => NotificationData = new NotificationData(badges) { Mission = Works.TrophyWork.CountOpenable() };

    public void ExecuteLogincampaignGet(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.LogincampaignApiConnection.ExecuteLogincampaignGet(
            campaigns => Finish(() => ExecuteLogincampaignGetAfterTask(campaigns), onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteLogincampaignGetAfterTask(List<IUserLogincampaignData>? campaigns)
    {
        LogincampaignDataList = null;
        if (campaigns is not { Count: > 0 })
            return;
        var now = DateUtils.ToDateTime(Now, isLocalize: false);
        LogincampaignDataList = [];
        foreach (var campaign in campaigns)
        {
            if (campaign.CharacterData is null)
            {
                Log.Error("[Logincampaign]キャラデータが設定されていません");
                continue;
            }
            LogincampaignDataList.Add(
                new()
                {
                    logincampaignData = campaign,
                    nextReward = LogincampaignUtils.GetNextReward(campaign, now),
                    finalReward = LogincampaignUtils.GetFinalReward(campaign, now),
                    isLastDay = LogincampaignUtils.GetFinalRewardRemaingDays(campaign) == 0,
                    characterDisplayType =
                        campaign.CurrentDay != 1 && campaign.CharacterData.Race == Race.IRVANTHE && GameRandom.Range(0, 100) < TARDY_PERCENT
                            ? LogincampaignCharacterDisplayType.IRVANTHE_TARDY
                            : LogincampaignCharacterDisplayType.NORMAL,
                }
            );
        }
    }

    public void LoadUserHistoryData()
    {
        var last = VeltoUserDataStorageUtility.GetStorage<HomeData>(VeltoUserDataStorageKey.HOME) ?? new();
        if (last.LastCharacterIndex >= CharacterDataList.Length)
            last.LastCharacterIndex = 0;
        if (string.IsNullOrEmpty(last.LastAdvBgName))
            last.LastAdvBgName = VeltoConfig.HOME_BACKGROUND_ASSET;
        // The first visit after the tutorial must count as the first of its day.
        if (_isTutorial)
            last.LastAccessDate = 0;
        _arrived = Now;
        IsTodayFirstAccess = !_isTutorial && !DateUtils.IsServerDateEquals(last.LastAccessDate, _arrived);
        HomeData = last;
    }

    /// <summary>The player has seen what the day of his arrival brings: until then every visit is its first. Another day may have begun meanwhile.</summary>
    public void SaveGreeted()
    {
        HomeData.LastAccessDate = _arrived;
        SaveUserHistoryData();
    }

    public void SaveUserHistoryData() => VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.HOME, HomeData);
}
