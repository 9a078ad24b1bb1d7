namespace Velto;

/// <summary>Where a guild emblem comes from.</summary>
public enum EmblemType
{
    DEFAULT,
    REWARD,
}
