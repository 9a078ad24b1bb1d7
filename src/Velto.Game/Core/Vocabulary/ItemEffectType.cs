namespace Velto;

/// <summary>What using an item does.</summary>
public enum ItemEffectType
{
    NONE,
    STAMINA_FULL,
    STAMINA_HALF,
}
