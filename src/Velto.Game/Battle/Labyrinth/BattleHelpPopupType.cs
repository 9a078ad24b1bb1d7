namespace Velto;

/// <summary>The pages that a labyrinth battle can open.</summary>
public enum BattleHelpPopupType
{
    CHARGE_CONNECT,
    HOW_TO_PLAY,
    TUTORIAL,
}
