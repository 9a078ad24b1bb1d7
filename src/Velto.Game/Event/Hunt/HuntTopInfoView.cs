namespace Velto;

/// <summary>All that a hunt's page tells below its picture.</summary>
public class HuntTopInfoView : Component
{
    [Scene]
    EventTopUIMotion _term,
        _menu,
        _footer;

    [Scene]
    Label _termText;

    [Scene]
    HuntTopInfoRate _rate;

    [Scene]
    HuntTopInfoQuest _quest;

    [Scene]
    SubButton _rewardButton,
        _rankingButton;

    [Scene]
    MiniSubButton _ruleButton;

    EventTopUIMotion[] _motions = [];

    public void Setup(EventTopData eventData, IHuntTopViewDelegate target)
    {
        if (eventData.UserHuntData is not { } hunt)
        {
            Log.Error("[HuntTopInfoView] not Hunt Event.");
            Object.Active = false;
            return;
        }
        _termText.Text = EventTopHeaderView.TermText(eventData.Term);
        _rate.Setup(hunt);
        _quest.Setup(eventData, hunt, target);
        _rewardButton.OnClickHandler = () => target.OnShowHuntRewards(eventData);
        _rankingButton.OnClickHandler = () => target.OnShowHuntRanking(eventData);
        _ruleButton.SetFontSize(28).OnClickHandler = () => target.OnShowHowToPlay(eventData);
        _motions = [_term, _rate.Object.Add<EventTopUIMotion>(), _quest.Object.Add<EventTopUIMotion>(), _menu, _footer];
        foreach (var motion in _motions)
            motion.Setup();
    }

    public void Show()
    {
        foreach (var motion in _motions)
            motion.Show();
        _rate.Show();
    }
}
