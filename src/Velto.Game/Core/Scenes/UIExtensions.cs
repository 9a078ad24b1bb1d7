namespace Velto;

/// <summary>Fades one graphic without what lies below it.</summary>
[Spare]
public static class UIExtensions
{
    public static void SetUIAlpha(this Graphic graphic, float alphaValue) => graphic.Alpha = alphaValue;
}
