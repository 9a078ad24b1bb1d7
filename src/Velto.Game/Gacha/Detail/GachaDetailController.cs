using static Velto.GameState;

namespace Velto;

/// <summary>Makes the arch's pages from what is on offer, and leads from each button to the question that belongs to it.</summary>
public class GachaDetailController : GachaDetailControllerBase
{
    List<GachaDetailData> _gachaDetailDatas = [];
    GachaWork _work = null!;
    GachaDetailData _data = null!;

    GachaDetailViewModel? Detail => GachaDetailViewModelManager.Last;

    /// <summary>After the last page comes the first.</summary>
    int GachaIndex
    {
        get => Detail?.GachaIndex ?? 0;
        set =>
            Detail?.GachaIndex =
                value < 0 ? _gachaDetailDatas.Count - 1
                : value >= _gachaDetailDatas.Count ? 0
                : value;
    }

    public override void Setup()
    {
        base.Setup();
        OnEvent<ShopPurchaseFinishEvent>().Subscribe(_ => OnStoneChanged());
    }

    void OnStoneChanged()
    {
        if (Detail is null)
            return;
        Log.Info("GachaDetailController: OnStoneChanged.");
        Reload();
    }

    void Reload() => Open(new GachaDetailContentData { DisplayId = _data.DisplayId });

    void Open(GachaDetailContentData? page) =>
        Publish(
            new ContentChangeEvent
            {
                state = ContentChangeState.START,
                content = OutGameContentsType.GachaDetail,
                nextSubContentData = page,
            }
        );

    // ---- the pages

    protected override async Routine OnLoadContent()
    {
        _work = WorkManager.GachaWork;
        GetViewModel<FooterViewModel>()?.IsActiveNoti = false;
        this.PublishHideHeaderEvent();
        if (!await Call(_work, onFail => _work.Init(onFail, OnMissionComplete)) || Detail is not { } detail)
            return;
        // All tickets are seen now; only a new one lights the mark again.
        _work.SaveGachaSpecialTicketData(WorkManager.GachaTopWork.GetNumAvailableTickets(), false);
        _gachaDetailDatas = [.. CreatePages().OrderByDescending(static page => page.Priority)];
        detail.NumGachas = _gachaDetailDatas.Count;
        var wanted = (detail.InitSubContentData as GachaDetailContentData)?.DisplayId;
        GachaIndex = string.IsNullOrEmpty(wanted) ? 0 : Math.Max(0, _gachaDetailDatas.FindIndex(page => page.DisplayId == wanted));
        ShowPage();
        UpdateHeader();
    }

    void ShowPage() => Detail?.GachaDetailData = _data = _gachaDetailDatas[GachaIndex];

    void UpdateHeader()
    {
        if (Detail is not { } detail)
            return;
        var stones = Works.UserStoneDataManager.GetUserStone();
        detail.CurrentGold = Works.UserPointDataManager.GetCurrentGold();
        detail.PaiedStone = stones.Paid;
        detail.CurrentStone = stones.Current; // the view shows all three when this one comes
    }

    IEnumerable<GachaDetailData> CreatePages() =>
        [
            .. WorkManager.GachaTopWork.GetGachaSetDisplayDataList().Select(PageOf).OfType<GachaDetailData>(),
            new()
            {
                DisplayId = GachaDetailData.SPECIAL_TICEKT_GACHA_DISPLAY_ID,
                pointType = PointType.SPECIAL_TICKET,
                Priority = int.MinValue,
                displayDataList = _work.GetSpecialTicketGachaDisplayDataList(
                    WorkManager.GachaTopWork.GetSpecialTicketGachaSetDisplayDataList()
                ),
            },
            .. _work.GetEventGachaSetGroupuDisplayDataList().Select(PageOf),
            .. _work.GetStepGachaSetGroupDisplayDataList().Select(PageOf),
        ];

