namespace Velto;

/// <summary>Whether a popup's button confirms or cancels.</summary>
public enum PopupFooterButtonElementExcuteType
{
    CANCEL,
    OK,
}
