namespace Velto;

/// <summary>How the player left a <see cref="TextInput"/>.</summary>
public enum TypingEnd
{
    /// <summary>A tap on something else; also when the game took the focus or the field away.</summary>
    Elsewhere,
    Return,
    Escape,
}
