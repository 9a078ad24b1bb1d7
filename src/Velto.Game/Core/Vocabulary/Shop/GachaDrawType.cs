namespace Velto;

/// <summary>Whether ten draws come at once or one by one.</summary>
public enum GachaDrawType
{
    BULK,
    CONTINUOUS,
}
