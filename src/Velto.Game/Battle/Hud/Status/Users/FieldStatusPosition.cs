namespace Velto;

/// <summary>How far from an enemy's head its panel lies.</summary>
public class FieldStatusPosition
{
    public Vector2 offset;
}
