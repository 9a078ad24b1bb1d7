namespace Velto;

/// <summary>Marks a mesh of a stage as moving.</summary>
public class StageAnimationParam
{
    public string motName = "";

    /// <summary>Widths and heights of its picture in a second.</summary>
    public Vector2 uvScroll;
}
