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

    EventTopData _data = null!;
    EventTopUIMotion _motion = null!;
    bool? _isActive;
    int _shownCount = -1;

    IUserHuntOutGameData Hunt => _data.UserHuntData!;

    public void Setup(EventTopData data, IHuntTopViewDelegate target)
    {
        _data = data;
        Run(SetHuntRaceOpenState());
        _questButton.OnClickHandler = () => target.OnGotoHuntQuest(data);
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();
    }

    public void Show() => _motion.Show();

    /// <summary>The hunts that are left today come first.</summary>
    public void SetEnableBattleCount()
    {
        if (Hunt.DailyCount == _shownCount)
            return;
        _shownCount = Hunt.DailyCount;
        _enableBattleCountContainer.DestroyChildren();
        for (var i = 0; i < Hunt.DailyCountLimit; i++)
        {
            var mark = new SceneObject("battle", _enableBattleCountContainer) { Size = new(MarkSize) }.Add<Image>();
            mark.Sprite = Sprite.Named(i < Hunt.DailyCountLimit - _shownCount ? "degree_on" : "degree_off");
            mark.Hittable = false;
        }
    }

    public async Routine SetHuntRaceOpenState()
    {
        while (true)
        {
            SetEnableBattleCount();
            var hours = DateUtils.WithIn(DateUtils.Now(), _data.Term) ? HuntHours.Now(Hunt) : null;
            if (hours is not { Number: > 0 } next)
                SetHuntRaceEnd(isTodayEnd: hours is not null);
            else if (next.IsOpen)
                SetHuntOpen(next);
            else
                SetHuntBreakTime(next);
            await Wait.Seconds(Interval);
        }
    }

    public void SetHuntOpen(HuntHours hours)
    {
        ShowHours("HUNT_TERM_TERMNUMBER", hours);
        SetActiveQuestButton(true);
    }

    public void SetHuntBreakTime(HuntHours next)
    {
        ShowHours("HUNT_TERM_TERMNUMBER_UNTILE", next);
        SetActiveQuestButton(false);
    }

    void ShowHours(string key, HuntHours hours)
    {
        _openStateTxt.Text = I18nHelper.Get(key, hours.Number);
        _dayOfTimeTxt.Text = DateTimeStringUtils.GetRemainingTimeDigital(0, hours.Left, RemaingingTimeParticle.SECOND);
    }

    public void SetHuntRaceEnd(bool isTodayEnd)
    {
        _openStateTxt.Text = I18nHelper.Get(isTodayEnd ? "HUNT_TERM_TODY" : "HUNT_TERM_ALL_TERM");
        _dayOfTimeTxt.Text = I18nHelper.Get("HUNT_TERM_END");
        SetActiveQuestButton(false);
    }

    /// <summary>Only while there are hunts left today.</summary>
    public void SetActiveQuestButton(bool activate)
    {
        activate &= Hunt.DailyCount < Hunt.DailyCountLimit;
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
