/*
 * Tells an IBattleShow which phase to present, from joining to game over.
 */
namespace Velto;

/// <summary>What a battle shows.</summary>
public enum BattleState
{
    NONE,
    INIT,
    JOIN,
    WAVE_START,
    WAVE_BATTLE,
    WAVE_RESULT,
    QUEST_RESULT,
    QUEST_CONTINUE_WAIT,
    QUEST_GAMEOVER,
}
