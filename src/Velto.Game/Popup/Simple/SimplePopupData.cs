namespace Velto;

/// <summary>A popup with a text and nothing else.</summary>
public class SimplePopupData : GenericPopupData
{
    public string? BodyText;
    public SimplePopupBgType BGType;
    public SimplePopupType SimplePopupType;

    /// <summary>Colours of a background with a gradient.</summary>
    public Color[] GradientColors = [];

    /// <summary>Leaves only the buttons below to close it.</summary>
    public bool DisableCloseButton;

    /// <summary>(0, 0) lets the popup follow its text.</summary>
    public Vector2 PopupSize { get; set; }
    public bool IsPopupSizeSpecified => PopupSize != Vector2.Zero;
}
