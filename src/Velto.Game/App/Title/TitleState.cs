namespace Velto;

/// <summary>The two latter make the title screen answer taps again.</summary>
public enum TitleState
{
    INIT,
    LOAD_NEXT_SCENE_PROCESS_ERROR,
    RELOADED,
}
