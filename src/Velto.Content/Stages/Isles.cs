namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>A region from above: floating isles over the clouds, one for each town.</summary>
static class Isles
{
    /// <summary>How the maps look down: so far away that an isle lies where its town's mark does, 72 pixels to a metre.</summary>
    public static readonly Vector3 Eye = new(0, 60, 45);
    public const float ANGLE = 20, PIXELS = 72.6f;

    /// <summary>An isle by the place of its mark on the map.</summary>
    public readonly record struct Isle(float X, float Y, float Radius, uint Grass, uint Roof, string Has);

    public static readonly Isle[] World = [new(-320, 40, 2.7f, 0x7FCC80, 0x2F78C8, "castle"), new(0, -60, 2.5f, 0x8FB89A, 0x5A8A74, "houses"), new(330, 50, 2.6f, 0xB8966E, 0xC0603A, "forge")];
    public static readonly Isle[] Lysse = [new(-210, -130, 1.7f, 0x7FCC80, 0x4FA67E, "trees"), new(-40, 40, 1.6f, 0xCDBB8A, 0x4A8AA0, "houses"), new(190, -60, 2, 0x86D284, 0x2F78C8, "houses"), new(90, 210, 2.1f, 0x7FCC80, 0x2F78C8, "castle")];
    public static readonly Isle[] Greenwait = [new(-230, -120, 1.6f, 0x8FB89A, 0x5A8A74, "trees"), new(-70, 30, 1.8f, 0x86B48C, 0x74867C, "houses"), new(110, -50, 1.6f, 0x9AC09A, 0x5A8A74, "houses"), new(230, 150, 1.9f, 0x8FB89A, 0x8A7A5A, "tower")];
    public static readonly Isle[] Heavies = [new(-220, 120, 1.8f, 0xA89A80, 0x8A5A44, "houses"), new(-60, -20, 1.8f, 0x8A7468, 0xC0603A, "forge"), new(120, 60, 1.7f, 0xB8A488, 0x9A6A4A, "tower"), new(210, -160, 1.6f, 0x7A7088, 0x5A4A70, "trees")];

    public static Scenery Make(Isle[] isles)
    {
        var place = new Scenery(31, new() { Top = Paint.Of(0x2F7FD0), Middle = Paint.Of(0x6FB9EA), Horizon = Paint.Of(0xBFE6F2), Below = Paint.Of(0x4FA0DA), Haze = Paint.Of(0x8CC8EC), Shade = Paint.Of(0xA9ABDC), Depth = (70, 90, 0.4f) });
        var chance = place.Chance;
        foreach (var isle in isles)
        {
            float x = isle.X / PIXELS, z = -isle.Y / PIXELS / 0.8f, radius = isle.Radius;
            Vector3 grass = Paint.Of(isle.Grass), roof = Paint.Of(isle.Roof), wall = Paint.Of(0xF6EEDD);
            place.Isle(x, 0, z, radius, radius * 1.5f, grass);
            for (var i = 0; i < (isle.Has == "trees" ? 26 : 12); i++)
            {
                var (sin, cos) = MathF.SinCos(chance.Next() * Whole);
                var away = radius * chance.Between(isle.Has == "trees" ? 0.1f : 0.55f, 0.85f);
                if (i % 2 == 0) place.Fir(x + cos * away, 0, z + sin * away, chance.Between(0.35f, 0.6f), grass * 0.72f); else place.Leaves(new(x + cos * away, 0.16f, z + sin * away), chance.Between(0.16f, 0.28f), grass * 0.86f);
            }
            if (isle.Has == "castle") place.Castle(x, 0, z - radius * 0.1f, radius * 0.62f, wall, roof);
            if (isle.Has == "tower") place.Tower(x, 0, z, radius * 0.22f, radius * 1.1f, wall, roof, 2);
            for (var i = 0; i < 9 && isle.Has is "houses" or "forge"; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                House(place, x + cos * radius * 0.17f * MathF.Sqrt(i), z + sin * radius * 0.17f * MathF.Sqrt(i), chance.Between(0.26f, 0.40f), wall * chance.Between(0.92f, 1.04f), roof * chance.Between(0.9f, 1.1f));
            }
            if (isle.Has != "forge") continue;
            place.Tower(x + radius * 0.1f, 0, z + radius * 0.3f, radius * 0.13f, radius * 0.9f, Paint.Of(0x7A6A70), Paint.Of(0xFF8A3A), 0.6f);
            place.Cloud(x + radius * 0.3f, 1.9f, z - radius * 0.1f, 0.35f, Paint.Of(0xE8D8D4), Paint.Of(0xA89AA8), 4);
        }
        for (var i = 0; i < 46; i++)
        {
            float x = chance.Between(-9, 9), z = chance.Between(-19, 19);
            if (isles.All(isle => new Vector2(x - isle.X / PIXELS, z + isle.Y / PIXELS / 0.8f).Length() > isle.Radius * 1.25f))
                place.Cloud(x, chance.Between(-6, -3), z, chance.Between(0.8f, 1.9f), Vector3.One, Paint.Of(0xBFD8F4), 5);
        }
        return place;
    }

    static void House(Scenery place, float x, float z, float size, Vector3 wall, Vector3 roof)
    {
        place.Block(new(x, size * 0.4f, z), new(size, size * 0.8f, size * 0.8f), wall, 0);
        place.Things.Add(Solid.TurnedFrom(Pi / 4, 4, new Solid.Ring(size * 0.8f, size * 0.86f, size * 0.76f, z, x), new(size * 1.4f, size * 0.25f, 0.01f, z, x)), Matt(roof, 1, 0.85f, 1.1f, size * 0.8f, size * 1.4f));
    }
}
