using System.Globalization;
using SkiaSharp;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>Opens one screen or widget alone, or draws it into a file. In the window, saved layout files show at once.</summary>
sealed class ScreenCommand : Command
{
    public override string Name => "screen";
    public override string Help =>
        "open one screen or widget alone: NAME [SAMPLE [WORD...]] [--shot FILE.png] [--size WxH] [--seconds N] [--strip N pictures over those seconds]; without NAME: list them";

    public override int Run(string[] args)
    {
        string? shot = null;
        var size = default(Vector2);
        var seconds = 1f;
        var pictures = 1;
        var words = new List<string>();
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--shot" when i + 1 < args.Length:
                    shot = args[++i];
                    break;
                case "--seconds" when i + 1 < args.Length:
                    seconds = float.Parse(args[++i], CultureInfo.InvariantCulture);
                    break;
                case "--strip" when i + 1 < args.Length:
                    pictures = int.Parse(args[++i], CultureInfo.InvariantCulture);
                    break;
                case "--size" when i + 1 < args.Length && EngineSettings.SizeOf(args[i + 1]) is { } asked:
                    size = asked;
                    i++;
                    break;
                default:
                    words.Add(args[i]);
                    break;
            }
        if (words.Count == 0)
        {
            List();
            return 0;
        }

        ContentStore.Make([Catalogue.All["Effects/shapes"]]);
        var errors = 0;
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                errors++;
            if (level != LogLevel.Info)
                Console.Error.WriteLine($"{level}: {text}");
        };
        using var engine = new Engine(
            new()
            {
                Window = shot is null,
                Sound = shot is null,
                Offscreen = shot is not null,
                WindowSize = size,
                Title = words[0],
                Content = ContentStore.Folder,
            }
        );
        if (words[0] == BattleOnScreen.Name)
            return ShowBattle([.. words.Skip(1)]);
        if (words[0] == StoryOnScreen.Name)
            return ShowStory(words.GetSafeValue(1) ?? "");
        if (CheckScenes.Names.Contains(words[0]))
            return ShowCheckScene(words[0]);
        using var delivery = ScreenStage.NeedsDelivery(words[0]) ? new LocalDelivery(ContentStore.Folder) : null;
        try
        {
            Open();
        }
        catch (ArgumentException e)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
        if (shot is null)
        {
            using var layouts = new LayoutWatch(
                engine,
                () =>
                {
                    engine.SceneRoot.DestroyChildren();
                    Open();
                }
            );
            engine.Run();
            return 0;
        }
        foreach (var page in engine.SceneRoot.AllBelow<ServedPage>())
            for (; !page.IsLoaded; engine.Turn())
                engine.WaitForTasks(10);
        Photograph(
            engine,
            shot,
            pictures,
            () =>
            {
                if (delivery is null)
                    engine.TurnSeconds(seconds / pictures);
                else
                    delivery.TurnSeconds(seconds / pictures);
            }
        );
        return errors == 0 ? 0 : 1;

        int ShowBattle(string[] battleWords)
        {
            using var battle = new BattleOnScreen(engine);
            try
            {
                battle.Begin(battleWords);
                if (shot is null)
                {
                    engine.Run();
                    return 0;
                }
                battle.WaitForLoading();
            }
            catch (JourneyException e)
            {
                Console.Error.WriteLine(e.Message);
                return 2;
            }
            Photograph(engine, shot, pictures, () => battle.Player.Wait(seconds / pictures));
            return errors == 0 ? 0 : 1;
        }

        int ShowCheckScene(string name)
        {
            using var game = new GameOnScreen(engine);
            CheckScenes.Open(game.Player, name);
            if (shot is null)
                engine.Run();
            else
                Photograph(engine, shot, pictures, () => game.Player.Wait(seconds / pictures));
            return errors == 0 ? 0 : 1;
        }

        int ShowStory(string id)
        {
            using var story = new StoryOnScreen(engine);
            try
            {
                story.Begin(id, isAuto: pictures > 1);
                if (shot is null)
                    engine.Run();
                else if (pictures > 1)
                    Photograph(engine, shot, pictures, () => story.Player.Wait(seconds / pictures));
                else
                    Photograph(engine, shot, story.Read);
            }
            catch (JourneyException e)
            {
                Console.Error.WriteLine(e.Message);
                return 2;
            }
            return errors == 0 ? 0 : 1;
        }

        void Open() => ScreenStage.Open(words[0], words.Count > 1 ? words[1] : null, [.. words.Skip(2)]);
    }

    static void Photograph(Engine engine, string file, int count, Action advance) =>
        Photograph(
            engine,
            file,
            take =>
            {
                for (var i = 0; i < count; i++)
                {
                    advance();
                    take();
                }
            }
        );

    // Side by side and in rows, in the order in which they were taken.
    static void Photograph(Engine engine, string file, Action<Action> play)
    {
        const int COLUMNS = 8;
        var pictures = new List<SKBitmap>();
        play(() =>
        {
            engine.Draw();
            pictures.Add(engine.Display!.Picture());
        });
        var (width, height) = engine.Display!.PixelSize;
        using var sheet = new SKBitmap(width * Math.Min(pictures.Count, COLUMNS), height * ((pictures.Count - 1) / COLUMNS + 1));
        using var canvas = new SKCanvas(sheet);
        foreach (var (i, picture) in pictures.Index())
            using (picture)
                canvas.DrawBitmap(picture, i % COLUMNS * width, i / COLUMNS * height, SKSamplingOptions.Default);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.AsSpan());
    }

    static void List()
    {
        Console.WriteLine($"{BattleOnScreen.Name} {BattleStart.Words}");
        Console.WriteLine($"{StoryOnScreen.Name} {StoryOnScreen.Words}");
        foreach (var name in CheckScenes.Names)
            Console.WriteLine(name);
        foreach (var (name, samples) in ScreenStage.All())
            Console.WriteLine(samples.Length == 0 ? name : $"{name}: {string.Join(", ", samples)}");
    }
}
