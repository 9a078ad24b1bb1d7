namespace Velto;

/// <summary>The three steps of the enhance screen.</summary>
public enum WeaponEnhanceSubContentType
{
    TOP,
    MATERIALS,
    ANIMATION,
}
