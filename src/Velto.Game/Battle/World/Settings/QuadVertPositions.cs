namespace Velto;

/// <summary>The corners of a quad, clockwise from the left top.</summary>
public class QuadVertPositions
{
    public Vector3 LtPos;
    public Vector3 RtPos;
    public Vector3 RbPos;
    public Vector3 LbPos;
}
