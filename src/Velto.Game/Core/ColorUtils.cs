namespace Velto;

/// <summary>Colours as text, and for whole trees.</summary>
public static class ColorUtils
{
    public static string ColorToString(Color c, bool isAlpha, bool isAddSharp)
    {
        var text = $"{(int)(c.R * 255):X2}{(int)(c.G * 255):X2}{(int)(c.B * 255):X2}";
        if (isAlpha)
            text += $"{(int)(c.A * 255):X2}";
        return isAddSharp ? "#" + text : text;
    }

    /// <summary>Every graphic keeps its own opacity.</summary>
    public static void SetColorRecursive(SceneObject target, Color color)
    {
        foreach (var graphic in target.AllBelow<Graphic>())
            graphic.Color = color with { A = graphic.Color.A };
    }
}
