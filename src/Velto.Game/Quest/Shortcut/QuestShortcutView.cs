namespace Velto;

/// <summary>Five large and three small buttons above a row of banners; the chosen list opens over them.</summary>
public class QuestShortcutView : QuestShortcutViewBase
{
    [Scene]
    QuestShortcutBannerView _banner;

    [Scene]
    SceneObject _root,
        _topContent,
        _camera;

    [Scene]
    Image _black;

    [Scene]
    MenuGround _garden;

    [Scene]
    QuestShortcutButton _mainQuestBtn,
        _eventQuestBtn,
        _extraQuestBtn,
        _specialQuestBtn,
        _otherQuestBtn;

    [Scene]
    QuestShortcutSubButton _multiQuestBtn,
        _charaQuestBtn,
        _dayOfWeekQuestBtn;

    [Scene]
    VeltoButtonBase _closeButton;

    [Scene]
    UIAnchor _anchor;

    [Scene]
    Sprite _huntTitle,
        _labyrinthTitle;

    int _cameraId = -1;

    protected override void OnWake() => _closeButton.OnClickHandler = ExecuteContentBack;

    protected override void IsShowChanged(bool isShown)
    {
        DelayedCall.Cancel(_cameraId);
        if (isShown)
            Show();
        else
            Hide();
    }

    void Show()
    {
        _root.Active = false; // the buttons take their state as they come in
        Setup(QuestShortcut!.Data!);
        _root.Active = _topContent.Active = true;
        // A frame later, when the buttons stand where their entrance begins.
        _cameraId = DelayedCall.ExecuteFrameDelay(1, () => _camera.Alpha = 1, this);
        _banner.Init();
    }

    void Hide()
    {
        _camera.Alpha = 0;
        _root.Active = _topContent.Active = false;
        _banner.StopRotation();
        _black.Enabled = false;
        _garden.Object.Active = false;
    }

    protected override void IsReloadChanged(bool hasList)
    {
        var showsList = hasList && QuestShortcut!.IsShow;
        if (showsList || !hasList)
            ExecuteSwitchEnableHeader(showsList);
        _black.Enabled = showsList;
        _garden.Object.Active = showsList;
        _topContent.Active = !showsList;
    }

    public void Setup(QuestShortcutData data)
    {
        var top = data.questTopData;
        _anchor.Object.Position = default;
        Offer(_mainQuestBtn, top.Main, OnClickMainQuest);
        Offer(_eventQuestBtn, top.EventSchedule, OnClickEventQuest);
        Offer(_extraQuestBtn, top.Extra, OnClickExtraQuest);
        Offer(_specialQuestBtn, top.Special, OnClickSpecialQuest);
        Offer(_otherQuestBtn, top.Labyrinth ?? top.Hunt, top.Labyrinth is null ? OnClickHuntQuest : OnClickLabyrinthQuest);
        _otherQuestBtn.SetTitle(top.Labyrinth is null ? _huntTitle : _labyrinthTitle);
        Offer(_multiQuestBtn, top.Multi, OnClickMultiQuest);
        Offer(_charaQuestBtn, top.Character, OnClickCharaQuest);
        Offer(_dayOfWeekQuestBtn, top.DayOfWeek, OnClickDayOfWeekQuest);

        static void Offer(QuestShortcutButtonBase button, IQuestTopButtonData? entry, Action onClick)
        {
            button.OnClickHandler = onClick;
            button.Setup(entry);
        }
    }

    void OnClickMainQuest() => ExecuteSelectQuest(QuestShortcutType.MAIN);

    void OnClickEventQuest() => ExecuteSelectQuest(QuestShortcutType.EVENT);

    void OnClickExtraQuest() => ExecuteSelectQuest(QuestShortcutType.EXTRA);

    void OnClickSpecialQuest() => ExecuteSelectQuest(QuestShortcutType.SPECIAL);

    void OnClickHuntQuest() => ExecuteSelectQuest(QuestShortcutType.HUNT);

    void OnClickLabyrinthQuest() => ExecuteSelectQuest(QuestShortcutType.LABYRINTH);

    void OnClickMultiQuest() => ExecuteSelectQuest(QuestShortcutType.MULTI);

    void OnClickCharaQuest() => ExecuteSelectQuest(QuestShortcutType.CHARACTER);

    void OnClickDayOfWeekQuest() => ExecuteSelectQuest(QuestShortcutType.DAY_OF_WEEK);
}
