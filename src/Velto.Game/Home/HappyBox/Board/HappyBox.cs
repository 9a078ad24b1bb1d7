namespace Velto;

/// <summary>The opened daily box: its days, and who stands by it today.</summary>
public class HappyBox : CalendarBoard
{
    const float FadeSeconds = 0.35f;

    ButtonFlashEffect[] _flashEffects = [];
    HappyBoxDelegate _happyBoxDelegate = null!;
    int _nextDay;

    public void Setup(HappyBoxDisplayData data, HappyBoxDelegate happyBoxDelegate)
    {
        _happyBoxDelegate = happyBoxDelegate;
        var (box, isReceived) = (data.UserHappyBoxData, data.RecieveReward is not null);
        _title.Text = box.Title;
        _term.Text = I18nHelper.Get("HAPPY_BOX_RECIVE_TERM", DateTimeStringUtils.GetDateTimeString(box.TermDate.End.ToLocalTime()));
        _rewards.Setup(
            box.DailyRewardDataList.ConvertAll(static day => day.RewardList),
            isReceived ? box.CurrentDay - 1 : box.CurrentDay,
            isReceived
        );
        _nextDay = HappyBoxUtils.IsExpired(box) ? 0 : box.CurrentDay + 1;
        _flashEffects = [.. _calenderContainer.AllBelow<ButtonFlashEffect>()];
        ShowFlashes(false);

        HappyBoxCharacterBase group = data.HappyBoxCharacterGroupData?.Type switch
        {
            HappyBoxCharacterGroupType.SPECIAL1 => _stage.AddChild<HappyBoxCharacterSpecial1>(),
            HappyBoxCharacterGroupType.SPECIAL2 => _stage.AddChild<HappyBoxCharacterSpecial2>(),
            _ => _stage.AddChild<HappyBoxCharacterNormal>(),
        };
        Run(Load(group, group.Run(group.Setup(data)), happyBoxDelegate.OnLoadComplate));
    }

    protected override Sequence Entrance()
    {
        (_calenderContainer.Scale, _calenderContainer.Alpha) = (new(1.25f), 0);
        return new Sequence()
            .Then(_calenderContainer.ScaleTo(1, 0.5f))
            .With(_calenderContainer.FadeTo(1, FadeSeconds, Ease.Linear))
            .At(FadeSeconds, () => ShowFlashes(true));
    }

    void ShowFlashes(bool isShown)
    {
        foreach (var flash in _flashEffects)
            flash.Object.Active = isShown;
    }

    protected override void OnStamped() => _rewards.ShowNext(_nextDay);

    protected override void Close()
    {
        _happyBoxDelegate.OnShowResult.SafeInvoke();
        _happyBoxDelegate.OnClose.SafeInvoke();
    }
}
