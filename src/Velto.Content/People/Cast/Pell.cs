namespace Velto.Content;

/// <summary>A fisher in a cape that is a net, float by float.</summary>
sealed class Pell : Mika
{
    public override string? Weapon => "prop_bow_001_ssr_wa";
    public override Look Look { get; } = new()
    {
        Woman = false, Scale = 0.88f, Head = 1.20f, Skin = 0xE8B48C, Hair = 0x6FB7C9, HairTip = 0x4A8FB0, HairShine = 0xDDF6FF, Main = 0x3B93D0, Second = 0xF4F7FB, Third = 0x1F4A7A, Legs = 0x3A5A7A, Boots = 0x6A5440, Gloves = 0xE8B48C,
        Belt = 0xC89A5A, Cape = 0xC8B48A, CapeLining = 0x9A845A, Eye = 0x3FA0D8, EyeDark = 0x1A4470, EyeLight = 0xC4F0FF, Lash = 0x2A3040, Brow = 0x3F7A90, BrowWeight = 1.2f, Blush = 0.8f,
    };
    protected override bool IsFox => false;
    protected override void Behind(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Scarf(Look.Main, Look.Second, 0.30f, 1, 0);
        tailor.Cape(0.36f, 0.22f, cloth.Of(384, 320, Look.Cape, 5, canvas =>
        {
            using var rope = Ink.Stroke(Ink.Of(Look.CapeLining), 4);
            for (var i = -8; i < 16; i++) { canvas.DrawLine(i * 32, 0, i * 32 + 320, 320, rope); canvas.DrawLine(i * 32 + 320, 0, i * 32, 320, rope); }
        }), back: 0.20f, notch: 0.03f);
        for (var i = 0; i < 7; i++)
        {
            var aside = (i - 3) / 3f;
            tailor.Gem(new(aside * 0.215f, 0.375f, -0.215f - 0.035f * Numbers.Cos(aside * 1.5f)), -Vector3.UnitZ, 0.020f, i % 2 == 0 ? 0xE8563Au : 0xF4F7FB, 0, figure.WithCape);
        }
    }
}
