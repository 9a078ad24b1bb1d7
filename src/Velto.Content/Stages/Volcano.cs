namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>Cooled plates over fire, under the ribs of something that was larger still.</summary>
static class Volcano
{
    public static readonly Vector3 Basalt = Paint.Of(0x5D5268), Bone = Paint.Of(0xF3EAD6);

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x2F2148), Middle = Paint.Of(0x8A3A5A), Horizon = Paint.Of(0xFFB45F), Below = Paint.Of(0x8A3A48), Haze = Paint.Of(0xB5566A), Shade = Paint.Of(0x7A5F9C), Sun = new(1.06f, 0.98f, 0.92f),
        Glow = new(0.34f, 0.10f, 0.03f), Depth = (17, 70, 0.80f),
    };

    public static Scenery Make()
    {
        var place = new Scenery(91, Air)
        {
            Ground = new LavaGround(static p => new Vector2(p.X, p.Y < 0 ? p.Y * 1.05f : p.Y * 0.55f).Length()), GroundTone = static (x, z) => 0.90f + 0.16f * Chance.Hills(x * 0.25f + 3, z * 0.25f),
            Height = static (x, z) => new Vector2(x, z).Length() is > 6.2f and var r ? (Chance.Hills(x * 0.3f + 9, z * 0.3f) - 0.50f) * MathF.Min(1, (r - 6.2f) * 0.3f) * 1.9f : 0,
        };
        foreach (var (x, z, count, high, radius) in ((float, float, int, float, float)[])
            [(-5.6f, -3.2f, 18, 2.7f, 0.30f), (5.9f, -4.4f, 22, 3.6f, 0.32f), (-7.6f, -9, 26, 4.6f, 0.40f), (8.6f, -10, 24, 3.4f, 0.42f), (-5.5f, 1.6f, 7, 0.9f, 0.26f), (5.3f, 0.8f, 8, 1.1f, 0.26f), (3.2f, -13, 12, 1.8f, 0.4f)])
            Pillars(place, x, z, count, high, radius);
        Ribs(place);
        var chance = place.Chance;
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos(-chance.Next() * Pi);
            float radius = chance.Between(6.2f, 15), size = chance.Between(0.2f, 0.75f), x = cos * radius, z = sin * radius, y = place.Height(x, z);
            if (MathF.Abs(x) < 3.3f) continue;
            place.Things.Add(Stone.Rough(chance, new Vector3(chance.Between(0.6f, 1), chance.Between(0.7f, 1.7f), chance.Between(0.6f, 1)) * size, 5, 0.10f * size, 0.4f), Matrix4x4.CreateTranslation(x, y + size * 0.5f, z), Hot(Basalt * chance.Between(0.85f, 1.1f), y, size));
            place.Shadow(x, z, size * 1.4f, size, y + 0.03f);
        }
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(chance.Next() * Whole);
            float radius = chance.Between(4.3f, 5.8f), size = chance.Between(0.07f, 0.2f);
            place.Rock(cos * radius, sin * radius, new(size, size * 0.8f, size), Basalt);
        }
        Mountain(place, new(-5.5f, -2, -66));
        return place;
    }

    /// <summary>Stone that glows near its foot.</summary>
    public static Paint Hot(Vector3 color, float ground, float high) => Paint.Flat(color) with
    {
        Shade = (p, normal, c) => normal.Y > 0.8f ? c * 1.22f + new Vector3(0.03f) : Mix(c * 0.62f + new Vector3(0.46f, 0.10f, 0.01f), c * (0.94f + 0.10f * normal.X), Smooth(ground - 0.1f, ground + high, p.Y)),
    };

    // Packed six-sided pillars, lower towards the rim.
    public static void Pillars(Scenery place, float x, float z, int count, float high, float radius)
    {
        var chance = place.Chance;
        var y = place.Height(x, z);
        for (var i = 0; i < count; i++)
        {
            var away = MathF.Sqrt(i) * radius * 1.02f;
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var one = Stone.Pillar(6, radius * 0.88f, high * (1 - 0.75f * away / (MathF.Sqrt(count) * radius * 1.1f)) * chance.Between(0.75f, 1.1f), new(chance.Between(-0.10f, 0.10f), 1, chance.Between(-0.02f, 0.14f)), 0.035f);
            place.Things.Add(one, Matrix4x4.CreateTranslation(x + cos * away, y, z + sin * away), Hot(Basalt * chance.Between(0.86f, 1.12f), y, 1.1f));
        }
        place.Shadow(x, z, MathF.Sqrt(count) * radius * 1.5f, MathF.Sqrt(count) * radius * 1.1f, y + 0.03f);
    }

    public static void Ribs(Scenery place)
    {
        for (var i = 0; i < 6; i++)
            foreach (var side in (int[])[-1, 1])
            {
                if (i == 1 && side > 0) continue;
                float z = -5.2f - i * 1.25f, size = 1 - MathF.Abs(i - 2) * 0.10f, moved = place.Chance.Between(-0.12f, 0.12f), high = place.Chance.Between(0.92f, 1.10f) * size, left = i == 3 && side < 0 ? 0.62f : 1, tip = left < 1 ? 0.10f : 0.002f;
                place.Things.Add(Solid.Swept(
                    [new(side * 2.55f * size, -0.4f, z + 0.3f), new(side * 3.30f * size, 1.6f * high * left, z + moved), new(side * 2.85f * size, 3.3f * high * left, z - 0.25f + moved), new(side * Mix(2.3f, 1.25f, left) * size, 4.45f * high * left, z - 0.6f + moved)],
                    [0.16f, 0.19f, 0.13f, tip], [0.24f, 0.26f, 0.17f, tip], Vector3.UnitZ, 6, 12), Paint.Flat(Bone) with
                {
                    Faceted = 1, Shade = static (p, _, c) => Mix(c * new Vector3(0.50f, 0.36f, 0.46f), c, Smooth(-0.3f, 3, p.Y)) * (0.94f + 0.07f * Sin(p.Y * 9 + p.Z * 5)),
                });
                place.Shadow(side * 2.6f * size, z + 0.3f, 0.55f, 0.35f);
            }
    }

    // Spires on the horizon, and the mountain with its streams and its smoke.
    public static void Mountain(Scenery place, Vector3 foot)
    {
        var chance = place.Chance;
        var things = place.Things;
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(-Pi * (i + 0.5f) / 26 + chance.Between(-0.05f, 0.05f));
            float radius = chance.Between(26, 38), high = chance.Between(1.6f, 5), wide = chance.Between(1.4f, 3), x = cos * radius, z = sin * radius;
            things.Add(Solid.Turned(7, new Solid.Ring(-2, wide, wide * 0.9f, z, x), new(high * 0.35f, wide * 0.62f, wide * 0.55f, z, x + chance.Between(-0.4f, 0.4f)), new(high * 0.7f, wide * 0.34f, wide * 0.3f, z, x + chance.Between(-0.5f, 0.5f)), new(high, 0.08f, 0.08f, z, x)), Matt(Paint.Of(0x4F3F5E), 1, 0.9f, 1.15f, 0, high));
        }
        const int AROUND = 40, ROWS = 12;
        var cone = Solid.Turned(AROUND, [.. Enumerable.Range(0, ROWS + 1).Select(row => new Solid.Ring(row, 1, 1))]);
        for (var i = 0; i < AROUND * (ROWS + 1); i++)
        {
            var t = (float)(i / AROUND) / ROWS;
            var part = i % AROUND;
            cone.Points[i] = Slope(part * Whole / AROUND, t, 1 + (part % 4 == 0 ? 0.06f : part % 4 == 2 ? -0.05f : 0) * (1 - t * 0.3f)) + new Vector3(0, t < 1 ? 0 : part % 3 * 0.35f, 0);
        }
        cone.Points[^2] = foot;
        cone.Points[^1] = foot + new Vector3(0, 11, 0);
        things.Add(cone, Paint.Flat(0x5A4058) with { Faceted = 0.9f, Shade = static (p, _, c) => Mix(c * 0.85f, Paint.Of(0x7D4450), Smooth(2, 10, p.Y)) });
        foreach (var (angle, length, wide) in ((float, float, float)[])[(1.45f, 1, 1), (1.95f, 0.75f, 0.7f), (1.05f, 0.6f, 0.6f), (2.4f, 0.5f, 0.5f)])
        {
            Vector3[] way = [.. Enumerable.Range(0, 12).Select(i => Slope(angle + (i > 1 ? 0.13f * Sin(i * 1.3f + angle * 5) : 0), MathF.Max(0, 1 - i / 11f * length), 1.03f))];
            things.Add(Solid.Swept(way, [wide * 0.28f, wide * 0.40f, wide * 0.62f, wide * 0.6f, wide * 0.1f], [0.3f], new(0, 0.4f, 1), 6, 36), Paint.Flat(0xFF7A2A, 1) with { Shade = static (p, _, c) => Mix(c, Paint.Of(0xFFE07A), Smooth(3, 10, p.Y)) });
        }
        for (var i = 0; i < 8; i++)
            place.Cloud(foot.X + i * 1.5f + chance.Between(-0.5f, 0.5f), 10.4f + i * 1.15f, foot.Z - 2 - i, 1.25f + i * 0.42f, Mix(Paint.Of(0xFF9A5E), Paint.Of(0x7A4A78), MathF.Min(1, i / 5f)), Mix(Paint.Of(0xD8443A), Paint.Of(0x4F3060), MathF.Min(1, i / 5f)), 6);
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(-21, 8, -80, 3), (21, 9, -84, 3.4f), (12, 5, -86, 2.4f)]) place.Cloud(x, y, z, size, Paint.Of(0xD9707A), Paint.Of(0x6F3A66));

        Vector3 Slope(float angle, float up, float wide) => foot + new Vector3(Cos(angle) * Mix(19, 2.7f, MathF.Pow(up, 0.58f)) * wide, up * 12.2f, Sin(angle) * Mix(19, 2.7f, MathF.Pow(up, 0.58f)) * wide);
    }
}
