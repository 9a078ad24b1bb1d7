namespace Velto;

/// <summary>A graphic of a button with the colour that it has while nothing happens.</summary>
public class VeltoButtonBaseAnimationTargetInfo(Graphic target, Color defaultColor)
{
    public readonly Graphic Target = target;
    public Color DefaultColor = defaultColor;
    Color _shown = defaultColor;

    /// <summary>Somebody else has given it another colour since the button did.</summary>
    public bool IsRecoloured => Target.Color != _shown;

    public void Show(Color color)
    {
        Target.Color = color;
        _shown = Target.Color; // as it keeps it
    }
}
