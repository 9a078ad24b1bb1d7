namespace Velto;

/// <summary>The popups that a result page can ask for.</summary>
public enum BattleResultPopupType
{
    SKILL_FLASH,
    FRAGMENTS_OPEN,
    FRAGMENTS_CLEAR,
    SCORE_DETAIL,
}
