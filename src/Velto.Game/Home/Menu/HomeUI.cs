namespace Velto;

/// <summary>The home screen's buttons with their badges, in the order in which they come in.</summary>
public class HomeUI : Component
{
    const float STEP_SECONDS = 0.25f;

    [Scene]
    TotalPowerLabel _totalPower;

    [Scene]
    VeltoButtonBase _infoBtn,
        _presentBtn,
        _friendBtn,
        _missionBtn,
        _warpMaterialBtn;

    [Scene]
    HomeQuestButton _questBtn;

    [Scene]
    HomeGuildButton _guildBtn;

    [Scene]
    HomeUIMotion _questMissionContainer,
        _leftMenu;

    [Scene]
    HomeHappyBox _happyBox;

    [Scene]
    HomeChallengeMission _challengeMission;
    NotiCircle? _infoNoti,
        _presentNoti,
        _friendNoti,
        _missionNoti;
    HomeUIMotion[] _motions = [];
    INotificationData? _notiData;
    IUserDeckData? _userDeckData;
    bool _isShowChallengeMission;

    public Action? OnInfoClick,
        OnPresentClick,
        OnFriendClick,
        OnMissionClick,
        OnQuestClick,
        OnBuyHappyBox,
        OnReceiveHappyBox,
        OnShowHappyBox,
        OnShowGuild,
        OnShowWarpMaterial;

    public VeltoButtonBase MissionBtn => _missionBtn;
    public HomeChallengeMission ChallengeMission => _challengeMission;

    public void Setup(HomeDisplayData data, IUserDeckData? deckData, bool isShowChallengeMission)
    {
        _userDeckData = deckData;
        _isShowChallengeMission = isShowChallengeMission;
        Object.Alpha = 0;
        _infoNoti = Badge(_infoBtn, 51, () => OnInfoClick);
        _presentNoti = Badge(_presentBtn, 51, () => OnPresentClick);
        _friendNoti = Badge(_friendBtn, 51, () => OnFriendClick);
        _missionNoti = Badge(_missionBtn, 85, () => OnMissionClick);
        _questBtn.Setup(data);
        _questBtn.OnClickHandler = () => OnQuestClick?.Invoke();
        _happyBox.OnRecieve = () => OnReceiveHappyBox?.Invoke();
        _happyBox.OnBuy = () => OnBuyHappyBox?.Invoke();
        _happyBox.OnShowHappyBox = () => OnShowHappyBox?.Invoke();
        _happyBox.Setup();
        _guildBtn.OnClickHandler = () => OnShowGuild?.Invoke();
        _warpMaterialBtn.Object.Active = data.IsActiveWarpMaterial;
        _warpMaterialBtn.OnClickHandler = () => OnShowWarpMaterial?.Invoke();
        _motions =
        [
            .. new Component[] { _totalPower, _infoBtn, _presentBtn, _friendBtn, _missionBtn, _guildBtn, _warpMaterialBtn }.Select(
                static part => part.Object.GetOrAdd<HomeUIMotion>()
            ),
            _questMissionContainer,
        ];
        foreach (var motion in (HomeUIMotion[])[.. _motions, _leftMenu, _questBtn.Object.GetOrAdd<HomeUIMotion>()])
            motion.Setup();
        UpdateNoti(_notiData);
    }

    static NotiCircle Badge(VeltoButtonBase button, float y, Func<Action?> onClick)
    {
        button.OnClickHandler = () => onClick()?.Invoke();
        var badge = CommonUIFactory.Instance.CreateNotiCircle(button.Object);
        badge.Object.Offset = new(60, y);
        badge.Object.Active = false;
        return badge;
    }

    public void UpdateNoti(INotificationData? notiData)
    {
        _notiData = notiData;
        if (notiData is null)
            return;
        _infoNoti.Live?.SetNotiNumber(notiData.Notice, NotiCircle.NotiSize.SIZE_60);
        _presentNoti.Live?.SetNotiNumber(notiData.Present, NotiCircle.NotiSize.SIZE_60);
        _friendNoti.Live?.SetNotiNumber(notiData.Friend, NotiCircle.NotiSize.SIZE_60);
        _missionNoti.Live?.SetNotiNumber(notiData.Mission, NotiCircle.NotiSize.SIZE_60);
    }

    public void UpdateHappyBox(IUserHappyBoxData? data) => _happyBox.UpdateData(data);

    public void UpdateEventSchedule(IEventScheduleData? data) => _questBtn.UpdateData(data);

    public void Show()
    {
        if (_userDeckData is not { } deck)
            return;
        Object.FadeTo(1, STEP_SECONDS, Ease.Linear);
        _totalPower.UpdateValue(deck.TotalPower);
        foreach (var motion in _motions)
            motion.Show();
        _leftMenu.Show(
            () =>
            {
                if (_isShowChallengeMission)
                    _challengeMission.Show();
            },
            STEP_SECONDS
        );
        _questBtn.Object.Get<HomeUIMotion>()!.Show(_questBtn.ShowEventAttension, _isShowChallengeMission ? STEP_SECONDS * 2 : STEP_SECONDS);
    }
}
