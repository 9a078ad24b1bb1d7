namespace Velto.Workshop;

static class GachaDrawPopupSamples
{
    [Sample]
    static void Enough(GachaDrawPopupViewModel popup) => Ask(popup, GachaUseType.STONE, 50, 1250);

    [Sample]
    static void Short(GachaDrawPopupViewModel popup) => Ask(popup, GachaUseType.PAID_STONE, 50, 12);

    internal static void Ask(GachaDrawPopupViewModel popup, GachaUseType useType, int need, int held)
    {
        popup.DrawPopupData = new()
        {
            UseType = useType,
            DrawCount = 10,
            NeedValue = need,
            CurrentValue = held,
        };
        popup.PopupData = new GenericPopupData();
    }
}

static class GachaTicketPopupSamples
{
    [Sample]
    static void TwentyFive(GachaTicketPopupViewModel popup)
    {
        popup.CurrentTicket = 25;
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("CONFIRM"), ButtonType = PopupFooterButtonType.CONFIRM_OK };
    }
}
