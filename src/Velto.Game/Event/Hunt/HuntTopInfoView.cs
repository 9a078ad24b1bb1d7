namespace Velto;

/// <summary>All that a hunt's page tells below its picture.</summary>
public class HuntTopInfoView : Component
{
    [Scene]
    HuntTopInfoTerm _term;

    [Scene]
    HuntTopInfoMenu _menu;

    [Scene]
    HuntTopInfoRate _rate;

    [Scene]
    HuntTopInfoQuest _quest;

    [Scene]
    EventTopUIMotion _footer;

    [Scene]
    MiniSubButton _ruleButton;
    EventTopData? _eventData;

    public void Setup(EventTopData eventData, IHuntTopViewDelegate target)
    {
        if (eventData is not { Type: EventType.HUNT, UserHuntData: not null })
        {
            Log.Error("[HuntTopInfoView] not Hunt Event.");
            Object.Active = false;
            return;
        }
        _eventData = eventData;
        _term.Setup(eventData);
        _rate.Setup(eventData);
        _quest.Setup(eventData, target);
        _menu.Setup(eventData, target);
        _ruleButton.SetFontSize(28).OnClickHandler = () => target.OnShowHowToPlayHunt(eventData);
        _footer.Setup();
    }

    public void Show()
    {
        if (_eventData is null)
            return;
        _term.Show();
        _rate.Show();
        _quest.Show();
        _menu.Show();
        _footer.Show();
    }
}
