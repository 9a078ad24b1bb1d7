namespace Velto;

/// <summary>The usual buttons below a popup.</summary>
public enum PopupFooterButtonType
{
    NONE,
    CONFIRM_ACCEPT,
    CONFIRM_OK,
    YES_NO,
    CLOSE,
    OK,
}
