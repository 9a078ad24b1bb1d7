namespace Velto;

/// <summary>The side of a feature that is shown: somebody, or what he brings.</summary>
public enum FeatureMode
{
    CHARACTER,
    WEAPON,
}
