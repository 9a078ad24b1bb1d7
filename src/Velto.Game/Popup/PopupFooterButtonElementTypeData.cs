namespace Velto;

/// <summary>A button below a popup.</summary>
public class PopupFooterButtonElementTypeData
{
    public string Label = "";
    public PopupFooterButtonElementExcuteType ExecuteType;
    public MainButton.ButtonType Color;
}
