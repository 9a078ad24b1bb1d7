namespace Velto;

/// <summary>The way of a move that goes with a turn.</summary>
public class MoveInfo
{
    public ADV3dDefine.MoveType type;
    public Vector3 goalPos;
    public float duration;
    public bool isLookAt = true;
}
