using SkiaSharp;

namespace Velto.Content;

/// <summary>Illustrations, busts and thumbnails: pictures of the very models that stand in the scenes.</summary>
static class Portrait
{
    public enum Frame { Whole, Half, Bust, Face }

    /// <summary>What the game calls a picture of a person, how large it is, and how it is framed.</summary>
    public static readonly (string Ending, int Size, Frame Frame)[] OfPeople =
        [("body_full", 1024, Frame.Whole), ("body_half", 768, Frame.Half), ("thumb_bust", 256, Frame.Bust), ("thumb_reward", 256, Frame.Bust), ("thumb_face", 256, Frame.Face)];

    /// <param name="awake">After a limit break: victorious instead of ready.</param>
    public static SKBitmap Person(string model, string? weapon, Frame frame, bool awake)
    {
        var kind = ThingName.Parse(weapon ?? "")?.Kind ?? "sword";
        var set = $"mot_human_{(kind == "axe" ? "sword" : kind)}";
        var (isClose, side, height) = frame switch { Frame.Whole => (false, 1.72f, 0.78f), Frame.Half => (false, 1.02f, 1.08f), Frame.Bust => (true, 0.74f, 1.215f), _ => (true, 0.50f, 1.27f) };
        var motion = isClose ? Motion("mot_human_common_nod", "mot_human_common_nod") : Motion($"{set}_clips", $"{set}_{(awake ? "win_loop" : "idle_loop")}");
        return frame == Frame.Whole ? Fitting(SetUp) : Studio.Take(SetUp, side, new(0, height));

        void SetUp(SceneObject stage)
        {
            var figure = Read(model).Create<Animator>(stage);
            figure.Object.Rotation = Turn.Degrees(0, isClose == awake ? 160 : 200, 0);
            figure.Object.Scale /= SizeOf(figure);                                    // giants and children fill their pictures alike
            if (weapon is not null && !isClose) Read($"{kind}/{weapon}").Create(figure.Object.Find("Skl_R_Weapon"));
            figure.Play(0, motion);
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
            if (motion is not null) thing.Get<Animator>()!.Play(0, motion);
        });
    }

    static SKBitmap Fitting(Action<SceneObject> setUp)
    {
        const float ROOM = 6, MARGIN = 1.05f;
        using var first = Studio.Take(setUp, ROOM);
        var found = Bounds(first);
        var unit = ROOM / Studio.SIZE;
        return Studio.Take(setUp, Math.Max(found.Width, found.Height) * unit * MARGIN, new Vector2(found.MidX - Studio.SIZE / 2, Studio.SIZE / 2 - found.MidY) * unit);
    }

    static unsafe SKRectI Bounds(SKBitmap picture)
    {
        var pixels = (byte*)picture.GetPixels();
        var found = new SKRectI(picture.Width, picture.Height, 0, 0);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (pixels[(y * picture.Width + x) * 4 + 3] > 40) found = new(Math.Min(found.Left, x), Math.Min(found.Top, y), Math.Max(found.Right, x + 1), Math.Max(found.Bottom, y + 1));
        return found.Width > 0 ? found : new(0, 0, picture.Width, picture.Height);
    }

    public static float SizeOf(Animator figure) => figure.Object.Scale.Y * figure.Object.Find("Skl_Root")!.Scale.Y;
    public static Template Read(string path) => Studio.Open(path).Get<Template>()!;
    public static Motion Motion(string set, string name) => Studio.Open(set).Get<Motion>(name)!;
}
