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
            (_openStateTxt.Text, _dayOfTimeTxt.Text) = hours is { Number: > 0 } next
                ? (
                    I18nHelper.Get(next.IsOpen ? "HUNT_TERM_TERMNUMBER" : "HUNT_TERM_TERMNUMBER_UNTILE", next.Number),
                    DateTimeStringUtils.GetRemainingTimeDigital(0, next.Left, RemaingingTimeParticle.SECOND)
                )
                : (I18nHelper.Get(hours is null ? "HUNT_TERM_ALL_TERM" : "HUNT_TERM_TODY"), I18nHelper.Get("HUNT_TERM_END"));
            SetActiveQuestButton(hours is { IsOpen: true } && hunt.DailyCount < hunt.DailyCountLimit);
            await Wait.Seconds(Interval);
        }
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
