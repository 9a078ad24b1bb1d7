/*
 * Describes an armoured man whose outfit is built in two stages: Armour lays on everything from
 * shirt to boots, then Clothes adds the cape and both shoulder plates. Armour does not look at
 * IsAwake, so the plate is the same in both states. Pose, cape and most of the finery do change
 * with it. Colours come from Look, which lets the festive palette recolour the whole suit without
 * a second set of building steps.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>A door in plate: beard, amber cape, shoulders like barrels.</summary>
sealed class Garrik : Person
{
    public override string? Weapon => "prop_sword_008_ssr_li";
    protected override Look Daily { get; } = new()
    {
        Woman = false, Scale = 1.08f, Head = 1.06f, Bulk = 1.42f, Skin = 0xEEC09A, Hair = 0x5B4A44, HairTip = 0x43342F, HairShine = 0xB39A86, Main = 0x2E3A55, Second = 0xD7DBE6, Third = 0x232B40, Trim = 0xE0A640, Legs = 0x2E3A55, Boots = 0xB9C1D0,
        Gloves = 0x4A5570, Gem = 0xFFA93A, Belt = 0x5B3A2C, Metal = 0xC9D0DD, Cape = 0xB8772A, CapeLining = 0x7C4A1E, Eye = 0x6F9A5A, EyeDark = 0x2F4A2C, EyeLight = 0xD6EEB0, Lash = 0x2A1F1D, Brow = 0x43342F, BrowTurn = 10, Lid = 15, EyeSize = 0.78f, BrowWeight = 1.7f,
        FringeShade = 0, Blush = 0, Age = 0.7f, Jaw = 0.22f, IsBearded = true,
        Lips = "M-17,1 L17,1",
    };
    protected override Look Festive => Daily with { Metal = 0xFFF6E0, Trim = 0xF0B030, Main = 0x9A2430, Cape = 0xB82E36, CapeLining = 0x7C1E2A, Legs = 0x9A2430 };

    public override (Pose, Face) Sitting => IsAwake ? (Guard.Body(-4, -14).LeftArm(V(8, -3, 4), V(5, 6, 6)).RightArm(V(-7, -7, 0), V(-7, -5, 4), V(-4, 9, 0)).Blown(22, 10, -8), Face.ANGRY)
        : (Idle.Feet(0.15f, 0, -0.15f, 0).At(0, 0, 0).Body(-4, 0).RightArm(V(-2, -7, 6), V(4, 1, 9), V(0, -10, 3)).BothHands(), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(33, 2, -34);
        head.Ears();
        hair.Spikes(-4, -52, 26, 0.036f, 1.12f, 104, 6);
        hair.Spikes(22, -32, 28, 0.042f, 1.20f, 92, 6);
        hair.SweptBack();
        foreach (var side in Sides) hair.Side(side, 86, 0.070f, 0.022f, 0.012f, 0.004f, 0.006f, 1.02f);
        head.Beard(0.065f);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        Armour(tailor, cloth);
        // Awake and resting differ in the first two values only: 0.14 and 0.40 against 0.26 and
        // 0.29. The rest of the shape is shared.
        tailor.Cape(IsAwake ? 0.14f : 0.26f, IsAwake ? 0.40f : 0.29f, cloth.Hemmed(384, 320, Look.Cape, Look.Trim, 12, 5, crest: Crest.Shield, crestColor: Look.Trim, crestSize: 1.3f, crestAt: 0.48f), 1.09f, 0.27f, 0.265f, 0, 5, 0.018f, 0.030f);
        foreach (var side in Sides) tailor.Pauldron(side, 0.102f, tailor.Rimmed(), 2, 1.38f, 0.35f, 0.25f);
    }

    void Armour(Tailor tailor, Cloth cloth)
    {
        tailor.Shirt(cloth.Plain(Look.Main));
        tailor.Breastplate(Crest.Shield);
        tailor.Collar(Look.Metal, 0.050f, 0.06f, 0.030f);
        // Two overlapping plates: the first runs from 0.872 to 0.826, the second from 0.840 to
        // 0.794, sharing 0.014. The second also sits 0.006 further out, so the surfaces do not
        // coincide where they overlap.
        for (var i = 0; i < 2; i++) tailor.Band(0.872f - 0.032f * i, 0.826f - 0.032f * i, 0.012f + 0.006f * i, 0.022f + 0.006f * i, cloth.Plate(128, 32, Look.Metal), Look.Trim, new(0, 0.8f, 0.1f));
        tailor.Skirt(0.80f, 0.50f, cloth.Hemmed(512, 160, Look.Main, Look.Trim, 11, 6), Look.Third, Look.Trim, open: 0.34f, flare: 0.075f, folds: 6, off: 0.012f, flatBehind: 0.75f);
        // Shorter than the cloth skirt, ending at 0.64 and not 0.50, so the cloth shows below. Its
        // off of 0.026 against 0.012 keeps the metal outside.
        tailor.Skirt(0.80f, 0.64f, cloth.Plate(256, 64, Look.Metal, canvas =>
        {
            canvas.Bar(Ink.Of(Look.Trim), 0, 56, 256, 8);
            // Five bars divide the 256 wide plate into six panels, matching folds: 6. Subtracting
            // 3, half the bar's width, centres each on its division: the first starts near 39.7,
            // the last near 210.3. Counting from 1 leaves out a bar at the cloth's edge.
            for (var i = 1; i < 6; i++) canvas.Bar(Ink.Of(Look.Trim), 256 * i / 6f - 3, 0, 6, 64);
        }), Look.Third, Look.Trim, open: 0.42f, flare: 0.070f, folds: 6, depth: 0.008f, off: 0.026f, flatBehind: 0.6f, around: 36, along: 3);
        tailor.Apron(cloth.Hemmed(96, 192, Look.Cape, Look.Trim, 8, 1, crest: Crest.Shield, crestColor: Look.Trim, crestSize: 0.5f, crestAt: 0.55f));
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Plain(Look.Main));
            // The three arm pieces cover 0.34 to 0.78, 0.90 to 1.10 and 1.16 to 1.90. The gaps
            // between them let the sleeve show, so keep the ranges apart when resizing one.
            tailor.Cuff(side, 0.34f, 0.78f, 0.046f, 0.043f, cloth.Plate(64, 32, Look.Metal), null, 0.2f);
            tailor.Cuff(side, 0.90f, 1.10f, 0.046f, 0.046f, cloth.Plain(Look.Trim), null, 0.2f);
            tailor.Cuff(side, 1.16f, 1.90f, 0.044f, 0.050f, tailor.Rimmed(), null, 0.2f);
            tailor.Hand(side, Look.Gloves, 1.10f);
            tailor.Stocking(side, cloth.Plain(Look.Legs));
            tailor.Boot(side, 0.70f, cloth.Plate(96, 128, Look.Metal, canvas => { canvas.Bar(Ink.Of(Look.Trim), 0, 54, 96, 5); canvas.Bar(Ink.Of(Look.Trim), 0, 110, 96, 5); }), Look.Metal, Look.Third, 1.16f, 0.092f);
            tailor.BootCuff(side, 0.86f, 1.12f, 0.066f, 0.062f, tailor.Rimmed(), null, 0.5f);
            // Ends at 0.84, just short of the cuff above, which starts at 0.86, so the two plates
            // do not overlap.
            tailor.BootCuff(side, 0.62f, 0.84f, 0.068f, 0.063f, cloth.Plate(64, 32, Look.Metal), null, 0.2f);
        }
    }

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        // Built before the check because the moustache belongs to the face, not to the awake
        // outfit.
        finery.Moustache(0.066f, 0.024f);
        if (!IsAwake) return;
        finery.Halo(Look.Metal, 0.31f, 16, 0.17f);
        finery.Plumes(0xFFFFFF, 0.14f, Sides);
        finery.Fur(0xFFFFFF, 1.2f);
    }
}