    GachaDetailData? PageOf(GachaSetDisplayData offer)
    {
        if (_work.GetGachaSetById(offer.GachaSet.GachaSetId) is not { } set)
        {
            Log.Error("[gacha] _currentGachaSetData is null");
            return null;
        }
        if (_work.GetGachaDisplayDataList(set) is not { } options)
        {
            Log.Error("[gacha] GetGachaDisplayDataList is null");
            return null;
        }
        return new()
        {
            DisplayId = set.GachaSetId,
            pointType = set.Type,
            Priority = offer.GachaSet.Priority,
            gachaSetData = set,
            userPointData = _work.CurrentGachaUserPoint,
            displayDataList = options,
            featureDataList = [.. set.FeaturedList ?? []],
            featureImageId = offer.GachaSet.FeatureImageId,
        };
    }

    static GachaDetailData PageOf(EventGachaSetGroupDisplayData boxes)
    {
        var group = boxes.EventGachaSetGroupData;
        return new()
        {
            DisplayId = group.EventGachaSetGroupId,
            pointType = PointType.EVENT,
            Priority = group.Priority,
            eventGachaSetGroupDisplayData = boxes,
            featureDataList = [.. group.FeaturedList],
        };
    }

    GachaDetailData PageOf(StepGachaSetGroupDisplayData steps)
    {
        var group = steps.StepGachaSetGroupData;
        return new()
        {
            DisplayId = group.StepGachaSetGroupId,
            pointType = PointType.STEP,
            Priority = group.Priority,
            featureImageId = group.FeaturedImageId,
            featureDataList = group.FeaturedList,
            gachaSetData = _work.GetGachaSetById(steps.GachaDisplayData.GachaSetId)!,
            stepGachaSetGroupDisplayData = steps,
        };
    }

    protected override void SwitchNext(GachaDetailViewModel viewModel) => Turn(1);

    protected override void SwitchPrev(GachaDetailViewModel viewModel) => Turn(-1);

    void Turn(int pages)
    {
        GachaIndex += pages;
        ShowPage();
    }

    // ---- drawing

    protected override void DrawGacha(GachaDetailViewModel viewModel, GachaDisplayData arg)
    {
        if (arg is { UserGacha.DrawType: GachaDrawType.CONTINUOUS, UserConsumption.PointType: PointType.GACHA_TICKET })
            AskForTickets(arg);
        else if (arg?.PointType == PointType.SPECIAL_TICKET)
            this.ConfirmSpecialTicketDraw(arg, () => Draw(arg));
        else
            this.ConfirmGachaDraw(arg, () => Draw(arg!));
    }

    void Draw(GachaDisplayData option) => StartRoutine(this.DrawGacha(option, _data.DisplayId, OnMissionComplete));

