using static Velto.Content.Set;

namespace Velto.Content;

/// <summary>The opening film: half a minute without a word, cut to the bars of the title's tune.</summary>
static class Opening
{
    public const string PATH = "contents/tutorial/tolvane_opening";
    const float BAR = 2.5f;

    public static IEnumerable<ContentItem> Items() =>
        [
            new(PATH + ".webp", Makers, static () => Reel.Film(Shots)) { IsPicture = true },
            new(PATH + ".ogg", ["Music", "Sounds", "Films/Opening"], static () => Band.Play(new(MUSIC), loops: false).Sound.Ogg(0.2f)),
        ];

    static Shot[] Shots =>
        [
            // The isles hold their breath.
            new(
                2 * BAR,
                SHALLOWS,
                new(new(-3, 9, 15), new(0.2f, 0, -1), 52),
                new(new(-0.4f, 4.6f, 7), new(1.1f, 0.9f, -3.6f), 52),
                static _ => { }
            )
            {
                Dawn = Color.Black,
            },
            // Nan waits for the tide.
            new(
                BAR,
                PIER,
                new(new(1.3f, 1, 3.6f), new(0, 1.25f, 0), 44),
                new(new(0.5f, 1.15f, 2.7f), new(0, 1.2f, 0), 44),
                static set => set.Person(NAN, 0, 0, 15, "look_around hey idle2_loop")
            ),
            // Small wings carry something off, and Fenn runs after them.
            new(
                BAR,
                GARDEN,
                new(new(0.8f, 0.8f, 4.2f), new(0.5f, 1.5f, -2), 50),
                new(new(-0.2f, 0.8f, 4.2f), new(-0.4f, 1.4f, -2), 50),
                static set =>
                {
                    set.Beast("enem001", 4, new(1.2f, 1.1f, -2.5f), -25, 0.7f, "run_loop")
                        .Object.MoveTo(new Vector3(-1.6f, 2, 2.4f), BAR, Ease.Linear);
                    set.Beast("enem001", 2, new(1.9f, 1.8f, -4.2f), -25, 0.6f, "run_loop")
                        .Object.MoveTo(new Vector3(0.1f, 2.3f, 1), BAR, Ease.Linear);
                    set.Person(FENN, 1.1f, -5, -15, "run_loop").Object.MoveTo(new Vector3(-0.35f, 0, 0.9f), BAR, Ease.Linear);
                }
            ),
            // Aria apologises in advance.
            new(
                1.5f * BAR,
                GARDEN,
                new(new(-1.7f, 0.45f, 2.3f), new(0, 0.95f, 0.1f), 46),
                new(new(0.9f, 0.6f, 3.5f), new(0, 1, 0), 48),
                static set =>
                {
                    var aria = set.Person(ARIA, 0, 0, 0, "bow_ready bow_loop", "sword_007_ssr_wa");
                    new Sequence().At(1.1f, () => set.Act(aria, "bow_end sword:attack3 sword:idle_loop"));
                }
            ),
            // Nine miles of people, and at the very front, a dog.
            new(
                1.5f * BAR,
                TEMPLE,
                new(new(2.2f, 2.6f, 7.5f), new(0, 0.8f, 1.5f), 46),
                new(new(1.7f, 1.6f, 0.4f), new(-0.2f, 0.7f, -4.2f), 46),
                static set =>
                {
                    string[] queue = [PELL, WISSA, ROLF, VELA, GARRIK, AMBREL];
                    for (var i = 0; i < queue.Length; i++)
                        set.Person(
                            queue[i],
                            i % 2 * 0.25f - 0.1f,
                            3 - i * 1.2f,
                            180 - i % 3 * 35,
                            i % 2 == 0 ? "armscrossed_loop" : "idle2_loop"
                        );
                    set.Beast("enem002", 5, new(0.45f, 0, -4.4f), 20, 0.6f);
                }
            ),
            // Heft has done the sum.
            new(
                BAR,
                VOLCANO,
                new(new(-0.9f, 0.6f, 4.4f), new(0, 1.5f, 0), 46),
                new(new(-0.3f, 0.9f, 3.4f), new(0, 1.55f, 0), 46),
                static set => set.Person(HEFT, 0, 0, -12, "armscrossed_ready armscrossed_loop")
            ),
            // What is kept waiting grows.
            new(
                2 * BAR,
                FLATS,
                new(new(0.5f, 1.9f, 5.2f), new(0, 1.4f, -3), 50),
                new(new(-0.3f, 1.3f, 6.6f), new(0, 1.9f, -3), 54),
                static set =>
                {
                    set.Beast("boss003", 6, new(0, 0, -4), 0, 3.2f, "appear attack2 idle_loop", number: 2);
                    set.Person(ARIA, -0.1f, 1, 180, "sword:idle_loop", "sword_007_ssr_wa");
                    set.Person(ROLF, 0.95f, 0.1f, 190, "sword:idle_loop", "axe_303_sr_li");
                    set.Person(VELA, -1.1f, 0.1f, 170, "wand:idle_loop", "wand_305_sr_li");
                }
            ),
            // The Mossgate Branch, the castle behind it, and the title.
            new(
                1.5f * BAR,
                GARDEN,
                new(new(0, 1, 3.2f), new(0, 1.05f, 0), 52),
                new(new(0.15f, 0.9f, 5), new(-0.05f, 1.75f, 0), 52),
                static set =>
                {
                    set.Person(ARIA, 0, 0.3f, 0, "sword:win_ready sword:win_loop", "sword_007_ssr_wa");
                    set.Person(FENN, 0.8f, -0.3f, -10, "glad excited_loop");
                    set.Person(MIKA, -0.85f, -0.3f, 12, "armscrossed_loop");
                    set.Person(TIBB, -0.45f, 1, 8, "hey excited_loop");
                }
            )
            {
                Dawn = Color.White,
                Letter = Title,
                Hold = 2.2f * BAR,
            },
        ];

