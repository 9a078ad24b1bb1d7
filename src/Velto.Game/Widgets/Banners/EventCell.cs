namespace Velto;

/// <summary>One event of the list: picture, title, badge and the time that is left.</summary>
public class EventCell : TableCell
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    NotiCircle _notiCircle;

    [Scene]
    SceneObject _remainingTime;

    [Scene]
    Label _text,
        _title;

    [Scene]
    VeltoRawImage _thumbnail;
    Action? _onClick;
    IEventCellDelegate? _target;
    IEventScheduleData? _eventSchedule;

    protected override void OnWake()
    {
        _button.OnClickHandler ??= () => _onClick?.Invoke();
        _button.ScaleRatio = 0.35f;
        _thumbnail.Thumbnail.Object.Add<CutCorners>().Cut = 16;
        SetNoti(0);
    }

    public void Setup(Action? onTap) => _onClick = onTap;

    public void Setup(IEventCellDelegate target)
    {
        _target = target;
        _button.OnClickHandler = OnTapCell;
    }

    public void UpdateData(IEventScheduleData? eventSchedule)
    {
        if (eventSchedule is null)
            return;
        _eventSchedule = eventSchedule;
        SetTitle(eventSchedule.Description);
        SetThumbnail(eventSchedule.AssetId);
    }

    public void SetTitle(string title) => _title.Text = title;

    public void SetThumbnail(string eventId) => _thumbnail.UpdateEventListCell(eventId, null);

    public void SetNoti(int noti) => _notiCircle.SetNotiNumber(noti, NotiCircle.NotiSize.SIZE_60);

    public void SetActiveRemainingTime(bool active) => _remainingTime.Active = active;

    /// <summary>Nothing when there is no end, or none that anybody could wait for.</summary>
    public void SetRemainingTime(ITermData? term)
    {
        SetActiveRemainingTime(term is not null && !DateTimeStringUtils.IsFarOff(term.End));
        if (term is null)
            return;
        var rest = DateUtils.ToUnixTime(term.End) - DateUtils.Now();
        _text.Text =
            rest <= 0
                ? I18nHelper.Get("EVENT_REMAIN_FINISHED")
                : I18nHelper.Get("EVENT_REMAIN_PREFIX", DateTimeStringUtils.GetRemainingTime(rest));
    }

    public void OnTapCell()
    {
        if (_eventSchedule is { } schedule)
            _target?.OnTapCell(schedule);
    }
}
