namespace Velto;

/// <summary>What an empty list of weapons says.</summary>
public enum NoContentTextType
{
    /// <summary>That there are none of this kind.</summary>
    NO_CONTENTS,

    /// <summary>That the whole shelf is empty, and what to do about it.</summary>
    INDUCTUION,
}
