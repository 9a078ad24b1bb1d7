using System.Globalization;

namespace Velto;

/// <summary>Copies the player's name, rank, stamina and money into the header, once per frame while the bar is shown.</summary>
public class HeaderController : HeaderControllerBase
{
    const long Hour = 3_600_000;
    Routine? _update;
    long _shownSeconds;

    public HeaderViewModel? Header => HeaderViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<HideHeaderEvent>().Subscribe(HideHeaderEventHandler);
        OnEvent<ExchangeNotiEvent>().Subscribe(ExchangeNotiEventHandler);
    }

    void HideHeaderEventHandler(HideHeaderEvent happened)
    {
        Header?.IsHide = happened.IsHide;
        _update?.Stop();
        // For the whole run, like the bar: it is only told to show itself, not that a scene has changed.
        _update = happened.IsHide ? null : StartRoutine(UpdateData(), wholeRun: true);
    }

    void ExchangeNotiEventHandler(ExchangeNotiEvent happened) => Header?.IsExchangeable = happened.IsExchangeable;

    async Routine UpdateData()
    {
        while (true)
        {
            if (Header is { } header)
                Refresh(header, WorkManager.UserPointDataManager);
            await Wait.Frame;
        }
    }

    void Refresh(HeaderViewModel header, UserPointDataManager points)
    {
        var rank = points.GetCurrentRank();
        if (rank < 1)
            return; // nobody has logged in yet
        var reached = ExpTableUtils.GetTotalExp(rank, TableType.RANK);
        var stones = WorkManager.UserStoneDataManager.GetCurrentStone(StonePointType.ALL);
        var gold = points.GetCurrentGold();
        var exp = (points.GetData(PointType.EXP)?.Current ?? 0) - reached;
        var maxExp = rank < VeltoCommonSetting.user.MAX_RANK ? ExpTableUtils.GetTotalExp(rank + 1, TableType.RANK) - reached : 0;
        var stamina = points.GetData(PointType.STAMINA);

        if (GameState.User.userGetBase?.name is var name && header.UserName != name)
            header.UserName = name;
        if (header.RankCount != rank)
            header.RankCount = rank;
        if (header.StoneCount != stones)
            header.StoneCount = stones;
        if (header.GoldCount != gold)
            header.GoldCount = gold;
        if (header.MaxExpCount != maxExp)
            header.MaxExpCount = maxExp;
        if (header.CurrentExpCount != exp)
            header.CurrentExpCount = exp;
        if (stamina is null)
            return;
        if (header.MaxStamina != stamina.Max)
            header.MaxStamina = stamina.Max;
        SetStamina(header, points, stamina);
    }

    void SetStamina(HeaderViewModel header, UserPointDataManager points, IUserPointData stamina)
    {
        var current = points.GetStamina(stamina);
        if (header.CurrentStamina != current)
            header.CurrentStamina = current;
        // The text changes once a second; the frames between make none.
        var remain = points.GetRemainMaxStaminaMilliSecond(current, stamina);
        var seconds = remain <= 0 ? -1 : remain / 1000;
        if (seconds == _shownSeconds && header.StaminaTime is not null)
            return;
        _shownSeconds = seconds;
        header.StaminaTime = TimeText(remain);
    }

    /// <summary>Hours go on beyond a day: a large maximum takes longer than that to fill.</summary>
    public static string TimeText(long remain)
    {
        if (remain <= 0)
            return "";
        var time = TimeSpan.FromMilliseconds(remain);
        return remain >= Hour
            ? string.Create(CultureInfo.InvariantCulture, $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}")
            : string.Create(CultureInfo.InvariantCulture, $"{time.Minutes:00}:{time.Seconds:00}");
    }

    protected override void ShowMenu(HeaderViewModel viewModel)
    {
        CloseChat();
        var menu = Kernel.Create<MenuPopupViewModel>()!;
        menu.PopupData = new GenericPopupData { Title = I18nHelper.Get("MENU") };
        menu.IsExchangeable = viewModel.IsExchangeable;
        Publish(new RequestPopupEvent { Popup = menu });
    }

    protected override void ShowShop(HeaderViewModel viewModel)
    {
        CloseChat();
        Publish(new ShopOpenEvent());
    }

    void CloseChat() => Publish(new OutGameChatEvent { IsChatButton = false });
}
