/*
 * Dresses figures that share one cut and differ in palette and in one optional extra. The
 * constructor takes both: the look becomes Daily, and the extra is a delegate that Finery runs.
 * The static looks and the static methods Bow, Stool and Office are ready arguments for it, paired
 * up in Troupe, while StandIn builds a plain figure from a skeleton name. Hair is borrowed from
 * Vela, so a change to her Bob alters these people too.
 */
namespace Velto.Content;

/// <summary>Those who have a counter, a queue or nobody's name: a bob, a long coat and a short cape.</summary>
sealed class Townsfolk(Look look, Action<Finery, Tailor, Figure>? extra = null) : Person
{
    /// <summary>Stands in where a person's own model is missing.</summary>
    public static readonly Look Stranger = new()
    {
        Skin = 0xF0CDB0, Hair = 0x8A7466, HairTip = 0x6E5A50, Main = 0x7E8694, Second = 0xE9E4DA, Third = 0x565C68, Legs = 0x6A6A72, Boots = 0x5E4E46, Gloves = 0xF0CDB0, Trim = 0xC8C2B4, Gem = 0xB8C4D0, Cape = 0x9AA2AE, CapeLining = 0x7E8694,
        Eye = 0x8A8274, EyeDark = 0x4A4238, EyeLight = 0xD8D0C0, Brow = 0x6E5A50,
    };
    /// <summary>
    /// One shared object for whoever uses it; to vary it, copy it using with, as StandIn does with
    /// Stranger.
    /// </summary>
    public static readonly Look Keeper = new()
    {
        Scale = 0.80f, Head = 1.26f, Skin = 0xFFEDE2, Hair = 0xF4F2F6, HairTip = 0xD4D0E4, Main = 0x4A3E66, Second = 0xFFF8E8, Third = 0x2C2444, Legs = 0xF4F0E8, Boots = 0x3A3050, Gloves = 0xFFF8E8, Trim = 0xE8CF8A, Gem = 0xFFE08A, Cape = 0xF2E4C4, CapeLining = 0xD8C49A,
        Eye = 0xB09AD8, EyeDark = 0x54407E, EyeLight = 0xF0E4FF, Brow = 0xC4BED2, Blush = 0.6f,
    };
    /// <summary>
    /// Trim is not set here, so the hems take the default of Look.
    /// </summary>
    public static readonly Look Quillon = new()
    {
        Scale = 1.03f, Head = 1.08f, Skin = 0xE8BE9C, Hair = 0x9AA0AC, HairTip = 0x787E8C, Main = 0x2A5A94, Second = 0xF6F4EE, Third = 0x1C3C66, Legs = 0x2C3A50, Boots = 0x28324A, Gloves = 0xF6F4EE, Cape = 0xF2F4F8, CapeLining = 0x5A8AC0,
        Eye = 0x5A88A8, EyeDark = 0x263E56, EyeLight = 0xCCE4F2, Brow = 0x70767E, BrowTurn = 5, Lid = 9, EyeSize = 0.84f, Blush = 0.4f, Age = 0.7f, Jaw = 0.1f,
    };
    public static readonly Look Wissa = new()
    {
        Scale = 0.98f, Skin = 0xF4D6BC, Hair = 0xA8784E, HairTip = 0x84583A, Main = 0x5E8A72, Second = 0xEDEBDF, Third = 0x3C5A4C, Legs = 0x7A8078, Boots = 0x6A5A48, Gloves = 0xF4D6BC, Trim = 0xD8D2B0, Gem = 0x6FE0A8, Cape = 0x9AA89E, CapeLining = 0x74867C,
        Eye = 0x6A9A6A, EyeDark = 0x304A34, EyeLight = 0xD4EECC, Brow = 0x84583A, BrowTurn = -8, Lid = 3, Blush = 1.2f, Age = 0.25f,
    };

    /// <summary>The stranger in the size of that kind of people; the tallest have ears and a tail.</summary>
    public static Townsfolk StandIn(string skeleton) => new(Stranger with { Scale = Properties.SizeOf(skeleton), Head = skeleton == "irvanthe" ? 1.45f : 1.08f, Bulk = skeleton is "giant" or "zoo" ? 1.3f : 1 }, (_, tailor, _) =>
    {
        // Runs when Finery is called, not when StandIn is, and remembers the skeleton name until
        // then. Other kinds leave at once and get no extra; zoo gets ears and tail here because
        // the shared Hair and Clothes add neither.
        if (skeleton != "zoo") return;
        tailor.FoxEars();
        tailor.FoxTail();
    });

    public static void Bow(Finery finery, Tailor tailor, Figure figure) => finery.Ribbon(0xB8405A, figure.WithHead, figure.OnHead(new(0, 0.31f, -0.05f)), 0.13f);
    /// <summary>
    /// The unused parameters must stay: the method has to fit the Action that the constructor
    /// takes.
    /// </summary>
    public static void Stool(Finery finery, Tailor tailor, Figure figure) => finery.Stool();

    public static void Office(Finery finery, Tailor tailor, Figure figure)
    {
        // A static method has no Look, so the colours are written out. The first two equal Second
        // and Third of Quillon, so recolour both places together or cap and coat drift apart.
        finery.Hat(0xF6F4EE, 0x1C3C66, 0.09f, 8, 0.115f, 0, 0.11f, 0.13f, 0.085f, 0.18f, 0.05f, 0.152f, 0.02f, 0.15f, 0, 0.15f, -0.004f, 0.13f, 0, 0);
        finery.Peak(0x1C3C66);
        finery.Spectacles(0x565C68);
    }

    protected override Look Daily { get; } = look;

    /// <summary>
    /// Without an extra nothing is added, and Person's own Finery is not called either.
    /// </summary>
    protected override void Finery(Finery finery, Tailor tailor, Figure figure) => extra?.Invoke(finery, tailor, figure);
    /// <summary>
    /// Vela passes -0.012 to the same method, so the side locks here end 0.016 higher than hers.
    /// </summary>
    protected override void Hair(Hair hair, Head head, Tailor tailor) => Vela.Bob(hair, 0.004f);

    protected override void Clothes(Tailor tailor, Cloth cloth, Figure figure)
    {
        // The second colour of the coat, the collar and the cuffs are all Second, so a new look
        // needs one that stands out from Main.
        tailor.Shirt(cloth.Coat(Look.Main, Look.Second, 0.046f));
        tailor.Collar(Look.Second, 0.044f);
        tailor.Skirt(0.84f, 0.36f, cloth.Hemmed(512, 192, Look.Main, Look.Trim, 8, 8, open: false), Look.Third, Look.Trim, flare: 0.10f, folds: 10, depth: 0.010f, off: 0.006f);
        tailor.Belt();
        tailor.Capelet(cloth.Hemmed(256, 64, Look.Cape, Look.CapeLining, 8, 9, open: false), Look.Main);
        tailor.Gem(new(0, 1.085f, 0.068f), new(0, 0.3f, 1), 0.014f);
        foreach (var side in Sides)
        {
            tailor.Sleeve(side, cloth.Of(64, 128, Look.Main));
            tailor.Cuff(side, 1.60f, 1.88f, 0.036f, 0.042f, cloth.Plain(Look.Second));
            tailor.Hand(side, Look.Gloves);
            tailor.Stocking(side, cloth.Of(64, 128, Look.Legs));
            tailor.Boot(side, 1.10f, cloth.Of(96, 128, Look.Boots), Look.Boots, Look.Third);
        }
    }
}
