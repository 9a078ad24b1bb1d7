namespace Velto;

/// <summary>Whose chances are shown: of all draws or of the guaranteed one.</summary>
public enum GachaRatioType
{
    DEFAULT,
    FIXED,
}
