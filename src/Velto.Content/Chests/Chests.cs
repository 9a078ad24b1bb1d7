namespace Velto.Content;

/// <summary>The chests that enemies drop: bronze, silver and gold, each with a lid that turns about its hinge. They open towards -z.</summary>
static class Chests
{
    const string NAME = "RewardBox";
    const float WIDE = 0.62f,
        DEEP = 0.44f,
        HIGH = 0.3f,
        BAND = 0.07f;
    const int PLANKS = 5;

    static readonly (string Name, uint Body, uint Metal, uint Gem)[] Kinds =
    [
        ("Bronze", 0x8A5430, 0xE09A5E, 0x5FE39B),
        ("Silver", 0x3F6FB0, 0xE4EEF6, 0x35C8FF),
        ("Gold", 0xC0303A, 0xFFD24A, 0xFF7AD8),
    ];

    public static ContentItem Item { get; } = new(NAME, ["Geometry", "Chests"], Bundle);

    static byte[] Bundle()
    {
        var all = new TreePlan(NAME);
        foreach (var (name, body, metal, gem) in Kinds)
        {
            var material = new MaterialPlan(name, "Velto/Chara/Toon");
            var wood = new Paint(body);
            var trim = Paint.Metal(Paint.Of(metal));
            // Turned round, so that the lid's own negative turn about x opens it.
            var chest = all.Add(
                new(name)
                {
                    Mesh = Body(wood, trim).Build(name),
                    Materials = { material },
                    Rotation = Turn.Degrees(0, 180, 0),
                }
            );
            chest.Add(
                new("Lid")
                {
                    Mesh = Lid(wood, trim, gem).Build(name + "Lid"),
                    Materials = { material },
                    Position = new(0, HIGH, -DEEP / 2),
                }
            );
        }
        return new BundleWriter().Template(NAME, TemplateFile.Write(all)).ToArray();
    }

    static PaintedMesh Body(Paint wood, Paint trim)
    {
        var mesh = new PaintedMesh().Box(new(0, HIGH / 2, 0), new(WIDE, HIGH, DEEP), wood);
        foreach (var y in (float[])[0.03f, HIGH - 0.02f])
            mesh.Box(new(0, y, 0), new(WIDE + 0.04f, 0.055f, DEEP + 0.04f), trim, bevel: 0.012f);
        foreach (var side in (float[])[-1, 1])
            mesh.Box(new(side * WIDE * 0.36f, HIGH / 2, 0), new(BAND, HIGH, DEEP + 0.03f), trim, bevel: 0.012f);
        return mesh;
    }

    // Measured from the hinge: planks over half a circle, closed at the ends, with two bands and the lock.
    static PaintedMesh Lid(Paint wood, Paint trim, uint gem)
    {
        const float radius = DEEP / 2,
            flat = 0.82f;
        var mesh = new PaintedMesh().Box(new(0, 0.055f, radius), new(WIDE - 0.02f, 0.13f, DEEP * 0.8f), wood);
        for (var i = 0; i < PLANKS; i++)
        {
            var degrees = (i + 0.5f) * 180 / PLANKS - 90;
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var middle = new Vector3(0, cos * radius * flat * 0.86f, radius + sin * radius * 0.86f);
            mesh.Box(middle, new(WIDE, 0.06f, 0.145f), wood, bevel: 0.012f, turn: new(degrees, 0, 0));
            foreach (var side in (float[])[-1, 1])
                mesh.Box(middle with { X = side * WIDE * 0.36f }, new(BAND, 0.095f, 0.155f), trim, bevel: 0.012f, turn: new(degrees, 0, 0));
        }
        return mesh.Box(new(0, -0.01f, DEEP + 0.025f), new(0.15f, 0.18f, 0.04f), trim, bevel: 0.015f)
            .Add(Solid.Ball(new(0, -0.005f, DEEP + 0.048f), new(0.042f, 0.052f, 0.025f), 8, 6), Paint.Flat(gem, glow: 1));
    }
}
