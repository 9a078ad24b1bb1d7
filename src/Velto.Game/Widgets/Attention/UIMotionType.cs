namespace Velto;

public enum UIMotionType
{
    WEAK,
    MEDIUM,
    STRONG,
}
