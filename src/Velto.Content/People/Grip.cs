namespace Velto.Content;

using static Numbers;

/// <summary>How a fist holds a weapon at rest: out of the thumb's side, along the forearm, into the palm.</summary>
readonly record struct Grip(Vector3 Thumb, Vector3 Along, Vector3 Palm)
{
    public static Grip Of(Skeleton bones, int side)
    {
        var letter = Figure.Letter(side);
        var along = Vector3.Normalize(bones.Place($"Skl_{letter}_Hand") - bones.Place($"Skl_{letter}_ForeArm"));
        return new(Across(Vector3.UnitZ, along), along, Across(new(-side, 0, 0), along));
    }
}
