namespace Velto;

public enum ChacterVerticalAlignType
{
    TOP,
    MIDDLE,
    BOTTOM,
}
