namespace Velto.Workshop;

static class SimplePopupSamples
{
    [Sample]
    static void Question(SimplePopupViewModel vm) =>
        vm.PopupData = new SimplePopupData
        {
            Title = "Return to the title",
            BodyText = "Your progress is saved.\nDo you want to leave the isles for today?",
            ButtonType = PopupFooterButtonType.YES_NO,
        };

    [Sample]
    static void Warning(SimplePopupViewModel vm) =>
        vm.PopupData = new SimplePopupData
        {
            SimplePopupType = SimplePopupType.SIMPLE_CAUTION,
            BodyText = "The connection was lost.",
            ButtonType = PopupFooterButtonType.OK,
            DisableCloseButton = true,
        };

    [Sample]
    static void InBattle(SimplePopupViewModel vm) =>
        vm.PopupData = new SimplePopupData
        {
            SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE,
            BodyText = "You have no room for another friend.",
            ButtonType = PopupFooterButtonType.CLOSE,
            BGType = SimplePopupBgType.IN_GAME,
        };

    [Sample]
    static void Untitled(SimplePopupViewModel vm) =>
        vm.PopupData = new SimplePopupData
        {
            SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE,
            BodyText = "A new day has begun.",
            ButtonType = PopupFooterButtonType.OK,
        };
}