    void AskForTickets(GachaDisplayData option) =>
        PopupRequests.PublishPopup<GachaTicketPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("CONFIRM");
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                popup.CurrentTicket = Works.UserPointDataManager.GetCurrentGachaTicket();
                popup.UseQuantity = 1;
            },
            onClose: (popup, canceled) =>
            {
                if (canceled)
                    return;
                var chosen = option.WithDrawCount(popup.UseQuantity);
                this.ConfirmGachaDraw(chosen, () => Draw(chosen));
            }
        );

    // ---- boxes

    protected override void DrawEventGacha(GachaDetailViewModel viewModel, EventGachaSetDisplayData arg)
    {
        if (arg is not { GachaDisplayData: { } option })
        {
            Log.Error("Gacha Not Found");
            return;
        }
        var id = arg.UserEventGachaSetData.EventGachaSetId;
        PopupRequests.PublishPopup<GachaEventItemDrawPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("CONFIRM");
                popup.EventGachaSetDisplayData = arg;
                popup.LastEventGachaSetDrawCount =
                    _work.GetGachaLocalDataOrDefault().LastEventGachaSetDrawCount?.GetValueOrDefault(id) ?? 0;
                popup.OnMoveToEventClick = () => this.MoveToEvent(arg.EventScheduleId);
            },
            onClose: (popup, canceled) =>
            {
                if (canceled)
                    return;
                _work.SaveLastEventGachaSetDrawCount(id, popup.UseQuantity);
                Draw(option.WithDrawCount(popup.UseQuantity));
            }
        );
    }

    protected override void ShowEventGachaBoxContent(GachaDetailViewModel viewModel, EventGachaSetDisplayData arg)
    {
        if (arg is null)
        {
            Log.Error("Gacha Not Found");
            return;
        }
        PopupRequests.PublishPopup<GachaEventBoxContentsPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("GACHA_EVENT_BOX_CONTENTS_POPUP_TITLE");
                data.ButtonType = PopupFooterButtonType.CLOSE;
                popup.EventGachaSetDisplayData = arg;
                popup.OnNextBoxClick = () => ConfirmNextBox(arg);
            }
        );
    }

    void ConfirmNextBox(EventGachaSetDisplayData set) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = I18nHelper.Get("CONFIRM");
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                data.BodyText = I18nHelper.Get(
                    set.RemainingPrizesCount < 1 ? "GACHA_EVENT_BOX_RESET_CONFIRM_BODY" : "GACHA_EVENT_BOX_RESET_CONFIRM_BODY_REMAIN",
                    set.UserEventGachaSetData.CurrentBoxIndex + 1
                );
            },
            stashCurrentPopup: true,
            canceled =>
            {
                if (!canceled)
                    StartRoutine(OpenNextBox(set));
            }
        );

    async Routine OpenNextBox(EventGachaSetDisplayData set)
    {
        ClearStashedPopup(); // the list shows the old box
        var id = set.UserEventGachaSetData.EventGachaSetId;
        var box = set.UserEventGachaSetData.CurrentBoxIndex;
        if (await Call(_work, onFail => _work.ExecuteResetEventGachaBox(id, box, onFail, OnMissionComplete)))
            ShowSimplePopup("", I18nHelper.Get("GACHA_EVENT_BOX_RESET_CONFIRM_RESULT", box + 2), SimplePopupType.SIMPLE_NO_TITLE, Reload);
    }

    // ---- to read and to look at

    protected override void ShowGachaRatioPopup(GachaDetailViewModel viewModel, GachaRatioType arg) =>
        ShowRatio(_data.gachaSetData.GachaSetId, arg);

    protected override void ShowGachaTicketRatioPopup(GachaDetailViewModel viewModel, string arg) => ShowRatio(arg, GachaRatioType.DEFAULT);

    void ShowRatio(string setId, GachaRatioType type) =>
        this.ShowSimpleWebViewPopup(
            $"{VeltoUrlConfig.PAGE_URL}/gacha_ratio/{setId}#{type.ToString().ToLowerInvariant()}",
            I18nHelper.Get("GACHA_RATIO_POPUP_TITLE")
        );

    protected override void ShowGachaNews(GachaDetailViewModel viewModel, string arg) => this.ShowNews(arg, "", "");

    protected override void ShowFeatureChara(GachaDetailViewModel viewModel, IGachaSetFeatureData arg) =>
        this.ShowLvMaxCharacterDetailPopup(arg.FeaturedCharacter!);

    protected override void ShowFeatueWeapon(GachaDetailViewModel viewModel, IGachaSetFeatureData arg) =>
        this.ShowLvMaxWeaponDetailPopup(arg.FeaturedWeapon!);

    protected override void ShowGachaBonusPopup(GachaDetailViewModel viewModel, GachaDisplayData arg) =>
        this.ShowGachaBonuses(arg, "GACHA_BONUS_POPUP_TITLE");

    // ---- elsewhere

    protected override void ShowShopPopupFromGacha(GachaDetailViewModel viewModel) => Publish(new ShopOpenEvent());

    protected override void JumpToEventTop(GachaDetailViewModel viewModel, string arg) => this.MoveToEvent(arg);

    protected override void BackToGachaTop(GachaDetailViewModel viewModel) => Open(null);

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        BackToHome();
    }
}
