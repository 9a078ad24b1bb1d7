namespace Velto;

/// <summary>How far the experience page has come.</summary>
public enum ExpContentState
{
    SHOW,
    LV_UP,
    POPUP,
    END,
}
