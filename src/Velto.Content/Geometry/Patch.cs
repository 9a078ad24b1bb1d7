namespace Velto.Content;

/// <summary>A rectangle on a picture that a surface is painted with, 0 to 1 across and down.</summary>
readonly record struct Patch(Vector2 Corner, Vector2 Size)
{
    // A hair's breadth inside, or the neighbours on the picture would shine through at the seams.
    public Vector2 At(float u, float v) => Corner + (new Vector2(0.01f) + new Vector2(u, v) * 0.98f) * Size;

    /// <summary>One point for the whole surface: plain colours stay plain also where the picture is shown small.</summary>
    public Patch Middle => new(Corner + Size / 2, Vector2.Zero);
}
