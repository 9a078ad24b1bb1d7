namespace Velto;

/// <summary>A graphic of a button with the colour that it has while nothing happens.</summary>
public class VeltoButtonBaseAnimationTargetInfo(Graphic target, Color defaultColor)
{
    public readonly Graphic Target = target;
    public Color DefaultColor = defaultColor;
}
