namespace Velto.Content;

/// <summary>A creature that isn't human: its own bones, one painted mesh, and its poses.</summary>
abstract class Beast
{
    public Skeleton Bones { get; } = new();
    public PaintedMesh Mesh { get; }
    protected Hide Hide { get; }

    protected Beast(Hide hide)
    {
        Hide = hide;
        Mesh = new(Bones);
    }

    /// <summary>Degrees each bone leans, turns and tilts, and how far it moves.</summary>
    public sealed class Pose : Dictionary<string, (Vector3 Turn, Vector3 Move)>
    {
        public void Add(string bone, float lean, float turn = 0, float tilt = 0, float x = 0, float y = 0, float z = 0) => this[bone] = (new(lean, turn, tilt), new(x, y, z));
    }

    public abstract Pose Idle { get; }
    /// <summary>A quick blow with one side, and how it is wound up.</summary>
    public abstract Pose Attack { get; }
    public abstract Pose WindUp { get; }
    /// <summary>As large as it can make itself, and come down from there with all its weight.</summary>
    public abstract Pose Rear { get; }
    public abstract Pose Slam { get; }
    public abstract Pose Hurt { get; }
    public abstract Pose Dead { get; }
    /// <summary>Running, one half of the step; the other is its mirror.</summary>
    public abstract Pose Run { get; }
    /// <summary>Seconds of one breath: the heavy are slow.</summary>
    public virtual float Breath => 1.6f;

    protected static readonly int[] Sides = [1, -1];

    protected int Bone(string name, string parent, float x, float y, float z)
    {
        Bones.Add(name, parent, new(x, y, z));
        return Bones[name];
    }

    /// <summary>A claw, tooth or toe.</summary>
    protected void Spike(Vector3 from, Vector3 to, float width, Vector3 color, int bone, float line = 0.8f) =>
        Mesh.Add(Solid.Swept([from, to], [width, 0.002f], null, null, 6, 3), new Paint(color) { Finish = new(0, line) }, bone);
}
