namespace Velto.Content;

/// <summary>Where a story's camera stands and what it looks at.</summary>
readonly record struct Framing(Vector3 Eye, Vector3 At)
{
    /// <summary>Half of what is seen at a distance of 1.</summary>
    public static readonly float Up = MathF.Tan(float.DegreesToRadians(ADV3dCameraManager.FIELD_OF_VIEW / 2)),
        Across = Up * Screen.Size.X / Screen.Size.Y;

    /// <summary>Degrees around what it looks at; 0 is from the front.</summary>
    public float Bearing => float.RadiansToDegrees(MathF.Atan2(Eye.X - At.X, Eye.Z - At.Z));

    /// <summary>From -1 to 1 across and up the picture, and the distance.</summary>
    public Vector3 Project(Vector3 point)
    {
        var seen = Vector3.Transform(point - Eye, Quaternion.Inverse(Turn.Towards(At - Eye)));
        return new(seen.X / seen.Z / Across, seen.Y / seen.Z / Up, seen.Z);
    }
}
