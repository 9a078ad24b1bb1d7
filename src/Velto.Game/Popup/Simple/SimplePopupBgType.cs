namespace Velto;

/// <summary>Frame of a simple popup: that of the menus or that of battles.</summary>
public enum SimplePopupBgType
{
    OUT_GAME,
    IN_GAME,
}
