namespace Velto;

/// <summary>Asks whether to draw, or leads to the shop.</summary>
public class GachaDrawPopupData
{
    public GachaUseType UseType { get; set; }
    public int DrawCount { get; set; }
    public int NeedValue { get; set; }
    public int CurrentValue { get; set; }
    public ButtonType ReturnButtonType { get; set; }
    public string SpecialTicketName { get; set; } = "";
    public string GachaId { get; set; } = "";
    public LoadAssetBundleInfo? abInfo { get; set; }

    public enum ButtonType
    {
        CANCEL,
        CONFIRM,
        SHOP,
    }
}
