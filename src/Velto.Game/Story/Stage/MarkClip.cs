namespace Velto;

/// <summary>How a mark over a head moves.</summary>
public enum MarkClip
{
    None,
    Pop,
    Throb,
    Sway,
    Drip,
    Shiver,
    Appear,
}
