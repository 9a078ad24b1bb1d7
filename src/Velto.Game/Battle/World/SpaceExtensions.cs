namespace Velto;

/// <summary>Directions and turns, as placing and filming a battle needs them.</summary>
public static class SpaceExtensions
{
    extension(Vector3 vector)
    {
        /// <summary>Of length 1; zero stays zero.</summary>
        public Vector3 Direction => vector.LengthSquared() > 1e-10f ? Vector3.Normalize(vector) : Vector3.Zero;

        /// <summary>The level direction to the left of it.</summary>
        public Vector3 Side => Vector3.Cross(vector, Vector3.UnitY).Direction;

        /// <summary>Read as degrees about the three axes.</summary>
        public Quaternion AsTurn => Turn.Degrees(vector);
    }

    extension(SceneObject node)
    {
        public Vector3 Forward => Vector3.TransformNormal(Vector3.UnitZ, node.World).Direction;

        public Quaternion WorldRotation
        {
            get => node.Parent is { } parent ? parent.WorldRotation * node.Rotation : node.Rotation;
            set => node.Rotation = node.Parent is { } parent ? Quaternion.Inverse(parent.WorldRotation) * value : value;
        }
    }
}
