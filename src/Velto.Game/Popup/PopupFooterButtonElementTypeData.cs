namespace Velto;

/// <summary>A button below a popup.</summary>
public class PopupFooterButtonElementTypeData
{
    public string Label = "";
    public PopupFooterButtonElementExcuteType ExecuteType;
    public MainButton.ButtonType Color;

    /// <summary>The way back on the left, the way on at the right.</summary>
    public static List<PopupFooterButtonElementTypeData> Choice(string cancelKey, string okKey) =>
        [
            new()
            {
                ExecuteType = PopupFooterButtonElementExcuteType.CANCEL,
                Label = I18nHelper.Get(cancelKey),
                Color = MainButton.ButtonType.GRAY,
            },
            new()
            {
                ExecuteType = PopupFooterButtonElementExcuteType.OK,
                Label = I18nHelper.Get(okKey),
                Color = MainButton.ButtonType.ORANGE,
            },
        ];
}
