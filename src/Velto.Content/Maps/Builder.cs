/*
 * Puts up houses, towers, tents, mills and other small things by adding painted solids to the
 * scenery it is given, and keeps no state besides that scenery. Buildings such as House, Tent and
 * Mill take a spot on the ground and a size, from which their main measures follow by factors.
 * Canopy serves both Tent and Umbrella, Pole does masts and sails' arms, and Chimney ends in
 * Smoke. House draws from the scenery's Chance, so adding a house or changing the order of calls
 * can alter what later draws give.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The small buildings of the maps. Their fronts face +z.</summary>
sealed class Builder(Scenery place)
{
    public static readonly Vector3 Plaster = Paint.Of(0xFAF2E2),
        Timber = Paint.Of(0x9A6C4A),
        Iron = Paint.Of(0x5A5668),
        Gold = Paint.Of(0xF6CB62);
    static readonly Vector3 Pane = Paint.Of(0x35557F);

    public Scenery Place => place;

    public void House(float x, float z, float size, uint roof, float turn = 0.3f, float length = 1.25f, uint wall = 0xFAF2E2)
    {
        // Scale, then turn, then move: in any order with the move earlier, the house would swing
        // round the middle of the map or land at a scaled spot.
        var at = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, 0, z);
        var half = length / 2;
        Box(new(0, 0.4f, 0), new(length, 0.8f, 0.9f), Paint.Of(wall));
        // Door and window are centred on the front wall at z = 0.45, so half of their 0.04
        // thickness stands out and stays visible.
        Box(new(-length * 0.2f, 0.24f, 0.45f), new(0.24f, 0.48f, 0.04f), Timber * 0.8f);
        Box(new(length * 0.22f, 0.42f, 0.45f), new(0.24f, 0.22f, 0.04f), Pane);
        Box(new(half * 0.5f, 1.25f, -0.1f), new(0.18f, 0.5f, 0.18f), Paint.Of(0xC9B8A8));
        // The roof reaches 0.1 past the end walls and 0.13 past front and back, and its eaves at
        // 0.76 sit below the wall top at 0.8, so no gap shows.
        place.Things.Add(
            Gable(half + 0.1f, 0.58f, 0.76f, 1.36f).Moved(at),
            Matt(Paint.Of(roof) * place.Chance.Between(0.92f, 1.08f), 1, 0.9f, 1.12f, size * 0.7f, size * 1.4f)
        );
        // Shadows in this class are shifted towards -x; a new building should do the same, or the
        // light would seem to come from two sides.
        place.Shadow(x - size * 0.15f, z + size * 0.05f, size * length * 0.9f, size * 0.8f);

        // Only the middle goes through the matrix; Block takes size and turn separately.
        void Box(Vector3 middle, Vector3 extent, Vector3 color) =>
            place.Block(Vector3.Transform(middle, at), extent * size, color, 0, turn);
    }

    static Solid Gable(float half, float deep, float eaves, float ridge)
    {
        var roof = new Solid();
        // Points 0 to 2 are front eave, ridge and back eave at the -x end, 3 to 5 the same at +x.
        // The ridge is shortened to 0.86, so the ends lean inwards.
        foreach (var x in (float[])[-half, half])
            roof.Points.AddRange([new(x, eaves, deep), new(x * 0.86f, ridge, 0), new(x, eaves, -deep)]);
        // The second end runs 3, 5, 4 because it is the mirror image of the first; in the same
        // order it would face into the roof. The squares are front slope, back slope and
        // underside.
        roof.Triangles.AddRange([0, 1, 2, 3, 5, 4]);
        roof.Square(0, 3, 4, 1);
        roof.Square(1, 4, 5, 2);
        roof.Square(2, 5, 3, 0);
        return roof.FacingOut();
    }

    /// <summary>Left and right of a landmark, leaving the view of it free.</summary>
    public void Houses(uint roof, uint other, uint wall = 0xFAF2E2)
    {
        // Houses diagonally across share a roof colour: back left and front right have x * z above
        // 0 and get roof, the other two get other. The turns change sign with x, so all four
        // fronts look towards the middle.
        foreach (
            var (x, z, size, turn) in ((float, float, float, float)[])
                [(-1.02f, -0.3f, 0.52f, 0.45f), (1.04f, -0.22f, 0.54f, -0.4f), (-0.86f, 0.62f, 0.46f, 0.25f), (0.9f, 0.68f, 0.44f, -0.3f)]
        )
            House(x, z, size, x * z > 0 ? roof : other, turn, wall: wall);
    }

    public void Tower(float x, float z, float radius, float high, uint roof, uint wall = 0xFAF2E2, float pointed = 2.4f)
    {
        place.Tower(x, 0, z, radius, high, Paint.Of(wall), Paint.Of(roof), pointed);
        place.Shadow(x - radius * 0.4f, z, radius * 2, radius * 1.7f);
    }

    public void Gate(float x, float z, float radius, Vector3 color)
    {
        place.Things.Add(Hoop(radius, radius * 0.2f, 0.5f).Moved(x, radius * 1.1f, z), Matt(color));
        // The posts rise from the ground to 1.2 radius, just past the hoop's middle at 1.1.
        foreach (var side in (float[])[-radius, radius])
            place.Block(new(x + side, radius * 0.6f, z), new(radius * 0.5f, radius * 1.2f, radius * 0.5f), color);
        place.Things.Add(
            Solid.Turned(8, (0, radius * 0.3f), (radius * 0.25f, radius * 0.2f), (radius * 0.45f, 0.01f)).Moved(x, radius * 1.4f, z),
            Paint.Flat(Gold, 0.4f)
        );
    }

    public void Tent(float x, float z, float size, uint color)
    {
        place.Things.Add(Solid.Turned(8, (0, size * 0.56f), (size * 0.5f, size * 0.52f)).Moved(x, 0, z), Matt(Plaster));
        Canopy(new(x, size * 0.48f, z), size * 0.68f, size * 0.75f, color);
        place.Block(new(x, size * 0.2f, z + size * 0.53f), new(size * 0.3f, size * 0.4f, 0.03f), Pane, 0);
        place.Shadow(x - size * 0.1f, z, size * 0.9f, size * 0.8f);
    }

    public void Umbrella(float x, float z, float size, uint color)
    {
        Pole(new(x, 0, z), new(x, size * 1.5f, z), size * 0.04f, Timber);
        Canopy(new(x, size * 1.05f, z), size * 0.66f, size * 0.36f, color);
        place.Shadow(x - size * 0.15f, z, size * 0.7f, size * 0.55f);
    }

    void Canopy(Vector3 at, float radius, float high, uint color)
    {
        // Must be even, or two stripes of one colour would meet where the round closes.
        const int STRIPES = 10;
        for (var i = 0; i < STRIPES; i++)
        {
            var stripe = new Solid();
            // Rim, bend, bend, rim and tip. The bend at 0.6 of the radius is 0.62 up, where a
            // straight slope would be at 0.4, so the cloth bulges.
            stripe.Points.AddRange([Rib(i, 1, 0), Rib(i, 0.6f, 0.62f), Rib(i + 1, 0.6f, 0.62f), Rib(i + 1, 1, 0), Rib(i, 0, 1)]);
            stripe.Square(0, 1, 2, 3);
            stripe.Triangles.AddRange([1, 4, 2]);
            place.Things.Add(stripe, Paint.Flat(i % 2 == 0 ? Paint.Of(color) : Plaster, 0.2f) with { Faceted = 1 });
        }
        Vector3 Rib(int number, float away, float up) =>
            at + new Vector3(Cos(number * Whole / STRIPES) * radius * away, high * up, Sin(number * Whole / STRIPES) * radius * away);
    }

    public void Mill(float x, float z, float size, uint roof)
    {
        place.Things.Add(Solid.Turned(8, (0, size * 0.38f), (size * 1.1f, size * 0.25f)).Moved(x, 0, z), Matt(Plaster));
        place.Things.Add(Solid.Turned(8, (size * 1.1f, size * 0.33f), (size * 1.55f, 0.01f)).Moved(x, 0, z), Matt(Paint.Of(roof)));
        var hub = new Vector3(x, size * 1.15f, z + size * 0.42f);
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns from a slanting start, so the sails form an X rather than an upright
            // cross. Each sheet covers 0.13 to 0.87 of size from the hub, and its pole runs on to
            // 0.9.
            var angle = 0.6f + i * Pi / 2;
            place.Things.Box(
                hub + new Vector3(Cos(angle), Sin(angle), 0) * size * 0.5f,
                new(size * 0.74f, size * 0.22f, 0.02f),
                Paint.Flat(0xFFFAEC, 0.7f),
                0,
                new(0, 0, angle)
            );
            Pole(hub, hub + new Vector3(Cos(angle), Sin(angle), 0.05f) * size * 0.9f, size * 0.03f, Timber);
        }
        place.Shadow(x - size * 0.15f, z, size * 0.65f, size * 0.55f);
    }

    /// <summary>
    /// Takes a height as well, so that it can float at the level of its water, and lays no shadow.
    /// </summary>
    public void Boat(float x, float y, float z, float size, uint hull)
    {
        place.Things.Add(
            Solid.Turned(8, new Solid.Ring(0, size * 0.5f, size * 0.14f), new(size * 0.32f, size * 0.8f, size * 0.3f)).Moved(x, y, z),
            Matt(Paint.Of(hull))
        );
        place.Things.Add(
            Solid
                .Turned(8, new Solid.Ring(0, size * 0.66f, size * 0.22f), new(0.01f, size * 0.66f, size * 0.22f))
                .Moved(x, y + size * 0.32f, z),
            Matt(Paint.Of(0xE0BC8A))
        );
        Pole(new(x, y, z), new(x, y + size * 1.6f, z), size * 0.03f, Timber);
        place.Things.Add(
            Solid.Turned(4, new Solid.Ring(size * 0.5f, size * 0.5f, 0.03f), new(size * 1.55f, 0.01f, 0.01f)).Moved(x, y, z + 0.05f),
            Paint.Flat(0xFFFAEC, 0.6f) with
            {
                Faceted = 1,
            }
        );
    }

    public void Chimney(float x, float z, float radius, float high)
    {
        place.Things.Add(
            Solid
                .Turned(8, (0, radius * 1.3f), (high * 0.9f, radius * 0.85f), (high * 0.92f, radius * 1.1f), (high, radius * 1.1f))
                .Moved(x, 0, z),
            Matt(Paint.Of(0x9A5A48))
        );
        // A ball pressed almost flat, narrower than the lip, makes the glowing mouth.
        place.Things.Add(Solid.Ball(new(x, high, z), new(radius * 0.8f, 0.04f, radius * 0.8f), 8, 3), Paint.Flat(0xFFB03A, 1));
        Smoke(new(x, high + radius, z), radius * 0.8f);
    }

    public void Smoke(Vector3 from, float size)
    {
        // The drift grows with the square of i and the height evenly, so the plume bends over: at
        // size 1 the puffs are 0, 0.42 and 1.68 to the left and 0, 0.91 and 1.82 up.
        for (var i = 0; i < 3; i++)
            place.Things.Add(
                place.Puff(from + new Vector3(-0.6f * i * i, 1.3f * i, 0) * size * 0.7f, new(size * (0.6f + 0.25f * i)), 0.2f),
                Paint.Flat(0xF2E8E6, 0.4f)
            );
    }

    /// <summary>
    /// The slanting direction is parallel to none of the masts, sticks and sail arms drawn here;
    /// one along the pole would give no sideways to build its round from.
    /// </summary>
    public void Pole(Vector3 from, Vector3 to, float radius, Vector3 color) =>
        place.Things.Add(
            Solid.Swept([from, (from + to) / 2, to], [radius], null, Vector3.Normalize(new(0.3f, 0.1f, 1)), 5, 2),
            Matt(color)
        );

    /// <summary>Something knitted, in stripes: a sock or a finger.</summary>
    public void Wool(Vector3[] through, float radius, uint color)
    {
        // The stripes follow height alone, one pair to about 0.48 (a full turn / 13), so they stay
        // level however the wool bends.
        var paint = Paint.Flat(color, 0.15f) with { Second = Plaster, Mask = static (p, _) => 0.4f + 0.5f * Sin(p.Y * 13) };
        // The ball closes the end at the last point, and sharing the paint lets the stripes run on
        // over it. The path must not be empty.
        place
            .Things.Add(Solid.Swept(through, [radius], null, Vector3.UnitZ, 10, 40), paint)
            .Add(Solid.Ball(through[^1], new(radius), 10, 8), paint);
    }
}
