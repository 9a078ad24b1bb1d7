namespace Velto;

/// <summary>What a Work is doing; screens wait for IDLE before they read it.</summary>
public enum WorkStatus
{
    IDLE,
    CHANGING,
    EXECUTE_WAIT,
    EXECUTE_ERROR,
}
