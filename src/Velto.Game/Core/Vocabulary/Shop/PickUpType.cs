namespace Velto;

/// <summary>How featured characters of a draw are shown.</summary>
public enum PickUpType
{
    SINGLE,
    MULTIPLE,
}
