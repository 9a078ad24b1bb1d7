namespace Velto;

/// <summary>Fading for the gacha's presentation; no extension method, or calls could not choose between the two.</summary>
[Spare]
public static class GachaExtensions
{
    public static void SetUIAlpha(Graphic graphic, float alphaValue) => graphic.SetUIAlpha(alphaValue);
}
