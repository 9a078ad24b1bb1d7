namespace Velto;

/// <summary>One step of a camera path.</summary>
public class TransformAnimation
{
    public Vector3 position;
    public Vector3 angles;
    public float duration;
    public Ease ease;
}
