namespace Velto;

/// <summary>A place, a turn or a scale in a script.</summary>
public class ADV3dVector3
{
    public float x,
        y,
        z;

    public ADV3dVector3() { }

    public ADV3dVector3(float x, float y, float z)
    {
        this.x = x;
        this.y = y;
        this.z = z;
    }

    public Vector3 ToVector3() => new(x, y, z);

    public static implicit operator ADV3dVector3(Vector3 v) => new(v.X, v.Y, v.Z);
}
