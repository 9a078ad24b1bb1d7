namespace Velto;

/// <summary>A pose of the map's camera, and how each of its parts gets there.</summary>
public class MapCameraTransformInfo
{
    public Vector3 position;

    /// <summary>In degrees.</summary>
    public Vector3 rotation;
    public Ease xEase = Ease.InOutQuad,
        yEase = Ease.InOutQuad,
        zEase = Ease.InOutQuad,
        rotationEase = Ease.InOutQuad;

    public Quaternion Facing => Turn.Degrees(rotation);

    public MapCameraTransformInfo Clone() => (MapCameraTransformInfo)MemberwiseClone();

    /// <summary>The same, moved sideways.</summary>
    public MapCameraTransformInfo AtX(float x) => Over(new(x, position.Z));

    /// <summary>The same above a place of the map.</summary>
    public MapCameraTransformInfo Over(Vector2 place)
    {
        var pose = Clone();
        pose.position = new(place.X, position.Y, place.Y);
        return pose;
    }
}
