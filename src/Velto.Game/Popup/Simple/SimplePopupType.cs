namespace Velto;

/// <summary>Title of a simple popup.</summary>
public enum SimplePopupType
{
    SIMPLE_TITLE,
    SIMPLE_NO_TITLE,
    SIMPLE_CAUTION,
}
