namespace Velto;

/// <summary>Covers the whole canvas, which always has the shape of the design.</summary>
[Spare]
public class RectFit : Component
{
    /// <summary>Width to height.</summary>
    public const float BASE_RATIO = 9 / 16f;

    protected override void OnWake() => Execute();

    public void Execute() => Object.Size = new(Screen.Size.Y * BASE_RATIO, Screen.Size.Y);
}