    static void Title(SceneObject sheet)
    {
        var title = new SceneObject("Title", sheet)
        {
            Offset = new(0, 560),
            Alpha = 0,
            Scale = new(1.25f),
        };
        foreach (var (sprite, y) in ((string, float)[])[("title_name", 70), ("title_line", -165)])
        {
            var part = new SceneObject(sprite, title) { Offset = new(0, y) }.Add<Image>();
            part.Sprite = Drawings.FindOrNone(sprite);
            part.UseNativeSize();
        }
        new Sequence().At(BAR / 2, title.FadeTo(1, 0.8f)).With(title.ScaleTo(1, 1.6f, Ease.OutQuart));
    }

    const string MUSIC = """
        piece opening The Tide Comes In
        tempo 96 8 2
        key D major
        space t60=2.6 size=1.15 pre=26 lufs=-17 rubato=0
        part horn lv=-20.5 pan=-.2 send=.5 oct=4
        part violins lv=-20.5 pan=-.25 send=.4 oct=5
        part celesta lv=-24 pan=.3 send=.5 oct=5
        part harp lv=-25 pan=0 send=.4 lo=43
        part viola inst=violins lv=-28 pan=.15 send=.45 lo=55 top=73 n=3
        part choir inst=aah lv=-28 pan=0 send=.6 lo=57 top=74 n=3
        part bass inst=celli lv=-24.5 pan=.15 send=.25 lo=36
        part timpani lv=-27 pan=.1 send=.4 lo=38
        part taiko lv=-27 send=.4
        part swell lv=-35 send=.4 pan=.2
        part crash lv=-33 send=.4 pan=-.2
        form I A B T
        section I 2 dyn .5>.6
        chords Dadd9 | Asus4 A
        celesta mel 5,:2 1:3 2:1 5:2 | 3:4 2:4
        harp arp 02345432
        choir chd X-------
        bass bas R-------
        swell hit ........|x-------
        section A 4 dyn .62>.74
        chords D | Bm | G | A
        horn mel 5,:2 1:3 2:1 5:2 | 3:3 2:1 1:2 2:2 | 1:2 4:3 5:1 1':2 | 7:3 6:1 5:4
        harp arp 02354532
        viola chd X-------
        bass bas R---5---
        taiko hit x.......|x.....o.
        section B 4 dyn .72>.9
        chords Bm | G | Em7 | Asus4 A
        violins mel 6:3 5:1 3:2 5:2 | 6:3 5:1 4:4 | 2:2 3:2 4:2 6:2 | 5:4 7:4
        horn har violins -12
        viola chd X---X---
        bass bas R-R-R-5-
        timpani bas R-------|R-------|R---R---|R-RRRRRR
        taiko hit X..x..x.|X...x.xx
        swell hit ........|........|........|x-------
        section T 3 dyn .95>.85
        chords D | G A | D
        violins mel 5,:2 1:3 2:1 5:2 | 6:3 5:1 7:4 | 1':8
        horn dbl violins -12
        harp arp 02354532|02354532|0235....
        choir chd X-------
        viola chd X-------
        bass bas R-------
        timpani bas R-----R-|R---R-RR|R-------
        crash hit X.......|........|x.......
        """;
}
