namespace Velto;

/// <summary>How far the reward page has come; at POPUP_END a small popup waits for its tap.</summary>
public enum RewardContentState
{
    SHOW,
    TWEENING,
    POPUP,
    POPUP_END,
    END,
}
