namespace Velto;

/// <summary>Words to read, or a picture.</summary>
public enum ShowContentType
{
    NONE,
    CAPTION,
    OTHER,
}
