namespace Velto;

/// <summary>Tells the rates of a draw.</summary>
public class GachaRatePopupData
{
    public required GachaAppearancePopupData AppearanceData { get; set; }
}
