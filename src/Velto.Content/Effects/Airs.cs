namespace Velto.Content;

using static Numbers;

/// <summary>Weather, light that falls in, and the small flashes of buttons and prizes.</summary>
static class Airs
{
    static readonly float[] Fade = [0, 1, 1, 0];

    /// <summary>Stars that come and go, all over or once.</summary>
    public static EffectPlan Sparkles(int attribute, bool loops, float radius = 0.6f)
    {
        var (glow, plan) = (Glow.Of[attribute], new EffectPlan(loops));
        return plan.Add(
            new Emitter { Shape = EffectShape.Star, Loops = loops, Count = 14, Gap = 0.07f, Life = 0.6f, LifeSpread = 0.3f, Size = [0, 0.16f, 0.10f, 0], SizeSpread = 0.5f, Spin = 1, Core = Color.White, Edge = glow.Edge, Light = 0.3f, OnTop = true, Places = Scattered(plan, 14, radius, radius) },
            new Emitter { Shape = EffectShape.Dot, Loops = loops, Count = 12, Gap = 0.09f, Life = 0.8f, Size = [0, 0.04f, 0], Core = glow.Core, Edge = glow.Edge, OnTop = true, Places = Scattered(plan, 12, radius, radius), Speeds = [new(0, 0.25f, 0)] });
    }

    /// <summary>A thin circle that opens, with sparks.</summary>
    public static EffectPlan Ripple(int attribute, int count = 1)
    {
        var (glow, plan) = (Glow.Of[attribute], new EffectPlan());
        var (places, speeds) = plan.Apart(10, 0.2f, 0.9f, 1.6f);
        return plan.Add(
            new Emitter { Shape = EffectShape.Ring, Count = count, Gap = 0.10f, Life = 0.42f, Size = [0.10f, 0.46f, 0.58f, 0.62f], Alpha = [1, 0.9f, 0.5f, 0], Core = glow.Core, Edge = glow.Edge, Light = 0.2f, OnTop = true },
            new Emitter { Shape = EffectShape.Star, Count = 10, Life = 0.45f, LifeSpread = 0.3f, Drag = 3, Size = [0.03f, 0.10f, 0], SizeSpread = 0.4f, Core = Color.White, Edge = glow.Edge, OnTop = true, Places = places, Speeds = speeds });
    }

    /// <summary>Shafts of light that turn behind something precious.</summary>
    public static EffectPlan Rays(int attribute)
    {
        var glow = Glow.Of[attribute];
        return new EffectPlan(loops: true).Add(
            new Emitter { Shape = EffectShape.Ray, Loops = true, Count = 8, Life = 4, Gap = 0.5f, Size = [1.1f, 1.3f, 1.2f, 1.1f], Alpha = Fade, Angles = [.. Enumerable.Range(0, 8).Select(static i => i * Pi / 8)], Spin = 0.25f, Core = glow.Core, Edge = glow.Edge, Light = 0.5f },
            new Emitter { Shape = EffectShape.Blob, Loops = true, Life = 2, Size = [0.9f, 1, 0.9f], Alpha = [0.45f], Core = glow.Core, Edge = glow.Edge });
    }

    public static EffectPlan Rain()
    {
        var plan = new EffectPlan(loops: true);
        return plan.Add(new Emitter { Shape = EffectShape.Beam, Facing = EffectFacing.Stretched, Loops = true, Count = 90, Gap = 0.008f, Life = 0.7f, Aspect = 16, Size = [0.018f], Alpha = [0.5f, 0.6f, 0.4f], Core = Color.Parse("e8f4ff"), Edge = Color.Parse("9ac0e8"), Places = Scattered(plan, 90, 6, 0.5f, 7), Speeds = [new(-1.2f, -12, 0)] });
    }

    public static EffectPlan Snow(bool much)
    {
        var plan = new EffectPlan(loops: true);
        var count = much ? 120 : 60;
        return plan.Add(new Emitter { Shape = EffectShape.Dot, Loops = true, Count = count, Gap = 6f / count, Life = 6, LifeSpread = 0.2f, Size = [0.05f], SizeSpread = 0.5f, Alpha = [0, 1, 1, 0], Core = Color.White, Edge = Color.Parse("cfe2ff"), Places = Scattered(plan, count, 6, 0.5f, 6), Speeds = [new(0.3f, -1.1f, 0), new(-0.2f, -1.3f, 0.1f), new(0.1f, -0.9f, -0.1f)] });
    }

    public static EffectPlan Wind()
    {
        var plan = new EffectPlan(loops: true);
        return plan.Add(
            new Emitter { Shape = EffectShape.Beam, Facing = EffectFacing.Stretched, Loops = true, Count = 22, Gap = 0.07f, Life = 0.9f, Aspect = 26, Size = [0, 0.03f, 0.03f, 0], Alpha = Fade, Core = Color.White, Edge = Color.Parse("c8f0e8"), Places = Scattered(plan, 22, 4, 2.2f, 2), Speeds = [new(9, 0.3f, 0)] },
            new Emitter { Shape = EffectShape.Shard, Loops = true, Count = 14, Gap = 0.12f, Life = 1.6f, Spin = 5, Size = [0.07f], Solid = true, Core = Color.Parse("9be08a"), Edge = Color.Parse("3f9a5c"), Places = Scattered(plan, 14, 4, 2, 2), Speeds = [new(4, 0.5f, 0), new(5, -0.3f, 0.2f)] });
    }

    /// <summary>Lines towards the middle: the picture rushes forward.</summary>
    public static EffectPlan Rush()
    {
        var plan = new EffectPlan(loops: true);
        var (places, speeds) = plan.Apart(48, 1.5f, 3, 6);
        return plan.Add(new Emitter { Shape = EffectShape.Beam, Facing = EffectFacing.Stretched, Loops = true, Count = 48, Gap = 0.011f, Life = 0.3f, Aspect = 22, Size = [0, 0.05f, 0.06f], Alpha = [0.9f, 0.8f, 0], Core = Color.White, Edge = Color.Parse("d8ecff"), OnTop = true, Places = places, Speeds = speeds });
    }

    public static EffectPlan Lanterns()
    {
        var plan = new EffectPlan(loops: true);
        return plan.Add(
            new Emitter { Shape = EffectShape.Blob, Loops = true, Count = 16, Gap = 0.5f, Life = 8, Size = [0, 0.42f, 0.42f, 0], Alpha = [0.5f], Core = Color.Parse("ffd890"), Edge = Color.Parse("ff8a3a"), Places = Scattered(plan, 16, 3, 0.3f), Speeds = [new(0.05f, 0.5f, 0)] },
            new Emitter { Shape = EffectShape.Dot, Loops = true, Count = 16, Gap = 0.5f, Life = 8, Aspect = 1.3f, Size = [0, 0.13f, 0.13f, 0], Core = Color.Parse("fff0c0"), Edge = Color.Parse("ffa040"), Light = 0.3f, Places = Scattered(new(), 16, 3, 0.3f), Speeds = [new(0.05f, 0.5f, 0)] });
    }

    static Vector3[] Scattered(EffectPlan plan, int count, float wide, float high, float above = 0) =>
        [.. Enumerable.Range(0, count).Select(_ => new Vector3(plan.Chance.Between(-wide, wide), above + plan.Chance.Between(-high, high), plan.Chance.Between(-1, 1) * MathF.Min(wide, 4) * 0.5f))];
}
