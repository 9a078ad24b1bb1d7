namespace Velto;

/// <summary>Whether the background comes or goes.</summary>
public enum DynamicBgActionType
{
    START,
    END,
}
