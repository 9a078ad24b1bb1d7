namespace Velto;

public partial class UIAnchor : Component
{
    /// <summary>In parts of the canvas.</summary>
    public Vector2 Ratio { get; set { field = value; Object.Position = new(value * Screen.Size, 0); } }
}
