namespace Velto;

/// <summary>The turn that goes with a move.</summary>
public class RotateInfo
{
    public Vector3 angle;
    public float duration;
}
