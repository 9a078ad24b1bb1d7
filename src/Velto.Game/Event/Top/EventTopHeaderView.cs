namespace Velto;

/// <summary>An event's picture with its name and term, and the button to its quests.</summary>
public class EventTopHeaderView : Component
{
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

    EventTopData _eventData = null!;
    EventTopHeaderMotionBase _motion = null!;

    VeltoRawImage[] Pictures => [_titleImage, _titleEffectImage, _headerImage, _headerEffectImage];

    public void Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        _eventData = eventData;
        _questButton.OnClickHandler = () => target.OnGotoQuestListView(eventData);
        SetTerm(eventData.Term);
        _questMotion.Setup();
        _termMotion.Setup();
        var (isAfterimage, position) = eventData.EventScheduleData.EventTopAnimationType switch
        {
            EventTopAnimationType.AFTERIMAGE_CENTER => (true, EventTopTitlePositionType.CENTER),
            EventTopAnimationType.AFTERIMAGE_RIGHT => (true, EventTopTitlePositionType.RIGHT),
            EventTopAnimationType.FADEIN_LEFT => (false, EventTopTitlePositionType.LEFT),
            EventTopAnimationType.FADEIN_CENTER => (false, EventTopTitlePositionType.CENTER),
            EventTopAnimationType.FADEIN_RIGHT => (false, EventTopTitlePositionType.RIGHT),
            _ => (true, EventTopTitlePositionType.LEFT),
        };
        _motion = isAfterimage ? Object.Add<EventTopHeaderAfterimageMotion>() : Object.Add<EventTopHeaderFadeMotion>();
        _motion.Setup(_termText, _questButton, _titleImage, _headerImage, _headerEffectImage, _titleEffectImage, position);
    }

    public void SetTerm(ITermData? term)
    {
        if (term is null)
            return;
        SetActiveQuestButton(!IsOver(term));
        _termText.Text = TermText(term);
    }

    public void SetActiveQuestButton(bool active)
    {
        _questButton.Setup(active ? MainButton.ButtonType.RED : MainButton.ButtonType.GRAY);
        if (!active)
            _questButton.DisableTap();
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

    /// <summary>Loads the pictures. One that is missing holds nothing up.</summary>
    public void Preload(Action callback)
    {
        var assetId = _eventData.EventScheduleData.AssetId;
        if (string.IsNullOrEmpty(assetId))
        {
            callback();
            return;
        }
        var left = 2;
        foreach (var picture in Pictures)
            picture.SetShowImmediate();
        _titleEffectImage.UpdateEventTitle(assetId, null);
        _headerEffectImage.UpdateEventHeader(assetId, null);
        _titleImage.UpdateEventTitle(assetId, Loaded);
        _headerImage.UpdateEventHeader(assetId, Loaded);

        void Loaded(string bundle, bool success)
        {
            if (--left > 0)
                return;
            foreach (var picture in Pictures)
                picture.Object.Alpha = 0;
            callback();
        }
    }

    public void Show(Action? callback) => _motion.Show(callback);

    public void Skip() => _motion.Skip();
}
