namespace Velto.Content;

/// <summary>How somebody gets to a new place.</summary>
/// <param name="Heading">Degrees, on the way.</param>
readonly record struct Walk(ADV3dDefine.MoveType Gait, Walk.Aim Way, float Heading, float Seconds)
{
    public enum Aim
    {
        To,
        By,
        Off,
    }
}
