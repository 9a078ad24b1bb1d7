namespace Velto;

/// <summary>Heights that the screens between header and footer keep free.</summary>
public static class OutGameConfig
{
    public const float HEADER_HEIGHT = 117,
        HEAD_LIST_Y = 121,
        FOOTER_HEIGHT = 170;
}
