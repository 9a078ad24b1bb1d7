namespace Velto;

/// <summary>The order in which the transparent parts of a stage are drawn; each value is its queue.</summary>
public enum TransparentRenderType
{
    COVER = 2998,
    RAINBOW = 2999,
    NONE = 3000,
    CLOUD = 3010,
    FAR = 3020,
    GIMMICK = 3025,
    NEAR = 3030,
}
