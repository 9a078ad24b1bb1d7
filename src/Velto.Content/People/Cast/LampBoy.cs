namespace Velto.Content;

/// <summary>The boy from the boat that moored to the night: a fisher as well, but he has hung upside down for years, and his hair still does.</summary>
sealed class LampBoy : Pell
{
    public override string? Weapon => null;
    protected override Look Daily { get; } = new()
    {
        Woman = false, Scale = 0.86f, Head = 1.20f, Bulk = 0.88f, Skin = 0xF6DCD0, Hair = 0xC9A8F0, HairTip = 0x8A5CD6, HairShine = 0xFFF4FF, Main = 0x6A45B8, Second = 0xF2ECFA, Third = 0x3A2470, Legs = 0x4A3E78, Boots = 0xE8D8A0, Gloves = 0xF6DCD0,
        Belt = 0xC89A5A, Cape = 0x8E7CC0, CapeLining = 0x5E4A98, Eye = 0xB070E8, EyeDark = 0x4A2480, EyeLight = 0xF0D8FF, Lash = 0x3A2A50, Brow = 0x8A6AB8, BrowWeight = 1.1f, BrowTurn = -8, Blush = 1, Lips = "M-26,-6 Q0,14 26,-6",
    };

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(30, 4, -36);
        head.Ears();
        hair.Spikes(20, -20, 28, 0.046f, 1.4f, 80, 12);
        hair.Spikes(46, 20, 34, 0.054f, 1.7f, 66, 12);
        hair.Crown();
        for (var i = -2; i <= 2; i++) hair.Fringe(i * 10, i * 24 + 6, 14 - i * 2, 0.026f, 1.05f, 1.14f, 70, -8);
    }

    protected override void Hat(Finery finery) { }
}
