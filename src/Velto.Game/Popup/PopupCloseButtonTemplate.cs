namespace Velto;

/// <summary>The cross in the corner of a popup, and the area beside the popup, which closes it too.</summary>
public class PopupCloseButtonTemplate : Component
{
    [Scene(Optional = true)]
    VeltoButtonBase? _backgroundButton;
    public Vector2 _distanceFromCorner = new(-60, -53);

    /// <param name="closeButton">It stands on the frame, not in this area behind it.</param>
    public void Setup(VeltoButtonBase? closeButton, Action onClicked)
    {
        if (closeButton is { Object.Active: false })
            return; // where the player must choose, a tap beside the popup is no choice
        foreach (var button in (VeltoButtonBase?[])[closeButton, _backgroundButton])
        {
            button?.OnClickHandler = onClicked;
            button?.SetSeType(VeltoButtonBase.SeType.CANCEL);
        }
        SetupPosition(closeButton);
    }

    public void SetupPosition(VeltoButtonBase? closeButton)
    {
        if (closeButton.Live is null)
            return;
        closeButton!.Object.Anchor = Anchor.TopRight;
        closeButton.Object.Pivot = new(0.5f);
        closeButton.Object.Offset = _distanceFromCorner;
    }
}
