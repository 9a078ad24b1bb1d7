/*
 * Supplies a fisher's figure and serves as base for LampBoy, which replaces the weapon, daily
 * look, hair and hat but inherits the clothes, festive look, sitting pose and remaining finery.
 * Changes to those inherited members therefore reach both figures. Clothes picks the cape's size
 * from IsAwake and hangs a row of floats along its edge from the same two numbers. Finery calls
 * Hat first, then adds parts for both states, and the awake extras last.
 */
namespace Velto.Content;

using static Poses;
using Face = CharacterDefine.Face;

/// <summary>A fisher in a striped jersey and rolled trousers, with a cape that is a net, float by float.</summary>
class Pell : Person
{
    public override string? Weapon => "prop_bow_003_r_wa";
    protected override Look Daily { get; } = new()
    {
        Woman = false, Scale = 0.88f, Head = 1.20f, Bulk = 0.9f, Skin = 0xE8B48C, Hair = 0x6FB7C9, HairTip = 0x4A8FB0, HairShine = 0xDDF6FF, Main = 0x3B93D0, Second = 0xF4F7FB, Third = 0x1F4A7A, Legs = 0x3A5A7A, Boots = 0xF0C040, Gloves = 0xE8B48C,
        Belt = 0xC89A5A, Cape = 0xC8B48A, CapeLining = 0x9A845A, Eye = 0x3FA0D8, EyeDark = 0x1A4470, EyeLight = 0xC4F0FF, Lash = 0x2A3040, Brow = 0x3F7A90, BrowWeight = 1.2f, Blush = 0.8f, Freckles = true, Lips = "M-30,-8 Q0,18 30,-8",
    };
    /// <summary>
    /// Daily is virtual, so in LampBoy this starts from his own colours and lays these five over
    /// them.
    /// </summary>
    protected override Look Festive => Daily with { Main = 0x1C3F8A, Legs = 0xF4F7FB, Boots = 0x1C3F8A, Cape = 0x2FB8E0, CapeLining = 0xF2C562 };

    public override (Pose, Face) Sitting => IsAwake ? (Archer.LeftArm(V(8, 4, 2), V(5, 9, 1)), Face.SMILE)
        : (Stance.Body(-6, 0).LeftArm(V(9, -2, 2), V(9, 4, 3)).RightArm(V(-9, -2, 2), V(-9, 3, 3), V(1, 10, 0)), Face.NORMAL);

    protected override void Hair(Hair hair, Head head, Tailor tailor)
    {
        hair.Cap(32, 4, -34);
        head.Ears();
        hair.Spikes(-4, -44, 24, 0.036f, 1.2f, 100, 10);
        hair.Spikes(18, -12, 28, 0.042f, 1.3f, 84, 10);
        // Deliberately uneven numbers: i = -2 gives -30, -40, 26 and i = 2 gives 10, 56, 14, so
        // the fringe shifts and shortens from one side to the other.
        for (var i = -2; i <= 2; i++) hair.Fringe(i * 10 - 10, i * 24 + 8, 20 - i * 3, 0.03f, 1.05f, 1.2f, 70, -10);
    }

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        // Bars 13 high every 26 leave equal gaps of the ground colour: 14 to 27, 40 to 53, up to
        // 144 to 157. The rest below stays plain.
        var stripes = cloth.Of(64, 256, Look.Second, 0, canvas => { for (var i = 0; i < 6; i++) canvas.Bar(Ink.Of(Look.Main), 0, 14 + i * 26, 64, 13); });
        tailor.Shirt(stripes);
        tailor.Belt(0.835f, 0.805f);
        tailor.Pouches();
        // Both values are used again for the floats, so change them here and not in the Cape call,
        // or the floats leave the hem.
        var (low, wide) = IsAwake ? (0.24f, 0.34f) : (0.46f, 0.24f);
        tailor.Cape(low, wide, cloth.Of(384, 320, Look.Cape, 5, canvas =>
        {
            using var rope = Ink.Stroke(Ink.Of(Look.CapeLining), 5);
            // Each rope crosses 320 sideways over the full height of 320, so the loop must begin
            // at -10: that line starts at x = -320 and just reaches 0 at the bottom. Starting at 0
            // would leave corners without mesh.
            for (var i = -10; i < 16; i++) { canvas.DrawLine(i * 32, 0, i * 32 + 320, 320, rope); canvas.DrawLine(i * 32 + 320, 0, i * 32, 320, rope); }
        }), back: 0.20f, notch: 0.03f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Plain(Look.Skin), bare: true);
            tailor.Cuff(side, -0.1f, 0.6f, 0.038f, 0.044f, cloth.Plain(Look.Main));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Plain(Look.Skin));
            tailor.BootCuff(side, 0.86f, 1, 0.06f, 0.058f, cloth.Plain(Look.Second));
            tailor.Boot(side, 1.45f, cloth.Plain(Look.Boots), Look.Boots, Look.Third, 1.25f);
        }
        var floats = new Finery(tailor, figure);
        // Dividing by 3f spreads the seven balls from -wide to wide; whole-number division would
        // put five of them at 0. The cosine is 1 at i = 0, which sets the middle ball at z =
        // -0.24.
        for (var i = -3; i <= 3; i++) floats.Ball(i % 2 == 0 ? 0xE8563Au : 0xF4F7FB, figure.WithCape, new(i / 3f * wide, low, -0.205f - 0.035f * Numbers.Cos(i / 2f)), new(0.028f));
    }

    /// <summary>
    /// Kept apart from Finery so that a subclass can change or drop the hat alone; LampBoy
    /// overrides it with an empty body.
    /// </summary>
    protected virtual void Hat(Finery finery) =>
        finery.Hat(Look.Boots, IsAwake ? Look.Trim : 0xE8563A, 0.075f, 26, 0.115f, 0, 0.10f, 0.09f, 0.06f, 0.14f, 0.03f, 0.152f, 0.005f, 0.158f, -0.035f, 0.235f, -0.042f, 0.23f, 0, 0.1f);

    protected override void Finery(Finery finery, Tailor tailor, Figure figure)
    {
        Hat(finery);
        finery.Ribbon(0xE8563A, figure.WithTorso, new(0, 1.085f, 0.062f), 0.04f);
        // Clothes gives the legs skin-coloured stockings, so the trousers come from here and must
        // stay above the return to be worn in both states.
        foreach (var side in Sides) finery.Breeches(side, tailor.Cloth.Plain(Look.Legs), 0.95f, 0.016f);
        if (!IsAwake) return;
        finery.Plumes(Look.Gem, 0.2f, Sides);
        finery.Fur(0xFFFFFF, 0.8f);
    }
}
