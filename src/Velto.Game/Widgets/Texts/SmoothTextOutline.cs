namespace Velto;

/// <summary>Draws an even outline around the text beside it.</summary>
[Spare]
public class SmoothTextOutline : Component
{
    public Color effectColor = Color.Black;

    /// <summary>How far it reaches beyond the letters, in canvas pixels.</summary>
    public float effectDistance = 2;

    protected override void OnEnabled()
    {
        var text = Object.GetOrAdd<Label>();
        // The engine gives an outline as a part of the letters' size, of which half lies behind them.
        text.Style = text.Style with
        {
            OutlineColor = effectColor,
            Outline = 2 * effectDistance / text.Style.Size,
        };
    }

    protected override void OnDisabled()
    {
        if (Object.Get<Label>() is { } text)
            text.Style = text.Style with { Outline = 0 };
    }
}
