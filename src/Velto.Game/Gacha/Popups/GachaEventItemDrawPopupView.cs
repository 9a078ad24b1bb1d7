namespace Velto;

/// <summary>Counts how often to reach into the box: as often as the player can pay, up to ten, and while something is in it.</summary>
public class GachaEventItemDrawPopupView : GachaEventItemDrawPopupViewBase
{
    const int MAX_COUNT = 10;

    [Scene]
    Label _text;

    [Scene]
    SceneObject _itemThumbContainer,
        _useTicketAnchor,
        _diffTicketAnchor,
        _counterAnchor;

    [Scene]
    Template<Counter> _counterTemplate;

    LabeledNumber _useTicket = null!;
    DiffNumber _diffTicket = null!;
    Counter _counter = null!;
    int _unit;

    GachaEventItemDrawPopupViewModel Model => GachaEventItemDrawPopup!;
    EventGachaSetDisplayData Set => Model.EventGachaSetDisplayData!;
    IUserItemData Item => Set.UserEventGachaSetData.UserItem!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        var picture = ABInfoResolver.GetPropItemThumbInfo(Item.AssetId);
        CreateTicketDisplay(picture);
        SetTitle();
        SetItemDetail(picture);
        _counter = _counterTemplate.Create(_counterAnchor);
        _unit = Math.Max(1, Set.GetDrawItemConsumption()?.Quantity ?? 1);
        if (Item.Quantity < _unit)
            ShowShortage();
        else
            ShowChoice();
        return base.CreatePopup(data);
    }

    void ShowShortage()
    {
        _counter.Setup(0, 0, SetTicketInfo, 0);
        _counter.DisableTap();
        _text.Text = I18nHelper.Get("GACHA_EVENT_BOX_DISABLE_DRAW");
        AddFooterChoice(
            "CANCEL",
            "GACHA_EVENT_BOX_GOTO_EVENT_TOP",
            () =>
            {
                Close(canceled: true);
                Model.OnMoveToEventClick?.Invoke();
            }
        );
    }

    void ShowChoice()
    {
        var max = GetMaxCount();
        var start = Math.Min(Math.Max(1, Model.LastEventGachaSetDrawCount), max);
        _counter.Setup(start, max, SetTicketInfo, 1);
        SetTicketInfo(start);
        _text.Text = I18nHelper.Get("GACHA_EVENT_BOX_HOW_MANY");
        AddFooterChoice("CANCEL", "OK", () => Close(canceled: false));
    }

    public void CreateTicketDisplay(LoadAssetBundleInfo? info)
    {
        var factory = CommonUIFactory.Instance;
        _useTicket = factory.CreateLargeLabeledNumber(_useTicketAnchor, I18nHelper.Get("USE2"), LabelType.AB, info);
        _diffTicket = factory.CreateLargeDiffNumber(_diffTicketAnchor, I18nHelper.Get("OWN"), LabelType.AB, info);
    }

    public void SetTitle() => SetupTitle(I18nHelper.Get("GACHA_EVENT_DRAW_POPUP_TITLE"));

    public void SetItemDetail(LoadAssetBundleInfo? info) =>
        CommonUIFactory.Instance.CreateItemThumb(
            new(Item, ItemThumbData.ThumbSize.Size240, ItemThumbData.ThumbType.SIMPLE),
            _itemThumbContainer,
            null
        );

    public int GetMaxCount() => Math.Min(Math.Min(MAX_COUNT, Item.Quantity / _unit), Set.RemainingPrizesCount);

    public void SetTicketInfo(int numDraws)
    {
        var draws = Math.Min(Math.Min(numDraws, MAX_COUNT), Set.RemainingPrizesCount);
        Model.UseQuantity = draws;
        _useTicket.SetNumber(draws * _unit);
        _diffTicket.SetNumber(Item.Quantity, Item.Quantity - draws * _unit);
    }
}
