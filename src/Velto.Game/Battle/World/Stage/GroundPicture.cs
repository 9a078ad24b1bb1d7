namespace Velto;

/// <summary>Lays flat pictures on the arena's ground.</summary>
static class GroundPicture
{
    public const float PIXELS_PER_METRE = 100,
        HEIGHT = 0.01f;

    /// <summary>Its top then points along the parent's +z.</summary>
    public static void Lay(SceneObject picture)
    {
        picture.Scale = new(1 / PIXELS_PER_METRE);
        picture.Rotation = Turn.Degrees(90, 0, 0);
    }
}
