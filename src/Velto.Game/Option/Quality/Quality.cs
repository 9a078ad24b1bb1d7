namespace Velto;

/// <summary>Step of the drawing quality that the player chooses.</summary>
public enum Quality
{
    HIGH,
    MIDDLE,
    LOW,
}
