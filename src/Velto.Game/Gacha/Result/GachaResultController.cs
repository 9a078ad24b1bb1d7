using static Velto.GameState;

namespace Velto;

/// <summary>Finds out whether the same draw can be had again, and at which price.</summary>
public class GachaResultController : GachaResultControllerBase
{
    GachaWork _work = null!;

    GachaResultViewModel? Result => GachaResultViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ShopPurchaseFinishEvent>().Subscribe(_ => OnStoneChanged());
    }

    void OnStoneChanged()
    {
        if (Result is null)
            return;
        Log.Info("GachaResultController: OnStoneChanged.");
        Reload();
    }

    // The same prizes beside what the player holds now.
    void Reload() => Open(OutGameContentsType.GachaResult, Result?.InitSubContentData);

    void Open(OutGameContentsType content, ISubContentChangeData? data) =>
        Publish(
            new ContentChangeEvent
            {
                state = ContentChangeState.START,
                content = content,
                nextSubContentData = data,
            }
        );

    protected override async Routine OnLoadContent()
    {
        this.PublishHideHeaderEvent();
        _work = WorkManager.GachaWork;
        if (!await Call(_work, onFail => _work.Init(onFail, OnMissionComplete)) || Result is not { } result)
            return;
        var shown = (GachaResultContentData)result.InitSubContentData!;
        if (shown.GachaDisplayData is { PointType: PointType.EVENT })
            result.EventGachaSetGroupDisplayData = _work
                .GetEventGachaSetGroupuDisplayDataList()
                .Find(group => group.EventGachaSetGroupData.EventGachaSetGroupId == shown.GachaDisplayId);
        else if (shown.GachaDisplayData is { } drawn)
            result.GachaDisplayData = Again(drawn);
        result.GachaUserPointData = _work.CurrentGachaUserPoint;
        UpdateHeader();
    }

    GachaDisplayData? Again(GachaDisplayData drawn)
    {
        var options =
            drawn.PointType == PointType.SPECIAL_TICKET
                ? _work.GetSpecialTicketGachaDisplayDataList(WorkManager.GachaTopWork.GetSpecialTicketGachaSetDisplayDataList())
                : _work.GetGachaDisplayDataList(_work.GetGachaSetById(drawn.GachaSetId));
        return options?.Find(option =>
            option.UserGacha.GachaId == drawn.UserGacha.GachaId && option.DisplayDrawCount < 2 == drawn.DisplayDrawCount < 2
        );
    }

    void UpdateHeader()
    {
        if (Result is not { } result)
            return;
        var stones = Works.UserStoneDataManager.GetUserStone();
        result.CurrentGold = Works.UserPointDataManager.GetCurrentGold();
        result.PaiedStone = stones.Paid;
        result.CurrentStone = stones.Current; // the view shows all three when this one comes
    }

    protected override void BackToGachaDetail(GachaResultViewModel viewModel) => BackToGachaDetail();

    void BackToGachaDetail() =>
        Open(
            OutGameContentsType.GachaDetail,
            new GachaDetailContentData { DisplayId = (Result?.InitSubContentData as GachaResultContentData)?.GachaDisplayId ?? "" }
        );

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        BackToGachaDetail();
    }

    protected override void ReDrawGacha(GachaResultViewModel viewModel)
    {
        var option = viewModel.GachaDisplayData;
        if (option?.UserConsumption?.ConsumptionType == ConsumptionType.ITEM)
            ShowSpecialTicketPopup(option);
        else
            ShowGachaDrawPopup(option);
    }

    void ShowGachaDrawPopup(GachaDisplayData? option) => this.ConfirmGachaDraw(option, () => StartRoutine(ExecuteDrawGacha(option!)));

    void ShowSpecialTicketPopup(GachaDisplayData option) =>
        this.ConfirmSpecialTicketDraw(option, () => StartRoutine(ExecuteDrawGacha(option)));

    Routine ExecuteDrawGacha(GachaDisplayData option) =>
        this.DrawGacha(option, ((GachaResultContentData)Result!.InitSubContentData!).GachaDisplayId, OnMissionComplete);

    protected override void ShowShopPopupFromGacha(GachaResultViewModel viewModel) => ShowShopPopup();

    void ShowShopPopup() => Publish(new ShopOpenEvent());

    protected override void ShowGachaCharacterDetailPopup(GachaResultViewModel viewModel, ICharacterData arg) =>
        this.ShowInitialCharacterDetailPopup(arg);

    protected override void ShowGachaWeaponDetailPopup(GachaResultViewModel viewModel, IWeaponData arg) =>
        this.ShowInitialWeaponDetailPopup(arg);

    protected override void ShowGachaItemDetailPopup(GachaResultViewModel viewModel, IItemData arg) =>
        this.ShowItemDetailPopup(arg.ItemId, ItemDetailPopupType.REWARD);

    protected override void ShowGachaResultBonusPopup(GachaResultViewModel viewModel, GachaDisplayData arg) =>
        this.ShowGachaBonuses(arg, "GACHA_EVENT_BOX_CONTENTS_POPUP_TITLE");
}
