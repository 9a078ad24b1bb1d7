namespace Velto;

/// <summary>One step that a figure of the lobby can be told to take.</summary>
public enum GuildCommandType
{
    NONE = 0,
    WAIT = 1,
    EMOTION = 2,
    MAMP = 3,
    WALK = 4,
    RUN = 5,
    RANDOM_WALK = 99,
}
