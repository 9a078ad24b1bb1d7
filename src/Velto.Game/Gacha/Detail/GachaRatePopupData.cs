namespace Velto;

/// <summary>Tells the rates of a draw.</summary>
[Spare]
public class GachaRatePopupData
{
    public required GachaAppearancePopupData AppearanceData { get; set; }
}
