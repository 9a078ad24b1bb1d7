namespace Velto;

/// <summary>A short question over a movie.</summary>
public class LandscapePopup : LandscapePopupViewBase
{
    [Scene]
    Label _bodyText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _bodyText.Text = (data as SimplePopupData)?.BodyText ?? "";
        HideTitle();
        return base.CreatePopup(data);
    }
}
