/*
 * Holds the maps as plain data: each chart lists its lands with their features, then its towns,
 * then the roads between them. Lands and features are placed in hundredths of a metre from the
 * middle of the picture, while towns go through the chart's Unit, which the worlds replace. Static
 * fields are set from top to bottom, so WorldUnit and the climates must stay above the charts;
 * below them, the charts would pick up a zero unit and null climates.
 */
using static Velto.Content.Chart;
using static Velto.Content.Chart.Kind;

namespace Velto.Content;

/// <summary>The maps of all worlds and regions.</summary>
static class Atlas
{
    /// <summary>
    /// Sides of the square pictures in metres. Land positions therefore stay on the picture up to
    /// 1200 either way for a region and 1450 for a world.
    /// </summary>
    const float REGION = 24,
        WORLD = 29;

    // The world's camera looks at a slant, so the game shows that picture taller than wide.
    static readonly Vector2 WorldUnit = new(WORLD / 820, WORLD / 1000);

    /// <summary>
    /// The colours go by position: grass, meadow, wood, sand, water, rock, cap, bloom, and last the
    /// share of woods. The first eight are all uint, so two swapped ones still compile. Lands share
    /// these objects, so a change to one shows on world and region maps alike. Iron has orange for
    /// its water, and Forest has twice the woods of Coast.
    /// </summary>
    static readonly Climate Coast = new(0x92D672, 0xBCE680, 0x3F9A68, 0xF4E2B0, 0x45C2DC, 0xA99FB8, 0xFFFFFF, 0xF7B6C8, 0.36f),
        Forest = new(0x62B27C, 0x8CCB7E, 0x27795E, 0xE6D8A8, 0x45BFB2, 0x8E9CA8, 0xF0FAF4, 0xF2C562, 0.72f),
        Iron = new(0xC99C6C, 0xDDB77E, 0xB85A34, 0xEFD8B0, 0xFF7428, 0x7C6874, 0x54424E, 0xF6C04A, 0.30f) { IsChained = true },
        Soft = new(0xDCD6F8, 0xF6F0FF, 0x8F8AD8, 0xFFEFD2, 0x86D4F2, 0xB9B0E6, 0xFFFFFF, 0xFFB2D0, 0.32f) { IsSoft = true };

    /// <summary>
    /// The id of each place here, with map_ before it, is the id of a chart in Regions, and its
    /// Town is one of the towns there: lysse belongs to map_lysse and shows Town.OldKeep. Features
    /// have positions of their own on the picture, not relative to their land. A land with a single
    /// feature must write new Feature(...), because a lone new(...) would be taken for the whole
    /// params array.
    /// </summary>
    public static readonly Chart[] Worlds =
    [
        new(
            "map_isles",
            WORLD,
            [
                new(Coast, -170, -860, 450, 290, new(Fall, 110, -930, 70), new(Peaks, -470, -770, 80), new(Fields, -460, -950, 70)),
                new(Forest, 230, -150, 490, 310, new(Peaks, 520, -20, 90), new(Fall, -80, -220, 65)),
                new(Iron, -190, 600, 440, 290, new(Crater, -450, 690, 110), new(Peaks, 110, 700, 80)),
                new(Iron, 480, 790, 150, 100, new Feature(Peaks, 480, 790, 55)),
                new(Coast, 520, -760, 110, 75, new Feature(Mill, 520, -760)),
                new(Forest, -590, -90, 120, 80),
                new(Coast, -860, -700, 130, 90),
                new(Iron, -920, 420, 120, 80),
                new(Forest, 990, 260, 140, 95),
                new(Coast, 900, -1020, 100, 70),
                new(Iron, -420, 1230, 110, 70),
                new(Forest, 640, 1240, 90, 60),
            ],
            [new("lysse", -55, -292, Town.OldKeep), new("greenwait", 65, -48, Town.Middling), new("heavies", -45, 210, Town.Clinker)],
            []
        )
        {
            // Affects only the places. Lysse at (-55, -292) comes to about (-1.95, -8.47) metres,
            // close to the middle of the first land at (-1.70, -8.60). Moving a land therefore
            // means converting before moving its town.
            Unit = WorldUnit,
        },
        new(
            "map_low",
            WORLD,
            [
                new(Soft, 0, -260, 640, 430, new(Fall, 360, -440, 85), new(Peaks, -360, -20, 100), new(Hill, 360, -40, 130)),
                new(Soft, -420, 600, 220, 140, new Feature(Peaks, -420, 620, 70)),
                new(Soft, 480, 820, 170, 110),
                new(Soft, -380, -1060, 130, 85),
                new(Soft, 960, 120, 120, 80),
                new(Soft, -980, -400, 130, 80),
            ],
            [new("underneath", 0, -90, Town.SoftLanding)],
            []
        )
        {
            // Here too the town lands on its ground: -90 * 0.029 is -2.61 metres, and the large
            // land has its middle at -2.60.
            Unit = WorldUnit,
        },
    ];

