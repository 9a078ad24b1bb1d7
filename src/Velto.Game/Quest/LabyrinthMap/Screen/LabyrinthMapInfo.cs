namespace Velto.OutGame.LabyrinthMap;

/// <summary>What the labyrinth is called, how far down the player has come, how long it stays open, and how it works.</summary>
public class LabyrinthMapInfo : Component
{
    const float TERM_INTERVAL = 0.5f;

    [Scene]
    Label _term,
        _labyrinthName,
        _questName;

    [Scene]
    Gradient _questGradient;

    [Scene]
    LabyrinthMapUIMotion _termMotion,
        _nameMotion,
        _ruleButtonMotion;

    DateTime? _end;

    public void Setup(LabyrinthMapDisplayData data, LabyrinthMapDelegate del)
    {
        var (map, latest) = (data.UserLabyrinthMapData, data.UserLabyrinthMapData.LatestLabyrinthMapQuestData);
        _end = map.EventScheduleData.Term?.End;
        _labyrinthName.Text = map.EventScheduleData.Title;
        _questName.Text = LabyrinthMapUtils.ReplaceFloorString(latest, "LABYRINTH_MAP_FLOOR");
        _questGradient.Enabled = latest == data.FinalMainLabyrinthMapQuestData;
        _termMotion.Setup();
        _nameMotion.Setup();
        _ruleButtonMotion.Setup();
        CommonUIFactory
            .Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _ruleButtonMotion.Object,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("EVENT_HOWTOPLAY")
            )
            .OnClickHandler = () => del.OnShowRulePopup.SafeInvoke();
    }

    public void Show()
    {
        _termMotion.Show();
        _nameMotion.Show();
        _ruleButtonMotion.Show();
        Run(CountDown());
    }

    async Routine CountDown()
    {
        for (; ; await Wait.Seconds(TERM_INTERVAL))
            _term.Text = Rest();
    }

    string Rest()
    {
        if (_end is not { } end || DateTimeStringUtils.IsFarOff(end))
            return I18nHelper.Get("EVENT_NO_END");
        var rest = DateUtils.ToUnixTime(end) - DateUtils.Now();
        return rest < 0 ? "-" : I18nHelper.Get("LABYRINTH_MAP_TERM", DateTimeStringUtils.GetRemainingTime(rest));
    }
}
