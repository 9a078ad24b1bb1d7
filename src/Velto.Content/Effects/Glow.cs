namespace Velto.Content;

/// <summary>The three colours of light of an attribute: the hot middle, the body and the depth.</summary>
readonly record struct Glow(Color Core, Color Edge, Color Deep)
{
    Glow(string core, string edge, string deep) : this(Color.Parse(core), Color.Parse(edge), Color.Parse(deep)) { }

    /// <summary>None, fire, water, wind, earth, light and dark.</summary>
    public static readonly Glow[] Of =
    [
        new("ffffff", "8fb2e0", "5a78a8"), new("ffd45e", "ff4a12", "b01c10"), new("9feaff", "1f86ff", "1a4fc0"), new("b8ffb0", "18c47a", "0f7f62"),
        new("ffd890", "c8781e", "7a4420"), new("fff3a0", "ffb520", "d88a10"), new("d890ff", "7a22d8", "3a1080"),
    ];
}
