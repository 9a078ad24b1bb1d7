namespace Velto;

/// <summary>All that the player of a story knows of a command. At NEXT_STEP_ACCEPT it still plays, but a tap may leave it.</summary>
public enum CommandState
{
    NONE,
    BEFORE,
    PLAYING,
    NEXT_STEP_ACCEPT,
    COMPLETE,
}
