namespace Velto;

/// <summary>Begin to defend, or stop.</summary>
public enum DefenseState
{
    EXECUTE,
    CANCEL,
}
