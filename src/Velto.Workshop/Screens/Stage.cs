using Velto.Content;

namespace Velto.Workshop;

/// <summary>A hero, a beast and effects on a stage, between two flat images: everything that has depth, in one picture.</summary>
public sealed class Stage : Component
{
    public int Place { get; set; } = 1;

    protected override void OnFirstFrame()
    {
        var world = new SceneObject("World", Object);
        var eye = new SceneObject("Eye", world) { Position = new(0, 3.45f, 9.8f) };
        eye.LookAt(new(0, 0.22f, 0));
        ShellCameras.Film(world, eye, 54);

        ContentStore.Read($"stage_battle_{Place:000}_M00").Get<Template>()!.Create(world);
        var person = ContentStore.Read("chara/chara_human_001_L00_M00").Get<Template>()!;
        var shadow = ContentStore.Read("CharacterShadow").Get<Template>()!;
        foreach (
            var (who, weapon, tone, x, z, turn) in ((string, string, string, float, float, float)[])
                [
                    ("002", "axe", "fi", 1.50f, 2.75f, 12),
                    ("001", "sword", "wa", 0.53f, 3.40f, 6),
                    ("003", "bow", "wi", -0.53f, 3.35f, -6),
                    ("004", "wand", "da", -1.50f, 2.70f, -12),
                ]
        )
        {
            var hero = ContentStore.Read($"chara/chara_human_{who}_L00_M00").Get<Template>()!.Create<Animator>(world);
            hero.Object.Position = new(x, 0, z);
            hero.Object.Rotation = Turn.Degrees(0, 180 + turn, 0);
            shadow.Create(hero.Object);
            ContentStore.Read($"{weapon}/prop_{weapon}_001_ssr_{tone}").Get<Template>()!.Create(hero.Object.Find("Skl_R_Weapon"));
            var set = $"mot_human_{(weapon == "axe" ? "sword" : weapon)}";
            hero.Play(0, ContentStore.Read($"{set}_clips").Get<Motion>($"{set}_idle_loop")!);
        }
        Beast("enem003", 4, new(-0.1f, 0, -2.7f), 2.75f, 0);
        Beast("enem001", 2, new(2.5f, 0.95f, -1.65f), 1.4f, 25);
        Beast("enem001", 3, new(-2.5f, 0.95f, -1.65f), 1.4f, -25);
        Run(Blows(world));

        var front = new SceneObject("Hero", Object);
        Image(front, "panel", new(0, -700), new(1000, 360));
        var figure = person.Create<Animator>(front);
        figure.Object.Position = new(-300, -980, 0);
        figure.Object.Rotation = Turn.Degrees(0, 170, 0);
        figure.Object.Scale *= 420;
        figure.Play(0, ContentStore.Read("mot_human_sword_clips").Get<Motion>("mot_human_sword_win_loop")!);
        Image(front, "toast", new(0, -860), new(1000, 80));

        void Beast(string kind, int attribute, Vector3 at, float size, float turn)
        {
            var beast = ContentStore.Read($"chara/chara_{kind}_001_M0{attribute}").Get<Template>()!.Create<Animator>(world);
            beast.Object.Position = at;
            beast.Object.Rotation = Turn.Degrees(0, turn, 0);
            beast.Object.Scale *= size;
            var under = shadow.Create(beast.Object);
            under.Position = new(0, -at.Y / size, 0);
            under.Scale = new(1.1f);
            beast.Play(0, ContentStore.Read($"mot_{kind}_clips").Get<Motion>($"mot_{kind}_idle_loop")!);
        }
    }

    static async Routine Blows(SceneObject world)
    {
        var hit = ContentStore.Read("ef/ef_un_hit_light_02").Get<Template>()!;
        var slash = ContentStore.Read("ef/ef_un_finalslash_00").Get<Template>()!;
        while (true)
        {
            await Wait.Seconds(0.75f);
            Put(slash, 1.6f);
            await Wait.Seconds(0.12f);
            Put(hit, 1.3f);
        }
        void Put(Template effect, float size)
        {
            var made = effect.Create<EffectBase>(world);
            made.SetUp(
                new(world)
                {
                    position = new(0, 1.7f, -1.4f),
                    scaleFactor = size,
                    pooled = false,
                }
            );
            made.Play();
        }
    }

    static void Image(SceneObject parent, string sprite, Vector2 at, Vector2 size)
    {
        var image = new SceneObject(sprite, parent) { Offset = at, Size = size }.Add<Image>();
        image.Sprite = Sprite.Named(sprite);
    }
}

static class StageSamples
{
    [Sample]
    static void Garden(Stage stage) => stage.Place = 1;

    [Sample]
    static void Temple(Stage stage) => stage.Place = 2;

    [Sample]
    static void Volcano(Stage stage) => stage.Place = 3;

    [Sample]
    static void Pier(Stage stage) => stage.Place = 4;

    [Sample]
    static void Flats(Stage stage) => stage.Place = 5;

    [Sample]
    static void Storerooms(Stage stage) => stage.Place = 6;

    [Sample]
    static void Guild(Stage stage) => stage.Place = 8;
}
