namespace Velto;

/// <summary>What the battle's camera is busy with.</summary>
public enum CameraState
{
    NONE,
    BATTLE,
    SPECIAL,
    WAVE_RESULT,
    WAVE_START,
    QUEST_RESULT,
    QUEST_LAST_ATTACK,
    CHANGE_TARGET,
    EXBOSS_WAVE_START,
    EXBOSS_WAVE_BATTLE,
}
