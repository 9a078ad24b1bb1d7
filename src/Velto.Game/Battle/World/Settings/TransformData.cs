namespace Velto;

/// <summary>Where a user stands after a wave or at the result.</summary>
public class TransformData
{
    public Vector3 _pos;
    public Vector3 angle;

    Vector3 _offsetPos;

    public Vector3 Pos => _pos + _offsetPos;

    public void SetOffset(Vector3 pos) => _offsetPos = pos;
}
