namespace Velto;

/// <summary>An event's picture with its name and term, and the button to its quests.</summary>
public class EventTopHeaderView : Component
{
    const float TitleAside = 260;

    [Scene]
    VeltoRawImage _headerImage,
        _headerEffectImage,
        _titleImage,
        _titleEffectImage;

    [Scene]
    EventTopUIMotion _termMotion,
        _questMotion;

    [Scene]
    Label _termText;

    [Scene]
    MainButton _questButton;

    string _assetId = "";
    EventTopHeaderMotionBase _motion = null!;

    public void Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        var schedule = eventData.EventScheduleData;
        _assetId = schedule.AssetId;
        _questButton.OnClickHandler = () => target.OnGotoQuestListView(eventData);
        _termText.Text = TermText(schedule.Term);
        if (IsOver(schedule.Term))
            _questButton.Setup(MainButton.ButtonType.GRAY).DisableTap();

        var type = schedule.EventTopAnimationType;
        var side =
            type is EventTopAnimationType.AFTERIMAGE_LEFT or EventTopAnimationType.FADEIN_LEFT ? -1
            : type is EventTopAnimationType.AFTERIMAGE_RIGHT or EventTopAnimationType.FADEIN_RIGHT ? 1
            : 0;
        _titleImage.Object.Offset = _titleEffectImage.Object.Offset = _titleImage.Object.Offset with { X = side * TitleAside };
        _motion =
            type < EventTopAnimationType.FADEIN_LEFT
                ? Object.Add<EventTopHeaderAfterimageMotion>()
                : Object.Add<EventTopHeaderFadeMotion>();
        _motion.Setup(
            _termMotion,
            _questMotion,
            _titleImage.Object,
            _headerImage.Object,
            _headerEffectImage.Object,
            _titleEffectImage.Object
        );
    }

    public static bool IsOver(ITermData? term) => term is not null && DateUtils.Now() >= DateUtils.ToUnixTime(term.End);

    public static string TermText(ITermData? term) =>
        term is null ? ""
        : IsOver(term) ? I18nHelper.Get("EVENT_FINISHED")
        : DateTimeStringUtils.IsFarOff(term.End) ? I18nHelper.Get("EVENT_NO_END")
        : I18nHelper.Get(
            "EVENT_TERM",
            DateTimeStringUtils.GetDateTimeStringWithoutYear(term.Start),
            DateTimeStringUtils.GetDateTimeStringWithoutYear(term.End)
        );

    public void Preload(Action callback)
    {
        var left = 2;
        _headerEffectImage.UpdateEventHeader(_assetId, null);
        _titleEffectImage.UpdateEventTitle(_assetId, null);
        _headerImage.UpdateEventHeader(_assetId, Loaded);
        _titleImage.UpdateEventTitle(_assetId, Loaded);

        void Loaded(string bundle, bool success)
        {
            if (--left == 0)
                callback();
        }
    }

    public Routine Show() => _motion.Show();

    public void Skip() => _motion.Skip();
}
