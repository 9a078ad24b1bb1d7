namespace Velto;

/// <summary>Fetches what the home screen shows, and leads from there to everything else.</summary>
public class HomeController : HomeControllerBase
{
    const float StampSeconds = 0.35f;

    static HomeWork HomeWork => WorkManager.HomeWork;
    public HomeViewModel? Home => HomeViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<FriendUpdateEvent>().Subscribe(_ => Home?.ExecuteConnectNotificationGetApi());
    }

    // ---- coming home

    protected override async Routine OnLoadContent()
    {
        var isTutorial = TutorialVM?.Progress < TutorialProgress.END;
        if (!await Call((done, fail) => HomeWork.ExecuteGetUserGuild(done, fail, OnMissionComplete)))
            return;
        HomeWork.Init(isTutorial);

        var trophies = WorkManager.TrophyWork;
        var banners = WorkManager.BannerWork;
        if (!await Call((done, fail) => trophies.Init(done, fail, OnMissionComplete)) || Home is not { } home)
            return;
        home.TrophyChallengeData = trophies.TrophyChallengeData;
        // A challenge that was met meanwhile opens the window, which stays open until the player closes it again.
        HomeWork.HomeData.IsChallengeMissionWindowClose &= !trophies.IsChallengeUpdated;
        home.InvisibleChallengeMission = HomeWork.HomeData.IsChallengeMissionWindowClose;
        banners.Init();

        home.IsTodayFirstAccess = HomeWork.IsTodayFirstAccess;
        if (home.IsTodayFirstAccess)
        {
            this.PublishHideHeaderEvent();
            this.PublishHideFooterEvent();
        }
        home.HomeDisplayData = HomeWork.HomeDisplayData;
        home.CharaIndex = HomeWork.HomeData.LastCharacterIndex;
        home.BgTextureName = HomeWork.HomeData.LastAdvBgName;
        home.DeckData = HomeWork.UserDeckData;
        home.CharacterDataList = HomeWork.CharacterDataList;
        home.UserHappyBoxData = HomeWork.UserHappyBoxData;
        home.EventScheduleData = HomeWork.EventScheduleData;
        CheckExchangeableMap();

        if (!await Call((done, fail) => banners.ExecuteList(done, OutGameContentsType.Home, fail, OnMissionComplete)))
            return;
        GetViewModel<BannerViewModel>()?.BannerDataList = banners.BannerDataList;
        if (home.IsTodayFirstAccess && !await Call((done, fail) => HomeWork.ExecuteLogincampaignGet(done, fail, OnMissionComplete)))
            return;
        HomeWork.SaveUserHistoryData();
        trophies.ReadChallengeUpdated();
        ExecuteNotificationGetApi();
    }

    // The badges come when they come: nothing waits for them.
    void ExecuteNotificationGetApi() =>
        HomeWork.ExecuteNotificationGet(() => Home?.NotificationData = HomeWork.NotificationData, OnApiError, OnMissionComplete);

    /// <summary>Marks the way to the exchange, until the player goes there, when he can afford something that he couldn't at his last visit.</summary>
    void CheckExchangeableMap()
    {
        var exchanges = WorkManager.ExchangeListWork;
        var now = exchanges.GetExchangeableMap();
        var known = VeltoUserDataStorageUtility.GetStorage<Dictionary<string, bool>>(VeltoUserDataStorageKey.EXCHANGE) ?? now;
        // What he can't afford any more will be news again.
        var stillKnown = now.ToDictionary(static offer => offer.Key, offer => offer.Value && known.GetValueOrDefault(offer.Key));
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.EXCHANGE, stillKnown);
        Publish(new ExchangeNotiEvent { IsExchangeable = exchanges.IsExchangeableNoti(known, now) });
    }

    // ---- the first visit of a day

    protected override void ShowTodayFirstAccess(HomeViewModel viewModel, Action arg) => StartRoutine(_ShowTodayFirstAccess(arg));

    async Routine _ShowTodayFirstAccess(Action callBack)
    {
        if (HomeWork.LogincampaignDataList is { Count: > 0 } campaigns)
        {
            foreach (var campaign in campaigns)
                await Answer.To(closed => ShowLogincampaignPopup(campaign, closed));
            HomeWork.LogincampaignDataList = null;
        }
        this.ShowNews(
            "",
            "",
            "",
            () =>
            {
                callBack?.Invoke();
                OnCloseNewsPopup();
            }
        );
        HomeWork.SaveGreeted();
    }

    void ShowLogincampaignPopup(LogincampaignDisplayData data, Action closeCallback)
    {
        var popup = Kernel.Create<LogincampaignPopupViewModel>()!;
        popup.PopupData = new PopupData();
        popup.LogincampaignDisplayData = data;
        popup.OnPopupClosed.Subscribe(_ => LogincampaignResultPopup(data.logincampaignData, closeCallback));
        Publish(new RequestPopupEvent { Popup = popup });
    }

    void LogincampaignResultPopup(IUserLogincampaignData data, Action? closeCallback) =>
        PopupRequests.PublishPopup<LogincampaignResultPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                popup.UserLogincampaignData = data;
                frame.ButtonType = PopupFooterButtonType.OK;
                frame.Title = I18nHelper.Get("RECEIVE_RESULT");
            },
            onClose: (_, _) => closeCallback?.Invoke()
        );

    protected override void CompleteTodayFirstAccessAnimation(HomeViewModel viewModel)
    {
        // Whoever has followed a link of the news opened the quest menu while the header was still away. It brings it back when it closes.
        var questMenu = GetViewModel<QuestShortcutViewModel>();
        questMenu?.IsHideCurrentHeader = false;
        if (questMenu is not { IsShow: true })
            this.PublishShowHeaderEvent();
        this.PublishShowFooterEvent();
    }

    // ---- the ways on

    void Go(OutGameContentsType content) => Publish(new ContentChangeEvent { content = content });

    protected override void ShowPresent(HomeViewModel viewModel) => Go(OutGameContentsType.Present);

    protected override void ShowFriend(HomeViewModel viewModel) => Go(OutGameContentsType.Friend);

    protected override void ShowMission(HomeViewModel viewModel) => Go(OutGameContentsType.Trophy);

    protected override void ShowGuild(HomeViewModel viewModel) => Go(OutGameContentsType.Guild);

    protected override void ReloadHome(HomeViewModel viewModel) => Go(OutGameContentsType.Home);

    protected override void ShowQuest(HomeViewModel viewModel)
    {
        if (TutorialView.Instance is { } guide && (guide.IsForceTutorial() || guide.IsTutorialShowing()))
            Go(OutGameContentsType.Map);
        else
            this.ShowQuestShortcut(null);
    }

    protected override void ShowNotice(HomeViewModel viewModel) => this.ShowNews("", "", "", OnCloseNewsPopup);

    protected override void ShowHappyBoxNotice(HomeViewModel viewModel) => this.ShowNews(VeltoConfig.HAPPY_BOX_NOTICE_ID, "", "");

    protected override void ConnectNotificationGetApi(HomeViewModel viewModel) => OnCloseNewsPopup();

    void OnCloseNewsPopup() => ExecuteNotificationGetApi();

    protected override void RecieveHappyBox(HomeViewModel viewModel) =>
        Publish(new ShowHappyBoxEvent { IsRecieveRewards = true, Complete = () => Home?.UserHappyBoxData = HomeWork.UserHappyBoxData });

    protected override void ShowHappyBox(HomeViewModel viewModel) => Publish(new ShowHappyBoxEvent());

    protected override void ShowWarpMaterial(HomeViewModel viewModel) => StartRoutine(ShowWarpMaterial());

    async Routine ShowWarpMaterial()
    {
        var (isAnswered, materials) = await Ask<List<GuildWarpMaterialCellData>>(
            (done, fail) => WorkManager.GuildWork.ExecuteGetUserGuildWarpMaterial(done, fail, OnMissionComplete)
        );
        if (isAnswered)
            ShowWarpMaterialActiveListPopup([
                .. (materials ?? []).Where(static material => material.IsActive).OrderBy(static material => material.EndUnixTime),
            ]);
    }

    void ShowWarpMaterialActiveListPopup(List<GuildWarpMaterialCellData> materials) =>
        PopupRequests.PublishPopup<GuildWarpMaterialActiveListPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildWarpMaterialActiveListPopupViewModel);
                popup.GuildWarpMaterialDataList = materials;
            }
        );

    // ---- who stands there

    protected override void ChangeCharacter(HomeViewModel viewModel)
    {
        if (viewModel.CharacterDataList is not { Length: > 0 } characters)
            return;
        var next = (HomeWork.HomeData.LastCharacterIndex + 1) % characters.Length;
        viewModel.CharaIndex = next;
        viewModel.TargetChara = characters[next];
        HomeWork.HomeData.LastCharacterIndex = next;
        HomeWork.SaveUserHistoryData();
    }

    // ---- the chain of challenges

    protected override void OnClickChallengeMissionChallenge(HomeViewModel viewModel, OutGameContentsType arg)
    {
        if (arg == OutGameContentsType.Map && WorkManager.UserQuestDataManager.GetNextMainQuest() is { } next)
            this.MoveToQuest(this.GetQuestPath(next.MapCityId));
        else
            Go(arg);
    }

    protected override void OnClickChallengeMissionRecieve(HomeViewModel viewModel, IUserTrophyData arg)
    {
        if (arg is { IsComplete: false })
            StartRoutine(RecieveChallengeReward(arg));
    }

    async Routine RecieveChallengeReward(IUserTrophyData challenge)
    {
        if (!await Call((done, fail) => WorkManager.TrophyWork.ExecuteOpenTrophy(challenge, done, fail, OnMissionComplete)))
            return;
        this.PublishDisableInteractableEvent(); // it can't be claimed again while the stamp lands
        Home?.IsChallengeReceived = true;
        await Wait.Seconds(StampSeconds);
        AfterChallengeRewardRecieveAPI();
    }

    void AfterChallengeRewardRecieveAPI()
    {
        this.PublishEnableInteractableEvent();
        ExecuteNotificationGetApi(); // it may have completed a mission
        PopupRequests.PublishPopup<GetTrophyItemPopupViewModel>(
            Kernel,
            static (popup, data) =>
            {
                popup.Id = "GetTrophyItemPopup";
                data.ButtonType = PopupFooterButtonType.OK;
                popup.Show(WorkManager.TrophyWork.OpenResult);
            },
            onClose: (_, _) =>
            {
                Home?.IsChallengeReceived = false;
                Home?.TrophyChallengeData = WorkManager.TrophyWork.TrophyChallengeData;
            }
        );
    }

    protected override void SaveChallengeMissionWindowInactiveState(HomeViewModel viewModel, bool arg)
    {
        HomeWork.HomeData.IsChallengeMissionWindowClose = arg;
        HomeWork.SaveUserHistoryData();
    }

    // ---- back to the title

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        ShowTitleBackConfirmPopup();
    }

    void ShowTitleBackConfirmPopup() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("CONFIRM");
                data.BodyText = I18nHelper.Get("TITLEBACK_CONFIRM_MESSAGE");
                data.DynamicBgType = DynamicBgType.NONE; // home stays in sight
                data.ButtonDatas = PopupFooterButtonElementTypeData.Choice("CANCEL", "TO_TITLE");
            },
            onClose: canceled =>
            {
                if (!canceled)
                    LoadTitleScene();
            }
        );
}
