namespace Velto;

/// <summary>The days of the daily box, and who stands by it today.</summary>
public class HappyBoxCalendar : CalendarBoard
{
    const float FadeSeconds = 0.35f;

    [Scene]
    HappyBoxRewards _rewards;

    ButtonFlashEffect[] _flashEffects = [];
    HappyBoxCharacter _character = null!;
    HappyBoxDelegate _happyBoxDelegate = null!;

    protected override PresentingHost Presenters => _character;
    protected override float SecondsBeforeLines => 0.5f;

    /// <param name="callback">Whether all have come.</param>
    public void Setup(HappyBoxDisplayData data, Action<bool> callback, HappyBoxDelegate happyBoxDelegate)
    {
        _happyBoxDelegate = happyBoxDelegate;
        var box = data.UserHappyBoxData;
        _title.Text = box.Title;
        _term.Text = I18nHelper.Get("HAPPY_BOX_RECIVE_TERM", DateTimeStringUtils.GetDateTimeString(DateUtils.ToLocal(box.TermDate.End)));
        _rewards.Setup(data);
        _character = _stage.AddChild<HappyBoxCharacter>();
        _character.Setup(data, callback);
        _calenderContainer.Alpha = 0;
        _flashEffects = [.. _calenderContainer.AllBelow<ButtonFlashEffect>()];
        ShowFlashes(false);
    }

    protected override async Routine Enter()
    {
        _calenderContainer.FadeTo(1, FadeSeconds, Ease.Linear).OnDone(() => ShowFlashes(true));
        _calenderContainer.Scale = new(1.25f);
        await _calenderContainer.ScaleTo(1, 0.5f);
    }

    protected override void OnEntranceSkipped()
    {
        base.OnEntranceSkipped();
        ShowFlashes(true);
    }

    void ShowFlashes(bool isShown)
    {
        foreach (var flash in _flashEffects)
            flash.Object.Active = isShown;
    }

    protected override Routine ShowRewards() => _rewards.Show();

    protected override void Close()
    {
        _happyBoxDelegate.OnShowResult?.Invoke();
        _happyBoxDelegate.OnClose?.Invoke();
    }
}
