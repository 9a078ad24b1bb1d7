namespace Velto;

/// <summary>What the tutorial's screen waits for.</summary>
[Spare]
public enum TutorialState
{
    SHOW_TERMS_POPUP,
    DECK_GET_KELMORA,
    DECK_TAP_EDIT,
    DECK_TAP_RECOMMEND,
    DECK_TAP_RECOMMEND_SET,
    DECK_KELMORA_SET,
    DECK_SHOW_SUMMARY,
    DECK_ENDMESSAGE,
    TOROPHY1,
    END,
}
