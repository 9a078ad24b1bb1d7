/*
 * Adds harbour props to a Scenery by extension methods, which Pier and PolishingBench call on
 * their place. Post and Lantern lay their rings out in world space through a local Ring function,
 * while Barrel and Boat are shaped about the origin and then moved. Masks and shades are handed
 * the moved points, so they take off the foot, hook or placing matrix before they measure.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>What stands and lies about where boats come in.</summary>
static class Harbour
{
    public static readonly Vector3 Wood = Paint.Of(0x8A6650), Iron = Paint.Of(0x4A4560), Flame = Paint.Of(0xFFE2A0);

    extension(Scenery place)
    {
        public void Post(Vector3 foot, float high, float radius = 0.11f)
        {
            // The shaft begins 1.6 below the foot, so a post on a deck still reaches lower ground
            // beneath it.
            place.Things.Add(Solid.Turned(8, Ring(-1.6f, 1), Ring(high - 0.12f, 0.92f), Ring(high - 0.10f, 1.18f), Ring(high, 1.05f), Ring(high + 0.05f, 0.5f)), Matt(Wood, 0.7f, 0.72f, 1.08f, foot.Y, foot.Y + high));
            Solid.Ring Ring(float up, float wide) => new(foot.Y + up, radius * wide, radius * wide, foot.Z, foot.X);
        }

        /// <summary>A lit lantern that hangs from that point.</summary>
        public void Lantern(Vector3 hook, float size)
        {
            // The shade measures from 0.42 sizes under the hook. The glass top is 0.12 away and
            // keeps the full flame colour; its foot is 0.24 away, halfway between 0.36 and 0.12,
            // and so is half orange.
            place.Things.Add(Solid.Turned(6, Ring(-0.30f, 0.62f), Ring(-0.20f, 1), Ring(0.62f - 1.20f, 0.95f), Ring(-0.66f, 0.55f)), Paint.Flat(Flame, 1) with { Faceted = 0.4f, Shade = (p, _, c) => Mix(Paint.Of(0xFF9A4A), c, Smooth(0.36f, 0.12f, MathF.Abs(p.Y - hook.Y + 0.42f * size) / size)) });
            place.Things.Add(Solid.Turned(6, Ring(-0.22f, 1.12f), Ring(-0.16f, 0.9f), Ring(-0.04f, 0.16f), Ring(0, 0.16f)), Matt(Iron)).Add(Solid.Turned(6, Ring(-0.72f, 0.4f), Ring(-0.64f, 0.86f), Ring(-0.60f, 0.86f)), Matt(Iron));
            Solid.Ring Ring(float up, float wide) => new(hook.Y + up * size, wide * size * 0.24f, wide * size * 0.24f, hook.Z, hook.X);
        }

        public void Rope(Vector3 from, Vector3 to, float hangs, float thick = 0.03f) =>
            place.Things.Add(Solid.Swept([from, (from + to) / 2 - new Vector3(0, hangs, 0), to], [thick], null, Vector3.UnitY, 5, 10), Matt(Paint.Of(0xD8BE94), 0.4f));

        // The last two rings turn inward and down, which gives a rim with a sunken lid. The mask
        // crosses 0.5 at 0.05 of the size from the heights 0.18 and 0.66, which makes two iron
        // bands.
        public void Barrel(float x, float y, float z, float size) =>
            place.Things.Add(Solid.Turned(10, (0, 0.30f), (0.22f, 0.36f), (0.42f, 0.38f), (0.62f, 0.36f), (0.84f, 0.30f), (0.84f, 0.26f), (0.80f, 0.26f)).Moved(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(x, y, z)), Matt(Wood, 0.7f, 0.8f, 1.1f, y, y + size) with
            {
                Second = Iron, Mask = (p, _) => 0.5f + (0.05f - MathF.Min(MathF.Abs((p.Y - y) / size - 0.18f), MathF.Abs((p.Y - y) / size - 0.66f))) * 24,
            });

        public void Crate(float x, float y, float z, float size, float turn)
        {
            // Centre 0.4 and height 0.8 put the bottom on y and the top at y + 0.8 * size; a crate
            // stacked on this one needs that height. The bands below end flush with both.
            place.Block(new(x, y + size * 0.4f, z), new Vector3(0.9f, 0.8f, 0.9f) * size, Wood * 1.1f, 0.02f, turn);
            foreach (var up in (float[])[0.06f, 0.74f]) place.Block(new(x, y + up * size, z), new Vector3(0.98f, 0.12f, 0.98f) * size, Wood * 0.82f, 0.015f, turn);
        }

        /// <summary>A rowing boat as it lay down when the water left.</summary>
        public void Boat(Vector3 at, float size, float turn, float tilt, Vector3 color)
        {
            // Its lower side lies on the ground, not in it, and above its own shadow.
            var up = 0.04f + 0.2f * size * MathF.Abs(MathF.Sin(tilt));
            // The order matters: scale, then tilt about the boat's own length, then turn, then
            // move. Callers may turn a boat freely without changing how far it leans.
            var lie = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromYawPitchRoll(turn, 0, tilt) * Matrix4x4.CreateTranslation(at + up * Vector3.UnitY);
            place.Things.Add(Solid.Sheet(Hull, 14, 10, 0.035f).Moved(lie), Paint.Flat(color) with
            {
                Faceted = 0.7f, Second = Paint.Of(0xF4E8D2), Mask = (p, _) => Matrix4x4.Invert(lie, out var back) ? 0.5f + (Vector3.Transform(p, back).Y - 0.50f) * 20 : 0, Shade = Paint.Upwards(0.66f, 1.08f, at.Y, at.Y + size * 0.8f),
            });
            // Seats are placed in the boat's own space and then take the same matrix, so they lean
            // with the hull. Wide is half the beam, so 1.9 of it nearly spans the boat.
            foreach (var along in (float[])[-0.55f, 0.1f, 0.7f])
                place.Things.Add(Stone.Box(Wide(along) * 1.9f, 0.07f, 0.28f, 0.015f), Matrix4x4.CreateTranslation(0, 0.46f, along) * lie, Matt(Wood * 1.15f));
            place.Shadow(at.X, at.Z, size * 1.1f, size * 1.1f, at.Y + 0.03f);

            // Falls to 0 at 1.5 either way, where the sides meet in a stem; Max keeps rounding
            // from giving the root a negative number.
            static float Wide(float along) => 0.62f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(along) / 1.5f, 2.6f)));
            static Vector3 Hull(float u, float v)
            {
                // Here v runs from end to end, -1.5 to 1.5, and u from one rim under the keel to
                // the other. Amidships the keel is at 0.02 and the rim at 0.62; at the ends the
                // rim rises to 0.845.
                var along = (v - 0.5f) * 3;
                var (sin, cos) = MathF.SinCos((u - 0.5f) * Pi);
                return new(Power(sin, 0.75f) * Wide(along), 0.62f - 0.60f * Power(cos, 0.8f) + 0.10f * along * along * (1 - 0.6f * cos), along);
            }
        }
    }
}
