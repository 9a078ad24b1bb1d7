namespace Velto;

/// <summary>What the camera keeps in sight on its path.</summary>
public class ChaseData
{
    public ChaseTarget chaseTarget;
    public List<TransformAnimation> animations = [];
    public Vector3 offset;
}