    /// <summary>
    /// Roads are pairs of indices into the places of the same chart, so reordering or removing a
    /// town changes what they join: (1, 3) in map_lysse leads from saltmere to old_keep. These
    /// charts keep the default unit of 0.01, so towns and lands share one scale and mossgate at
    /// (-320, -500) stands at (-3.2, -5) metres.
    /// </summary>
    public static readonly Chart[] Regions =
    [
        new(
            "map_lysse",
            REGION,
            [
                new(
                    Coast,
                    -20,
                    -200,
                    760,
                    640,
                    new(Fall, 330, -560, 125),
                    new(Fields, -30, -610, 105),
                    new(Fields, 520, -170, 100),
                    new(Mill, 470, 20),
                    new(Peaks, -570, -170, 115),
                    new(Hill, -10, 250, 105),
                    new(Jetty, -590, 190)
                ),
                new(Coast, 350, 760, 390, 215, new(Peaks, 600, 810, 70), new(Lake, 90, 790, 50)),
                new(Coast, -420, 850, 170, 105, new Feature(Mill, -420, 850)),
                new(Coast, 960, 330, 110, 70),
                new(Coast, -990, -660, 120, 80),
                new(Coast, 900, -850, 130, 85),
            ],
            [
                new("mossgate", -320, -500, Town.Mossgate),
                new("saltmere", 170, -150, Town.Saltmere),
                new("port_lysse", -310, 220, Town.PortLysse),
                new("old_keep", 330, 790, Town.OldKeep),
            ],
            [(0, 1), (1, 2), (1, 3)]
        ),
        new(
            "map_greenwait",
            REGION,
            [
                new(
                    Forest,
                    0,
                    70,
                    800,
                    930,
                    new(Fall, 240, -640, 115),
                    new(Lake, 380, 200, 120),
                    new(Peaks, -270, 740, 135),
                    new(Hill, -520, -190, 140),
                    new(Fields, 520, -330, 80)
                ),
                new(Forest, -950, 800, 140, 90),
                new(Forest, 980, -720, 130, 85),
                new(Forest, -900, -880, 110, 70),
                new(Forest, 930, 930, 100, 65),
            ],
            [
                new("tail_end", -280, -540, Town.TailEnd),
                new("middling", 230, -190, Town.Middling),
                new("elbowroom", -260, 220, Town.Elbowroom),
                new("front", 250, 640, Town.Front),
            ],
            [(0, 1), (1, 2), (2, 3)]
        )
        {
            // The three roads form one unbroken line from tail_end through middling and elbowroom
            // to front, so the queue has a single course to follow.
            HasQueue = true,
        },
        new(
            "map_heavies",
            REGION,
            [
                new(Iron, -400, 730, 430, 240, new(Peaks, -650, 780, 85), new(Lake, -600, 610, 45)),
                new(Iron, 450, 320, 440, 270, new(Crater, 660, 400, 150), new(Fall, 590, 180, 60)),
                new(Iron, -420, -170, 420, 245, new(Peaks, -680, -110, 80), new(Mill, -560, -280)),
                new(Iron, 400, -660, 400, 230, new Feature(Peaks, 640, -600, 90)),
                new(Iron, 480, 930, 140, 85, new Feature(Peaks, 480, 930, 50)),
                new(Iron, -440, -850, 150, 90),
                new(Iron, 980, -220, 110, 70),
                new(Iron, -1000, 280, 100, 65),
            ],
            [
                new("hundredweight", -300, 760, Town.Hundredweight),
                new("clinker", 290, 330, Town.Clinker),
                new("letgo", -280, -140, Town.Letgo),
                new("round_the_back", 290, -620, Town.RoundTheBack),
            ],
            [(0, 1), (1, 2), (2, 3)]
        ),
        new(
            "map_underneath",
            REGION,
            [
                new(
                    Soft,
                    0,
                    20,
                    720,
                    820,
                    new(Fall, 280, -520, 120),
                    new(Peaks, 260, 560, 120),
                    new(Hill, -440, 30, 130),
                    new(Fields, 530, -190, 70)
                ),
                new(Soft, -900, 780, 150, 95),
                new(Soft, 940, -700, 140, 90),
                new(Soft, 880, 880, 110, 70),
                new(Soft, -880, -820, 120, 75),
            ],
            [
                new("soft_landing", -250, 470, Town.SoftLanding),
                new("odd_socks", 250, 60, Town.OddSocks),
                new("left_glove", -220, -420, Town.LeftGlove),
            ],
            [(0, 1), (1, 2)]
        ),
    ];
}
