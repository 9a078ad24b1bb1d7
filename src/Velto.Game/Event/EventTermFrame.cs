namespace Velto;

/// <summary>What stands around a list that belongs to one event: its name, until when the list holds, the way back and the way to the event.</summary>
public class EventTermFrame : Component
{
    [Scene]
    Label _title,
        _term;

    [Scene]
    SceneObject _termContainer,
        _eventButtonAnchor;

    [Scene]
    VeltoButtonBase _backButton;

    [Scene]
    MainButton _eventButton;

    public bool HasTerm => _termContainer.Active;

    /// <summary>Below the plate with the term the list begins: its rows would slide under it otherwise.</summary>
    public static void MakeRoom(SceneObject list, bool hasTermContainer)
    {
        const float PlateHeight = 100;
        var top = hasTermContainer ? PlateHeight : 0;
        list.Size = list.Parent!.Size with { Y = list.Parent.Size.Y - top };
        list.Offset = new(0, -list.Pivot.Y * top);
    }

    public void Show(IEventScheduleData schedule, Action back, Action<string> toEventTop)
    {
        _title.Text = schedule.Title;
        _termContainer.Active = schedule.ReceiptTerm is { } term && !DateTimeStringUtils.IsFarOff(term.End);
        _term.Text = I18nHelper.Get("EVENT_EXCHANGE_TERM", DateTimeStringUtils.GetDateTimeString(schedule.ReceiptTerm?.End ?? default));
        _eventButtonAnchor.Active = !string.IsNullOrEmpty(schedule.QuestGroupId);
        _backButton.OnClickHandler = back;
        _eventButton.OnClickHandler = () => toEventTop(schedule.EventScheduleId);
    }
}
