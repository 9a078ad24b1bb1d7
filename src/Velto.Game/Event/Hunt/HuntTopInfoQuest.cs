namespace Velto;

/// <summary>Counts down to the start or end of today's hunting hours; during them its button leads into the hunt.</summary>
public class HuntTopInfoQuest : Component
{
    const float Interval = 0.5f,
        MarkSize = 34;

    [Scene]
    MainButton _questButton;

    [Scene]
    Label _openStateTxt,
        _dayOfTimeTxt;

    [Scene]
    SceneObject _enableBattleCountContainer,
        _questButtonEffect;

    EventTopUIMotion _motion = null!;
    bool? _isActive;

    public void Setup(EventTopData data, IUserHuntOutGameData hunt, IHuntTopViewDelegate target)
    {
        _questButton.OnClickHandler = () => target.OnGotoHuntQuest(data);
        SetEnableBattleCount(hunt);
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();
        Run(SetHuntRaceOpenState(data.Term, hunt));
    }

    public void Show() => _motion.Show();

    void SetEnableBattleCount(IUserHuntOutGameData hunt)
    {
        for (var i = 0; i < hunt.DailyCountLimit; i++)
        {
            var mark = new SceneObject("battle", _enableBattleCountContainer) { Size = new(MarkSize) }.Add<Image>();
            (mark.Sprite, mark.Hittable) = (Sprite.Named(i < hunt.DailyCountLimit - hunt.DailyCount ? "degree_on" : "degree_off"), false);
        }
    }

    async Routine SetHuntRaceOpenState(ITermData? term, IUserHuntOutGameData hunt)
    {
        while (true)
        {
            var hours = DateUtils.WithIn(DateUtils.Now(), term) ? HuntHours.Now(hunt) : null;
            if (hours is not { Number: > 0 } next)
                SetHuntRaceEnd(isTodayEnd: hours is not null);
            else if (next.IsOpen)
                SetHuntOpen(next);
            else
                SetHuntBreakTime(next);
            SetActiveQuestButton(hours is { IsOpen: true } && hunt.DailyCount < hunt.DailyCountLimit);
            await Wait.Seconds(Interval);
        }
    }

    void SetHuntOpen(HuntHours hours) => ShowHours("HUNT_TERM_TERMNUMBER", hours);

    void SetHuntBreakTime(HuntHours next) => ShowHours("HUNT_TERM_TERMNUMBER_UNTILE", next);

    void ShowHours(string key, HuntHours hours)
    {
        _openStateTxt.Text = I18nHelper.Get(key, hours.Number);
        _dayOfTimeTxt.Text = DateTimeStringUtils.GetRemainingTimeDigital(0, hours.Left, RemaingingTimeParticle.SECOND);
    }

    void SetHuntRaceEnd(bool isTodayEnd)
    {
        _openStateTxt.Text = I18nHelper.Get(isTodayEnd ? "HUNT_TERM_TODY" : "HUNT_TERM_ALL_TERM");
        _dayOfTimeTxt.Text = I18nHelper.Get("HUNT_TERM_END");
    }

    void SetActiveQuestButton(bool activate)
    {
        if (activate == _isActive)
            return;
        _isActive = activate;
        _questButtonEffect.Active = activate;
        _questButton.ChangeView(activate ? MainButton.ButtonType.RED : MainButton.ButtonType.GRAY);
        if (activate)
            _questButton.EnableTap();
        else
            _questButton.DisableTap();
    }
}
