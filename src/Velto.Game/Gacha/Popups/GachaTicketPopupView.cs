namespace Velto;

/// <summary>Counts out the tickets, up to ten.</summary>
public class GachaTicketPopupView : GachaTicketPopupViewBase
{
    const int MAX_TICKET = 10;

    [Scene]
    SceneObject _itemThumbContainer,
        _useTicketAnchor,
        _diffTicketAnchor,
        _counterAnchor;

    [Scene]
    Label _itemName,
        _description,
        _quantityText;

    [Scene]
    Template<Counter> _counterTemplate;

    LabeledNumber _useTicket = null!;
    DiffNumber _diffTicket = null!;

    int Held => GachaTicketPopup!.CurrentTicket;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        CreateTicketDisplay();
        SetTitle();
        SetItemDetail();
        _counterTemplate.Create(_counterAnchor).Setup(1, Math.Min(Held, MAX_TICKET), SetTicketInfo, 1);
        return base.CreatePopup(data);
    }

    public void CreateTicketDisplay()
    {
        var factory = CommonUIFactory.Instance;
        _useTicket = factory.CreateLargeLabeledNumber(_useTicketAnchor, I18nHelper.Get("USE2"), LabelType.TICKET, null);
        _diffTicket = factory.CreateLargeDiffNumber(_diffTicketAnchor, I18nHelper.Get("OWN"), LabelType.TICKET, null);
    }

    public void SetTitle() => SetupTitle(I18nHelper.Get("TICKET"));

    public void SetItemDetail()
    {
        CommonUIFactory.Instance.CreateItemTicketThumb(new() { size = ItemThumbData.ThumbSize.Size210 }, _itemThumbContainer, null);
        _itemName.Text = I18nHelper.Get("GACHA_TICKET");
        _quantityText.Text = $"{Held:N0}";
    }

    public void SetTicketInfo(int useQuantity)
    {
        GachaTicketPopup!.UseQuantity = useQuantity;
        _useTicket.SetNumber(useQuantity);
        _diffTicket.SetNumber(Held, Held - useQuantity);
    }
}
