namespace Velto.Workshop;

static class SimplePopupSamples
{
    [Sample] static void Question(SimplePopupViewModel popup) => popup.PopupData = new SimplePopupData
    {
        Title = "Sell the boathook?", BodyText = "It has served you well.\nThe merchant offers 400 solka and a pitying look.", ButtonType = PopupFooterButtonType.YES_NO,
    };

    [Sample] static void Caution(SimplePopupViewModel popup) => popup.PopupData = new SimplePopupData
    {
        SimplePopupType = SimplePopupType.SIMPLE_CAUTION, BodyText = "This can't be undone.", ButtonType = PopupFooterButtonType.OK,
    };

    [Sample] static void Message(SimplePopupViewModel popup) => popup.PopupData = new SimplePopupData
    {
        SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE, BodyText = "A new day has begun on the isles.\nThe game returns to the title.", ButtonType = PopupFooterButtonType.CLOSE,
    };
}
