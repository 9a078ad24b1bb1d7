namespace Velto;

/// <summary>The home screen: who is on the team, what is new, and the ways to everything else.</summary>
public class HomeView : HomeViewBase
{
    [Scene]
    HomeBG _bg;

    [Scene]
    HomeCharacter _character;

    [Scene]
    HomeFooter _footer;

    [Scene]
    BannerView _banner;

    [Scene]
    HomeUI _menu;

    [Scene]
    HitArea _shield;
    bool _hasNext;

    /// <summary>Set while the first steps lead the player over this screen.</summary>
    public Action? OnStartTutorial { get; set; }
    public HomeUI Menu => _menu;
    HomeChallengeMission ChallengeMission => _menu.ChallengeMission;

    protected override void NotificationDataChanged(INotificationData? data) => _menu.UpdateNoti(data);

    protected override void UserHappyBoxDataChanged(IUserHappyBoxData? data) => _menu.UpdateHappyBox(data);

    protected override void TargetCharaChanged(IUserDeckCharacterData? data)
    {
        if (data is not null)
            _character.Prepare(data, () => _character.Hide(() => _character.UpdateData(data, () => _character.Show())));
    }

    protected override void TrophyChallengeDataChanged(TrophyChallengeData? data)
    {
        if (data is null)
            return;
        if (data.challengeTabData is null)
        {
            ChallengeMission.DestroyView();
            return;
        }
        var missions = ChallengeMission.UpdateData(data);
        missions.OnRecieveBtnClick = ExecuteOnClickChallengeMissionRecieve;
        missions.OnChallengeBtnClick = ExecuteOnClickChallengeMissionChallenge;
    }

    protected override void IsChallengeReceivedChanged(bool isReceived)
    {
        if (isReceived)
            ChallengeMission.Stamp();
    }

    protected override async Routine OnLoadContentView()
    {
        ContentBlockView.Instance?.ExecuteBlock();
        var home = Home!;
        var isFirst = home.IsTodayFirstAccess;
        var characters = home.CharacterDataList ?? [];
        _hasNext = characters.Length > 1;
        _banner.Object.Active = false;
        _footer.Setup(isFirst, null);
        _character.Setup(isFirst, _hasNext);
        _character.OnNextCharacter = ExecuteChangeCharacter;

        var charaLoaded = false;
        var bgLoaded = false;
        if (characters.GetSafeValue(home.CharaIndex) is { } character)
            _character.UpdateData(character, () => charaLoaded = true);
        else
            charaLoaded = true;
        _bg.Setup(isFirst, ABInfoResolver.GetHomeBackground(home.BgTextureName ?? ""), () => bgLoaded = true);
        await EffectLoader.TryLoad([EffectDefine.EF_DROP_00, EffectDefine.EF_KIRA_00]);
        await Wait.Until(() => charaLoaded && bgLoaded);

        _menu.Setup(home.HomeDisplayData ?? new(), home.DeckData, !home.InvisibleChallengeMission);
        _menu.OnInfoClick = ExecuteShowNotice;
        _menu.OnPresentClick = ExecuteShowPresent;
        _menu.OnFriendClick = ExecuteShowFriend;
        _menu.OnMissionClick = ExecuteShowMission;
        _menu.OnQuestClick = ExecuteShowQuest;
        _menu.OnBuyHappyBox = ExecuteShowHappyBoxNotice;
        _menu.OnReceiveHappyBox = ExecuteRecieveHappyBox;
        _menu.OnShowHappyBox = ExecuteShowHappyBox;
        _menu.OnShowGuild = ExecuteShowGuild;
        _menu.OnShowWarpMaterial = ExecuteShowWarpMaterial;
        _menu.UpdateHappyBox(home.UserHappyBoxData);
        _menu.UpdateEventSchedule(home.EventScheduleData);
        if (!isFirst)
            _bg.Show();
        ChallengeMission.OnToggled = _character.MakeRoom;
        ChallengeMission.OnChallengeBtnClick = () => ShowChallengeMissionWindow(!ChallengeMission.IsOpen);
    }

    protected override void OnStartContentView() => Run(Show());

    async Routine Show()
    {
        if (Home!.IsTodayFirstAccess)
        {
            // The sheet that catches all taps lies over the greetings as well, and over what a link of the news has opened.
            _shield.Object.Active = true;
            ContentBlockView.Instance?.ExecuteUnBlock();
            await Answer.To(ExecuteShowTodayFirstAccess);
            await ShowIntro();
            _shield.Object.Active = false;
            return;
        }
        await ShowSimple();
        ContentBlockView.Instance?.ExecuteUnBlock();
    }

    /// <summary>Once a day everything comes in by itself, the character first.</summary>
    async Routine ShowIntro()
    {
        await Wait.Seconds(0.35f);
        _character.Show();
        await _character.WaitForShowFirst();
        ExecuteCompleteTodayFirstAccessAnimation();
        _footer.Show(null);
        await Wait.Seconds(0.25f);
        _bg.Show();
        await Wait.Seconds(0.25f);
        _menu.Show();
        await Wait.Seconds(0.2f);
        ShowBanner();
    }

    async Routine ShowSimple()
    {
        _footer.Show(null);
        _character.Show();
        await Wait.Seconds(0.5f);
        _menu.Show();
        ShowBanner();
        if (TutorialView.Instance?.IsForceTutorial() == true)
            OnStartTutorial?.Invoke();
    }

    void ShowBanner()
    {
        _banner.Object.Active = true;
        _banner.Setup();
        _banner.ShowBanner();
    }

    void ShowChallengeMissionWindow(bool isActive)
    {
        if (isActive)
            ChallengeMission.Show();
        else
            ChallengeMission.Hide();
        ExecuteSaveChallengeMissionWindowInactiveState(!isActive);
    }
}
