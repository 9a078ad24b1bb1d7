namespace Velto;

/// <summary>Whether what a command shows must be taken away before the story goes on.</summary>
public enum HideContentNeed
{
    NONE,
    NEED,
    UNNEED,
}
