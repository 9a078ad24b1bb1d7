namespace Velto;

/// <summary>A colour in a script.</summary>
public class ADV3dVector4
{
    public float x,
        y,
        z,
        w;

    public ADV3dVector4() { }

    public ADV3dVector4(float x, float y, float z, float w)
    {
        this.x = x;
        this.y = y;
        this.z = z;
        this.w = w;
    }

    public Color ToColor() => new(x, y, z, w);

    public static implicit operator ADV3dVector4(Color c) => new(c.R, c.G, c.B, c.A);
}
