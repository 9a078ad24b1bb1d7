namespace Velto;

/// <summary>What a balloon over a player's head shows.</summary>
public enum Emotion
{
    HAPPY,
    EXCLAMATION,
    AMAZED,
    YEARING,
}
