namespace Velto;

/// <summary>A picture that covers the whole canvas and keeps its shape.</summary>
[Spare]
public class Background : Component
{
    protected override void OnFirstFrame()
    {
        var scale = MathF.Max(Screen.Size.X / Object.Size.X, Screen.Size.Y / Object.Size.Y);
        Object.Scale = new(scale, scale, 1);
    }
}
