namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>A floating garden before the castle, roses over the gate, a sea of clouds below.</summary>
static class Garden
{
    public static readonly Vector3 Marble = Paint.Of(0xF6EEDD), Roof = Paint.Of(0x2F78C8), Rose = Paint.Of(0xFF9FB8), Cream = Paint.Of(0xFFF3C0);

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x2F7FD0), Middle = Paint.Of(0x6FB9EA), Horizon = Paint.Of(0xD8F2F2), Below = Paint.Of(0xB9DFEE), Haze = Paint.Of(0xBFE4EE), Shade = Paint.Of(0xA9ABDC), Sun = new(1.03f, 1, 0.94f),
    };

    static readonly Air Evening = Air with
    {
        Top = Paint.Of(0x3F4490), Middle = Paint.Of(0x8E76BE), Horizon = Paint.Of(0xFFC49C), Below = Paint.Of(0xC49AB4), Haze = Paint.Of(0xD2A4B4), Shade = Paint.Of(0x8A84C0), Sun = new(1.04f, 0.90f, 0.84f),
    };

    public static Scenery Make(bool isEvening)
    {
        var place = new Scenery(23, isEvening ? Evening : Air)
        {
            Ground = new GardenGround(), Rim = static angle => 0.5f + 0.16f * (Chance.Hills(Cos(angle) * 2 + 5, Sin(angle) * 2 + 5) - 0.5f),
            Height = static (x, z) => new Vector2(x, z).Length() is > 6.3f and var r ? (Chance.Hills(x * 0.3f, z * 0.3f) - 0.42f) * MathF.Min(1, (r - 6.3f) * 0.35f) * 1.1f : 0,
        };
        var chance = place.Chance;
        Upstairs.Desk(place, new(-4, 0, -1.2f)); // the Mossgate Branch, beside the view that menus have

        // A balustrade on an arc, open in the middle.
        for (var i = -15; i <= 15; i++)
        {
            if (Math.Abs(i) < 4) continue;
            var angle = -Pi / 2 + i * 0.062f;
            Vector3 at = new(Cos(angle) * 8.1f, 0, Sin(angle) * 8.1f);
            if (Math.Abs(i) % 4 == 0)
            {
                place.Block(at + new Vector3(0, 0.40f, 0), new(0.34f, 0.86f, 0.34f), Marble, 0.03f, -angle);
                place.Block(at + new Vector3(0, 0.87f, 0), new(0.44f, 0.10f, 0.44f), Marble * 1.03f, 0.02f, -angle);
                place.Leaves(at + new Vector3(0, 1.08f, 0), 0.25f, Paint.Of(0x5FB878));
                for (var k = 0; k < 4; k++) place.Flower(at + new Vector3(chance.Between(-0.2f, 0.2f), 1.08f + chance.Between(0, 0.2f), 0.2f), 0.055f, k % 2 == 0 ? Rose : Cream);
            }
            else
                place.Things.Add(Solid.Turned(7, Baluster(0, 0.085f), Baluster(0.07f, 0.05f), Baluster(0.20f, 0.10f), Baluster(0.36f, 0.055f), Baluster(0.56f, 0.08f)), Matt(Marble, 0.4f));
            Solid.Ring Baluster(float y, float radius) => new(0.08f + y, radius, radius, at.Z, at.X);
        }
        foreach (var side in (int[])[-1, 1])
            foreach (var (y, high, wide) in ((float, float, float)[])[(0.06f, 0.14f, 0.30f), (0.70f, 0.12f, 0.26f)])
                place.Things.Add(Solid.Swept([.. Enumerable.Range(0, 13).Select(i => -Pi / 2 + side * (0.248f + i * 0.0565f)).Select(a => new Vector3(Cos(a) * 8.1f, y, Sin(a) * 8.1f))], [wide * 0.62f], [high * 0.62f], Vector3.UnitY, 4, 20), Matt(Marble));

        Gate(place);

        // Beds and trees.
        Vector3[] pink = [Rose, Paint.Of(0xFFC9D6), Vector3.One], yellow = [Paint.Of(0xFFE08A), Vector3.One, Paint.Of(0xFF9F7A)];
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(-0.15f - i * 0.135f);
            if (MathF.Abs(cos) < 0.22f) continue;
            var radius = 6.75f + chance.Between(0, 0.35f);
            place.Bush(cos * radius, sin * radius, chance.Between(0.42f, 0.62f), Paint.Of(i % 3 == 0 ? 0x4FA674u : 0x63B878), i % 2 == 0 ? pink : i % 3 == 0 ? yellow : null);
        }
        Vector3[] leaves = [Paint.Of(0x57B27C), Paint.Of(0x7CC56A), Paint.Of(0xF6A8BD), Paint.Of(0x4AA37C)];
        foreach (var (x, z, size, kind) in ((float, float, float, int)[])[(-6.6f, -6.6f, 1.7f, 2), (6.7f, -6.2f, 1.75f, 1), (-8.7f, -4.2f, 1.9f, 0), (8.9f, -3.9f, 1.8f, 2), (-5.3f, -10.2f, 1.6f, 0), (5.2f, -10.4f, 1.6f, 3), (-9.5f, -9, 1.9f, 1), (9.6f, -8.8f, 1.9f, 0), (-3.4f, -11.4f, 1.3f, 1), (7.3f, -11.3f, 1.4f, 2)])
            place.RoundTree(x, z, size, leaves[kind]);
        foreach (var (x, z, size) in ((float, float, float)[])[(-7.5f, -11, 1.5f), (3.4f, -12, 1.2f), (-11, -6, 1.7f), (11, -6.4f, 1.7f), (-6.2f, -12.6f, 1.2f)]) place.Fir(x, place.Height(x, z) - 0.05f, z, size, Paint.Of(0x3F9A78));
        for (var i = 0; i < 11; i++)
            place.Block(new(chance.Between(-0.12f, 0.12f), 0.035f + MathF.Max(0, place.Height(0, -6.5f - i * 0.62f)), -6.45f - i * 0.62f), new(chance.Between(1.5f, 1.9f), 0.07f, 0.54f), Paint.Of(0xE6DDCC) * chance.Between(0.93f, 1.02f), 0.02f, chance.Between(-0.05f, 0.05f));

        // Far away: the castle's isle, smaller ones, and the sea of clouds.
        CastleIsle(place);
        foreach (var (x, y, z, radius) in ((float, float, float, float)[])[(-17, 7, -62, 3.6f), (11.5f, 4.2f, -52, 3), (4.2f, 9.2f, -74, 2.6f), (-14.5f, 2, -40, 2.2f), (8.2f, 0.8f, -36, 1.9f)])
        {
            place.Isle(x, y, z, radius, radius * 1.7f, Paint.Of(0x86D284));
            for (var i = 0; i < 4; i++) place.Fir(x + chance.Between(-0.6f, 0.6f) * radius, y, z + chance.Between(0, 0.6f) * radius, chance.Between(0.6f, 1.2f), Paint.Of(0x57AD80));
        }
        place.Tower(11.5f, 4.2f, -52, 0.6f, 2.6f, Marble, Paint.Of(0xE08A52));
        place.Tower(-17, 7, -62, 0.7f, 2.8f, Marble, Roof);
        foreach (var (x, y, z, size) in ((float, float, float, float)[])
            [(-13, -4, -30, 4), (-4, -4.6f, -27, 4.2f), (6, -4.4f, -28, 4.4f), (14, -3.6f, -32, 4.2f), (-20, -3, -44, 5), (21, -2.5f, -46, 5.4f), (-10, -3.4f, -60, 6), (10, -3, -62, 6), (9, 11.5f, -84, 2.2f), (-12, 13, -88, 2.4f), (-23, 7, -80, 3), (22, 6, -80, 3)])
            place.Cloud(x, y, z, size, Vector3.One, Paint.Of(0xBFCDF0));
        return place;
    }

    // The gate with its arch of roses, and two banner columns.
    public static void Gate(Scenery place)
    {
        var chance = place.Chance;
        foreach (var s in (float[])[-1, 1])
        {
            place.Column(s * 1.75f, -8.1f, 0.24f, 3.1f, Marble);
            place.Column(s * 4.35f, -4.7f, 0.27f, 4.6f, Marble);
            place.Things.Add(Solid.Sheet((u, v) => new(s * 4.35f + (u - 0.5f) * 0.74f, 4.35f - v * (2.5f + MathF.Min(u, 1 - u) * 0.7f), -4.34f + 0.04f * Sin(v * 7 + u * 2)), 8, 10, 0.01f), Paint.Flat(0x2A66B4) with
            {
                Second = Paint.Of(0xF5C95F), Mask = (p, _) => 0.5f + MathF.Max(MathF.Abs(p.X - s * 4.35f) - 0.30f, 0.035f - MathF.Abs(new Vector2(p.X - s * 4.35f, p.Y - 3.2f).Length() - 0.18f)) * 24,
            });
        }
        for (var i = 0; i <= 22; i++)
        {
            var at = new Vector3(-Cos(Pi * i / 22) * 1.85f, 3.35f + Sin(Pi * i / 22) * 1.15f, -8.1f);
            place.Leaves(at + new Vector3(chance.Between(-0.08f, 0.08f), chance.Between(-0.08f, 0.08f), chance.Between(-0.1f, 0.1f)), chance.Between(0.19f, 0.29f), Paint.Of(0x58B074) * chance.Between(0.9f, 1.08f));
            if (i % 2 == 0) place.Flower(at + new Vector3(chance.Between(-0.15f, 0.15f), chance.Between(-0.1f, 0.15f), 0.23f), 0.085f, i % 4 == 0 ? Rose : Vector3.One);
        }
    }

    public static void CastleIsle(Scenery place)
    {
        var chance = place.Chance;
        place.Isle(-5.5f, 0.2f, -48, 8.5f, 9, Paint.Of(0x7FCC80));
        place.Castle(-5.5f, 0.35f, -48, 3.1f, Marble, Roof);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(chance.Next() * Pi);
            var radius = chance.Between(4.6f, 7.4f);
            place.Fir(-5.5f + cos * radius, 0.25f, -48 + sin * radius, chance.Between(0.8f, 1.4f), Paint.Of(0x4FA67E));
        }
    }
}
