namespace Velto.Workshop;

static class TermsPopupSamples
{
    [Sample]
    static void New(TermsPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}

static class SelectMigrationPopupSamples
{
    [Sample]
    static void Two(SelectMigrationPopupViewModel popup) =>
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("DATA_TAKE_OVER"), ButtonType = PopupFooterButtonType.CLOSE };
}

static class MaintenancePopupSamples
{
    [Sample]
    static void Known(MaintenancePopupViewModel popup) => Fill(popup, DateUtils.NowDateTime().AddHours(5));

    [Sample]
    static void Open(MaintenancePopupViewModel popup) => Fill(popup, default);

    static void Fill(MaintenancePopupViewModel popup, DateTime end)
    {
        popup.PopupData = new GenericPopupData();
        popup.Start = DateUtils.NowDateTime().AddHours(-1);
        popup.End = end;
        popup.Content = "The ferry gets a new boiler, and the map gets two islands that were missing.";
        popup.Message = "Have some tea. By the time it is cold, we are back.";
    }
}

static class OptionPassCodeGeneratePopupSamples
{
    [Sample]
    static void Fresh(OptionPassCodeGeneratePopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData();
        popup.UserId = "7fQ2mXa94KdT";
    }
}

static class OptionPassCodeInputPopupSamples
{
    [Sample]
    static void Empty(OptionPassCodeInputPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}
