namespace Velto;

/// <summary>Carried by every popup; nothing depends on it.</summary>
public enum PopupType
{
    UNSUPPORTED,
}
