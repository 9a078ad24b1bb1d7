namespace Velto.Content;

/// <summary>The three colours of a light, the hot middle, the body and the depth, and what flies in it.</summary>
readonly record struct Glow(Color Core, Color Edge, Color Deep, EffectShape Mote)
{
    Glow(string core, string edge, string deep, EffectShape mote = EffectShape.Star) : this(Color.Parse(core), Color.Parse(edge), Color.Parse(deep), mote) { }

    public static readonly Glow Steel = new("ffffff", "8fb2e0", "5a78a8", EffectShape.Shard), Fire = new("ffd45e", "ff4a12", "b01c10", EffectShape.Flame),
        Water = new("9feaff", "1f86ff", "1a4fc0", EffectShape.Drop), Wind = new("b8ffb0", "18c47a", "0f7f62", EffectShape.Leaf),
        Earth = new("ffd890", "c8781e", "7a4420", EffectShape.Rock), Gold = new("fff3a0", "ffb520", "d88a10"), Dark = new("d890ff", "7a22d8", "3a1080", EffectShape.Moon);

    public static readonly Glow Life = new("c8ffb0", "2ad07a", "148a58"), Sky = new("d8f8ff", "38b8f0", "1c78c8"), Rose = new("ffd0ec", "ff4aa0", "b01c70"),
        Blood = new("ff9a80", "e01830", "600818"), Venom = new("e0a8f0", "9a2cc0", "4a1468"), Gloom = new("a8c8ff", "3a4ae0", "202880"),
        Plain = new("ffffff", "d0d0d0", "909090");

    /// <summary>In the order of the digits in the effects' names: none, fire, water, wind, earth, light and dark.</summary>
    public static readonly Glow[] Of = [Steel, Fire, Water, Wind, Earth, Gold, Dark];
    public static readonly Glow[] Rainbow = [Rose, Fire, Gold, Wind, Sky, Dark];

    /// <summary>The same light one step darker, for what lies behind.</summary>
    public Glow Deeper => this with { Core = Edge, Edge = Deep };
}
