namespace Velto;

/// <summary>Edges the text beside it in white while its letters are red, which a dark edge would swallow.</summary>
public class LightEdge : Component
{
    const float LeastGreen = 0.35f;

    Label Text => field = field.Live ?? Object.Get<Label>()!;
    TextStyle DarkEdged => field ??= Text.Style;
    TextStyle LightEdged => field ??= DarkEdged with { OutlineColor = Color.White };

    protected override void OnLateFrame() => Text.Style = Text.Color.G < LeastGreen ? LightEdged : DarkEdged;
}
