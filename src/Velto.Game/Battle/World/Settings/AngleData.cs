namespace Velto;

/// <summary>In which direction from its character a number is shown, and how far.</summary>
public class AngleData
{
    public float angle;
    public float distanceRatio = 1;
}
