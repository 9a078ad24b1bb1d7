/*
 * Holds the towns as recipes: each is an action that sets its houses, towers and ornaments into
 * whatever Builder it is given, plus the width of its picture. MapPictures runs a recipe in a
 * fresh scenery for each picture and aims the camera Rise above the origin, while Landscaper uses
 * only Side and Rise, to lay sand beneath. The recipes keep no state, so one can be run any number
 * of times. In them x runs to the right and z towards the viewer, so tall things go at negative z
 * and low ones in front.
 */
namespace Velto.Content;

using static Builder;

/// <summary>A town as its icon shows it, around (0, 0).</summary>
/// <param name="Side">Of the icon, in metres. The game shows it a quarter larger than the size in its data.</param>
sealed record Town(Action<Builder> Build, float Side = 3.2f)
{
    /// <summary>How far the middle of the icon lies above the town's square.</summary>
    public float Rise => Side * 0.16f;

    /// <summary>
    /// All the towns are one declaration, parted by commas; a new one goes before the last, which
    /// ends in the semicolon.
    /// </summary>
    public static readonly Town Mossgate =
            new(static b =>
            {
                // The crown rises behind the houses, and the two bushes stand at equal distances
                // either side of the gate and a little in front of it.
                b.Place.RoundTree(0, -0.35f, 1.05f, Paint.Of(0x5CBE6C));
                b.Houses(0x3F9F8A, 0xE0904A);
                b.Gate(0, 0.75f, 0.34f, Paint.Of(0xE8E2D2));
                b.Place.Bush(-0.42f, 1, 0.24f, Paint.Of(0x52A56C), [Paint.Of(0xFF8AA8)]);
                b.Place.Bush(0.42f, 1, 0.24f, Paint.Of(0x52A56C), [Paint.Of(0xFFE278)]);
            }),
        Saltmere =
            new(static b =>
            {
                b.Tower(0.3f, -0.6f, 0.22f, 1.35f, 0xE0744A);
                b.House(-0.12f, -0.1f, 0.76f, 0xE0744A, 0.2f);
                b.Houses(0xD95A44, 0xE8A04A);
                b.Boat(0, 0, 0.95f, 0.52f, 0x2F7FC0);
            }),
        PortLysse =
            new(static b =>
            {
                b.Tower(0, -0.35f, 0.32f, 1.75f, 0x2F62B8, pointed: 1.7f);
                // Two bands around the tower, from 0.45 to 0.69 and from 1 to 1.24. Their radius
                // of about 0.33 is just over the tower's 0.32, so they show on its wall, and they
                // share its z of -0.35; move or widen them together.
                foreach (var y in (float[])[0.45f, 1])
                    b.Place.Things.Add(
                        Solid.Turned(10, (y, 0.335f), (y + 0.24f, 0.33f)).Moved(0, 0, -0.35f),
                        Scenery.Matt(Paint.Of(0xE0524A), 0.35f)
                    );
                b.Houses(0x3F74CC, 0x6A5AB0);
                b.House(0, 0.72f, 0.5f, 0x2F62B8, 0, 1.6f);
            }),
        OldKeep =
            new(
                static b =>
                {
                    // This is the one town with a Side of its own. At 4.8 its Rise is 0.768 and
                    // its sand reaches about 2.2 m to each side, against 1.5 m for the others.
                    b.Place.Shadow(-0.15f, 0.3f, 1.9f, 1);
                    b.Place.Castle(0, 0, 0.25f, 1.12f, Plaster, Paint.Of(0x2F78C8));
                },
                4.8f
            ),
        TailEnd =
            new(static b =>
            {
                b.Tent(0, -0.25f, 1.2f, 0xE0744A);
                b.Tent(-1, 0.1f, 0.68f, 0x4A9AD0);
                b.Tent(1, 0.2f, 0.7f, 0xE8B04A);
                b.Umbrella(-0.45f, 0.9f, 0.44f, 0xE0607A);
                b.Umbrella(0.42f, 0.95f, 0.4f, 0x4FA67E);
            }),
        Middling =
            new(static b =>
            {
                b.Place.RoundTree(0, -0.3f, 1.08f, Paint.Of(0xF7B6C8));
                b.Houses(0x4A8A9A, 0xC8845A);
                b.Place.Things.Add(Solid.Turned(10, (0, 0.2f), (0.18f, 0.33f), (0.42f, 0.28f)).Moved(0, 0, 0.8f), Scenery.Matt(Iron, 0.3f));
                // A ball pressed to 0.02 in height makes a disc that fills the bowl's mouth: it
                // lies level with the rim at 0.42, and its 0.23 fits inside the rim's 0.28.
                b.Place.Things.Add(Solid.Ball(new(0, 0.42f, 0.8f), new(0.23f, 0.02f, 0.23f)), Paint.Flat(0xFFB03A, 1));
            }),
        Elbowroom =
            new(static b =>
            {
                b.Tower(0, -0.45f, 0.27f, 1.5f, 0xC8504A);
                b.House(-0.62f, 0, 0.88f, 0xC8504A, 0.55f);
                b.House(0.62f, 0, 0.88f, 0xD8685A, -0.55f);
                b.Umbrella(-0.3f, 0.95f, 0.42f, 0xE8B04A);
                b.Umbrella(0.45f, 1, 0.38f, 0x4FA67E);
            }),
        Front =
            new(static b =>
            {
                b.Tower(0, -0.45f, 0.42f, 1.45f, 0xE8B440, 0xE6E2D8, 1.7f);
                // Two mirrored pairs, the outer one nearer the viewer, so the columns open towards
                // the front and leave the gate in view.
                foreach (var (x, z) in ((float, float)[])[(-0.78f, -0.25f), (0.78f, -0.25f), (-1.12f, 0.45f), (1.12f, 0.45f)])
                    b.Place.Column(x, z, 0.13f, 1.05f, Paint.Of(0xF3ECDF));
                b.Gate(0, 0.7f, 0.42f, Gold);
            }),
        Hundredweight =
            new(static b =>
            {
                b.Houses(0x7A4A3C, 0x5A6478, 0xEBD8C0);
                b.Pole(new(0, 0, 0.1f), new(0, 2.3f, 0.1f), 0.1f, Iron);
                // The beam tilts from 2.25 on the left to 1.95 on the right and crosses the post
                // at 2.1, below its top of 2.3.
                b.Pole(new(-0.85f, 2.25f, 0.1f), new(0.85f, 1.95f, 0.1f), 0.07f, Gold);
                // These are the two ends of the beam again; if it is tilted or lengthened, change
                // both.
                foreach (var (x, y) in ((float, float)[])[(-0.85f, 2.25f), (0.85f, 1.95f)])
                {
                    b.Pole(new(x, y, 0.1f), new(x, y - 0.7f, 0.1f), 0.025f, Iron);
                    // The pan reaches from 0.82 to 0.66 below the beam's end, so the rod, 0.7
                    // long, ends inside it. The right pan hangs 0.3 lower than the left.
                    b.Place.Things.Add(Solid.Turned(10, (0, 0.15f), (0.16f, 0.38f)).Moved(x, y - 0.82f, 0.1f), Scenery.Matt(Gold, 0.4f));
                }
                b.House(0, 0.5f, 0.62f, 0x8A4A3C, 0, wall: 0xEBD8C0);
            }),
        Clinker =
            new(static b =>
            {
                b.Chimney(0.35f, -0.5f, 0.2f, 1.5f);
                b.Chimney(-0.3f, -0.4f, 0.17f, 1.15f);
                b.Houses(0xC0503A, 0x5A5668, 0xE6CDB4);
                b.House(0, 0.4f, 0.74f, 0x4A4658, 0, wall: 0xD8A888);
            }),
        Letgo =
            new(static b =>
            {
                b.Tower(0, -0.3f, 0.34f, 1.6f, 0x3A8AA8, 0xD8D4DC, 2);
                b.Houses(0x4A8AA0, 0x6A7488, 0xE6DCD4);
                b.Place.Things.Add(Scenery.Hoop(0.3f, 0.09f).Moved(0, 0.34f, 0.85f), Scenery.Matt(Iron));
            }),
        RoundTheBack =
            new(static b =>
            {
                b.Tower(-0.85f, 0, 0.3f, 1.45f, 0x6A4AA8, 0xB0A6C4);
                b.Tower(0.85f, 0, 0.3f, 1.45f, 0x6A4AA8, 0xB0A6C4);
                b.House(0, -0.1f, 1.1f, 0x54408A, 0, wall: 0xB0A6C4);
                b.Gate(0, 0.55f, 0.3f, Gold);
                // The boxes are 0.3 high and centred at 0.15, so they stand on the ground. Their x
                // serves as the turn as well, which sets each at a different angle.
                foreach (var (x, z) in ((float, float)[])[(-0.7f, 0.85f), (-1.05f, 0.7f), (0.8f, 0.85f)])
                    b.Place.Block(new(x, 0.15f, z), new(0.3f), Paint.Of(0xC89A62), 0.02f, x);
            }),
        SoftLanding =
            new(static b =>
            {
                b.Umbrella(0, -0.2f, 1.45f, 0xF0607A);
                b.Houses(0x6AA8E0, 0xF0B04A);
                b.Tent(0, 0.8f, 0.56f, 0x8F7AD8);
            }),
        OddSocks =
            new(static b =>
            {
                // Both tubes go straight up and then bend over, this one to the right and the next
                // to the left, so the feet point away from each other.
                b.Wool([new(0.2f, 0, -0.3f), new(0.2f, 1.2f, -0.3f), new(0.3f, 1.85f, -0.3f), new(0.85f, 2, -0.3f)], 0.28f, 0xE0524A);
                b.Wool([new(-0.35f, 0, 0.1f), new(-0.35f, 0.9f, 0.1f), new(-0.45f, 1.4f, 0.1f), new(-0.9f, 1.55f, 0.1f)], 0.23f, 0x3F9FC8);
                b.Houses(0x4FA67E, 0x8F7AD8);
            }),
        LeftGlove =
            new(static b =>
            {
                // The palm is an oval, 0.3 deep and widening from 0.46 at the cuff to 0.6 at a
                // height of 0.9.
                b.Place.Things.Add(
                    Solid.Turned(
                        12,
                        new Solid.Ring(0, 0.46f, 0.3f),
                        new(0.4f, 0.46f, 0.3f),
                        new(0.9f, 0.6f, 0.3f),
                        new(1.4f, 0.56f, 0.24f)
                    ),
                    Scenery.Matt(Paint.Of(0xF0B040), 0.2f)
                );
                // Fingers start at 1.2, inside the palm that ends at 1.4, so the joints are
                // hidden. Their x spreads from steps of 0.28 at the root to 0.35 at the tip, and
                // the middle two reach 2.25 against 2 for the outer ones.
                for (var i = 0; i < 4; i++)
                    b.Wool(
                        [
                            new(-0.42f + i * 0.28f, 1.2f, 0),
                            new(-0.46f + i * 0.3f, 1.6f, 0),
                            new(-0.52f + i * 0.35f, i is 1 or 2 ? 2.25f : 2, 0),
                        ],
                        0.14f,
                        0xF0B040
                    );
                // The thumb also starts inside the palm, lower down, and bends out to the right.
                b.Wool([new(0.4f, 0.8f, 0.1f), new(0.7f, 1, 0.1f), new(0.92f, 1.35f, 0.1f)], 0.15f, 0xF0B040);
                // A door at the palm's front, where its depth of 0.3 ends; centred at half its
                // height of 0.48, it stands on the ground.
                b.Place.Block(new(0, 0.24f, 0.3f), new(0.28f, 0.48f, 0.05f), Timber, 0);
                b.Houses(0xE0607A, 0x6AA8E0);
            });
}
