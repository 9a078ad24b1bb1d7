namespace Velto;

/// <summary>Covers the whole canvas, which always has the shape of the design.</summary>
public class RectFit : Component
{
    protected override void OnWake() => Execute();

    public void Execute() => Object.Size = Screen.Size;
}
