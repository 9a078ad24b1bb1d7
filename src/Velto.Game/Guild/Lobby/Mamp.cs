namespace Velto;

/// <summary>What a figure of the lobby shows that it feels. The value is the place of its picture.</summary>
public enum Mamp
{
    AMAZED,
    ANGRY,
    EXCLAMATION,
    SING,
    HAPPY,
    HEART,
    IMPATIENCE,
    PANIC,
    QUESTION,
    SILENCE,
    SURPRISE,
    YEARING,
}
