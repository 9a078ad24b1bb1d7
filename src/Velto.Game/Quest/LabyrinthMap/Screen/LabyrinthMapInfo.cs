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
    LabyrinthMapUIMotion _termMotion,
        _nameMotion,
        _ruleButtonMotion;

    [Scene]
    Gradient _questGradient;

    LabyrinthMapDisplayData? _data;
    LabyrinthMapDelegate _delegate = null!;

    public void Setup(LabyrinthMapDisplayData? data, LabyrinthMapDelegate del)
    {
        if (MissingIn(data) is { } missing)
        {
            Log.Error($"Velto.OutGame.LabyrinthMap.LabyrinthMapInfo:: {missing}がありません。");
            return;
        }
        _delegate = del;
        _data = data;
        var map = data!.UserLabyrinthMapData;
        var latest = data.UserLabyrinthMapData.LatestLabyrinthMapQuestData;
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
            .OnClickHandler = () => _delegate.OnShowRulePopup?.Invoke();
    }

    static string? MissingIn(LabyrinthMapDisplayData? data) =>
        data switch
        {
            null => "LabyrinthMapDisplayData",
            { UserLabyrinthMapData: null } => "LabyrinthMapDisplayData.UserLabyrinthMapData",
            { UserLabyrinthMapData.EventScheduleData: null } => "LabyrinthMapDisplayData.EventScheduleData",
            { UserLabyrinthMapData.LatestLabyrinthMapQuestData: null } => "data.UserLabyrinthMapData.LatestLabyrinthMapQuestData",
            { UserLabyrinthMapData.LatestLabyrinthMapQuestData.QuestData: null } =>
                "data.UserLabyrinthMapData.LatestLabyrinthMapQuestData.QuestData",
            _ => null,
        };

    public void Show()
    {
        if (_data is null)
            return;
        _termMotion.Show(null, 0);
        _nameMotion.Show(null, 0);
        _ruleButtonMotion.Show(null, 0);
        Run(CountDown(_data.UserLabyrinthMapData.EventScheduleData.Term?.End));
    }

    async Routine CountDown(DateTime? end)
    {
        for (; ; await Wait.Seconds(TERM_INTERVAL))
            _term.Text = RestUntil(end);
    }

    static string RestUntil(DateTime? end)
    {
        if (end is not { } until || DateTimeStringUtils.IsFarOff(until))
            return I18nHelper.Get("EVENT_NO_END");
        var rest = DateUtils.ToUnixTime(until) - DateUtils.Now();
        return rest < 0 ? "-" : I18nHelper.Get("LABYRINTH_MAP_TERM", DateTimeStringUtils.GetRemainingTime(rest));
    }
}
