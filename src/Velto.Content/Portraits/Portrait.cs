using SkiaSharp;

namespace Velto.Content;

/// <summary>Illustrations, busts and thumbnails: pictures of the very models that stand in the scenes.</summary>
static class Portrait
{
    public enum Frame
    {
        Whole,
        Half,
        Bust,
        Face,
    }

    /// <summary>What the game calls a picture of a person, how large it is, and how it is framed.</summary>
    public static readonly (string Ending, int Size, Frame Frame)[] OfPeople =
    [
        ("body_full", 1024, Frame.Whole),
        ("body_half", 768, Frame.Half),
        ("thumb_bust", 256, Frame.Bust),
        ("thumb_reward", 256, Frame.Bust),
        ("thumb_face", 256, Frame.Face),
    ];

    /// <summary>In their own pose and with their own weapon; from near they stand still, so that all faces are in the same place.</summary>
    public static SKBitmap Person(byte[] model, Person person, Frame frame)
    {
        var head = person.Look.Head;
        var (pose, face) = person.Sitting;
        var kind = ThingName.Parse(person.Weapon ?? "")?.Kind ?? "glove";
        var isClose = frame is Frame.Bust or Frame.Face;
        if (isClose)
            pose = Poses
                .Idle.At(0, 0, 0)
                .Body(-2, 8, person.IsAwake ? -4 : 4)
                .Facing(3, 0, person.IsAwake ? 10 : -8)
                .Blown(pose.Wind.X / 2, 0, 0);
        var motion = MotionBaker.Bundle(
            "",
            new Script("sitting", 0.1f, _ => pose with { ShowsWeapon = kind is not ("sling" or "glove") })
            {
                Reach = WeaponMotions.ReachOf(kind),
            }
        );
        var eyes = 1.152f + 0.12f * head;
        return frame switch
        {
            Frame.Whole => Fitting(SetUp),
            Frame.Half => Studio.Take(SetUp, 0.6f + 0.5f * head, new(0, eyes - 0.16f)),
            Frame.Bust => Studio.Take(SetUp, 0.6f * head, new(0, eyes - 0.02f)),
            _ => Studio.Take(SetUp, 0.41f * head, new(0, eyes + 0.015f)),
        };

        void SetUp(SceneObject stage)
        {
            var figure = Studio.Open(model).Get<Template>()!.Create<Animator>(stage);
            figure.Object.Rotation = Turn.Degrees(0, person.IsAwake ? 196 : 166, 0);
            figure.Object.Scale /= SizeOf(figure); // giants and children fill their pictures alike
            var skin = figure.Object.AllBelow<Model>().First().Materials[Figure.FACE];
            skin.Set("_UVOfstEye", FaceTextureDefine.UV_EYE[(int)face]);
            skin.Set("_UVOfstMouth", FaceTextureDefine.UV_MOUTH[(int)face]);
            if (person.Weapon is { } weapon && !isClose)
                figure.Object.Add<HumanoidCharaWeapons>().AddWeapon(Read($"{kind}/{weapon}"), null, EquipWeaponType.MAIN);
            figure.Play(0, Studio.Open(motion).Get<Motion>()!);
            if (frame == Frame.Half)
                figure.Object.Position = new(0, -pose.Hips.Y, 0);
        }
    }

    /// <summary>Anything else, as large as fits.</summary>
    public static SKBitmap Thing(string model, Quaternion turn, (string Set, string Name)? moving = null)
    {
        var motion = moving is var (set, name) ? Motion(set, name) : null;
        return Fitting(stage =>
        {
            var thing = Read(model).Create(stage);
            thing.Rotation = turn;
            foreach (var part in thing.Children)
                part.Active = !part.Name.EndsWith("L_model", StringComparison.Ordinal); // of a pair, both would lie in one place
            if (motion is not null)
                thing.Get<Animator>()!.Play(0, motion);
        });
    }

    static SKBitmap Fitting(Action<SceneObject> setUp)
    {
        const float ROOM = 6,
            MARGIN = 1.05f;
        using var first = Studio.Take(setUp, ROOM);
        var found = Bounds(first);
        var unit = ROOM / Studio.SIZE;
        return Studio.Take(
            setUp,
            Math.Max(found.Width, found.Height) * unit * MARGIN,
            new Vector2(found.MidX - Studio.SIZE / 2, Studio.SIZE / 2 - found.MidY) * unit
        );
    }

    static unsafe SKRectI Bounds(SKBitmap picture)
    {
        var pixels = (byte*)picture.GetPixels();
        var found = new SKRectI(picture.Width, picture.Height, 0, 0);
        for (var y = 0; y < picture.Height; y++)
        for (var x = 0; x < picture.Width; x++)
            if (pixels[(y * picture.Width + x) * 4 + 3] > 40)
                found = new(Math.Min(found.Left, x), Math.Min(found.Top, y), Math.Max(found.Right, x + 1), Math.Max(found.Bottom, y + 1));
        return found.Width > 0 ? found : new(0, 0, picture.Width, picture.Height);
    }

    public static float SizeOf(Animator figure) => figure.Object.Scale.Y * figure.Object.Find("Skl_Root")!.Scale.Y;

    public static Template Read(string path) => Studio.Open(path).Get<Template>()!;

    public static Motion Motion(string set, string name) => Studio.Open(set).Get<Motion>(name)!;
}
