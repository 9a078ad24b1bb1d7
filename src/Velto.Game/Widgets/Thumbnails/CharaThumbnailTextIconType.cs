namespace Velto;

public enum CharaThumbnailTextIconType
{
    NULL,
    NEW,
    FRIEND,
    LIMITBREAK,
    LEADER,
}
