namespace Velto;

/// <summary>Says how long the game is closed, and why.</summary>
public class MaintenancePopupView : MaintenancePopupViewBase
{
    [Scene]
    Label _durationText,
        _durationWarningText,
        _contentText,
        _characterSerfText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("MAINTENANCE_TITLE"));
        var close = new MainButtonData(MainButton.ButtonType.GRAY, I18nHelper.Get("CLOSE"), ExecuteClosePopup);
        var news = new MainButtonData(
            MainButton.ButtonType.ORANGE,
            I18nHelper.Get("CHECK_OUT_TWITTER"),
            static () => Screen.OpenInBrowser(VeltoConfig.TWITTER_URL)
        );
        _buttonTemplate?.AddFooterButton(VeltoConfig.TWITTER_URL.Length > 0 ? [close, news] : [close], true);
        _durationText.Text = CreateDurationString();
        _durationWarningText.Text = I18nHelper.Get("MAINTENANCE_TIME_MIGHT_VARY");
        _contentText.Text = MaintenancePopup!.Content ?? "";
        var overhang = Math.Max(0, _contentText.TextSize.Y - _contentText.Object.Size.Y);
        SetSize(_bg.Object.Size + new Vector2(0, overhang));
        _characterSerfText.Text = MaintenancePopup.Message ?? "";
        return base.CreatePopup(data);
    }

    string CreateDurationString()
    {
        var start = MaintenancePopup!.Start;
        var end = MaintenancePopup.End;
        var isKnown = end > DateUtils.ToDateTime(DateUtils.Now(), true);
        return I18nHelper.Get(
            "EVENT_TERM",
            DateTimeStringUtils.GetDateTimeString(start),
            isKnown ? DateTimeStringUtils.GetDateTimeStringWithoutYear(end) : I18nHelper.Get("MAINTENANCE_TIME_END_UNDETERMINED")
        );
    }
}
