namespace Velto.Content;

/// <summary>Second-class post: a bag as big as she is, envelopes for arrows.</summary>
sealed class Tibb : Mika
{
    public override string? Weapon => "prop_sling_001_ssr_li";
    public override Look Look { get; } = new()
    {
        Scale = 0.62f, Head = 1.40f, Skin = 0xD9A27C, Hair = 0xF2D58A, HairTip = 0xE8B860, HairShine = 0xFFF8DC, Main = 0xF0C04E, Second = 0xFFFBE6, Third = 0x6A4A24, Legs = 0x8A6434, Boots = 0x9A6A3A, Gloves = 0xD9A27C, Trim = 0xFFFBE6,
        Gem = 0xFFE680, Belt = 0x7A4A2A, Eye = 0xE0A83A, EyeDark = 0x6A3F14, EyeLight = 0xFFF4B8, Lash = 0x4A2E1C, Brow = 0xB88A3E, EyeSize = 1.05f,
    };
    protected override bool IsFox => false;
    protected override void Behind(Tailor tailor, Cloth cloth, Figure figure)
    {
        tailor.Scarf(0xD85A3A, 0xFFFBE6, 0.26f, -1, 1);
        tailor.Baldric();
        tailor.MailBag();
    }
}
