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

    readonly List<string> _words = [];
    string? _shot;
    Vector2 _size;
    float _seconds = 1;
    int _pictures = 1,
        _errors;

    public override int Run(string[] args)
    {
        Read(args);
        if (_words.Count == 0)
        {
            List();
            return 0;
        }
        ContentStore.Make([Catalogue.All["Effects/shapes"]]);
        if (ContentStore.WorkTree is { } tree)
            Layouts.ReadFrom(Path.Combine(tree, "src")); // the build may hold older ones
        Log.Written += Hear;
        using var engine = new Engine(
            new()
            {
                Window = _shot is null,
                Sound = _shot is null,
                Offscreen = _shot is not null,
                WindowSize = _size,
                Title = _words[0],
                Content = ContentStore.Folder,
            }
        );
        try
        {
            Show(engine);
        }
        catch (JourneyException e)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
        return _shot is null || _errors == 0 ? 0 : 1;
    }

    void Read(string[] args)
    {
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--shot" when i + 1 < args.Length:
                    _shot = args[++i];
                    break;
                case "--seconds" when i + 1 < args.Length:
                    _seconds = float.Parse(args[++i], CultureInfo.InvariantCulture);
                    break;
                case "--strip" when i + 1 < args.Length:
                    _pictures = int.Parse(args[++i], CultureInfo.InvariantCulture);
                    break;
                case "--size" when i + 1 < args.Length && EngineSettings.SizeOf(args[i + 1]) is { } asked:
                    _size = asked;
                    i++;
                    break;
                default:
                    _words.Add(args[i]);
                    break;
            }
    }

    void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            _errors++;
        if (level != LogLevel.Info)
            Console.Error.WriteLine($"{level}: {text}");
    }

    // ---- what is shown

    void Show(Engine engine)
    {
        if (_words[0] == BattleOnScreen.Name)
            ShowBattle(engine);
        else if (_words[0] == StoryOnScreen.Name)
            ShowStory(engine);
        else if (CheckScenes.Names.Contains(_words[0]))
            ShowCheckScene(engine);
        else
            ShowAlone(engine);
    }

    void ShowBattle(Engine engine)
    {
        using var battle = new BattleOnScreen(engine);
        battle.Begin([.. _words.Skip(1)]);
        if (_shot is not null)
            battle.WaitForLoading();
        Look(engine, battle.Player.Wait);
    }

    void ShowStory(Engine engine)
    {
        using var story = new StoryOnScreen(engine);
        story.Begin(_words.GetSafeValue(1) ?? "", isAuto: _pictures > 1);
        if (_shot is not null && _pictures == 1)
            Photograph(engine, _shot, story.Read);
        else
            Look(engine, story.Player.Wait);
    }

    void ShowCheckScene(Engine engine)
    {
        using var game = new GameOnScreen(engine);
        CheckScenes.Open(game.Player, _words[0]);
        Look(engine, game.Player.Wait);
    }

    void ShowAlone(Engine engine)
    {
        using var delivery = ScreenStage.NeedsDelivery(_words[0]) ? new LocalDelivery(ContentStore.Folder) : null;
        try
        {
            Open();
        }
        catch (ArgumentException unknown)
        {
            throw new JourneyException(unknown.Message);
        }
        if (ScreenStage.MissingSamples(_words[0]) is { } missing)
            Console.Error.WriteLine($"{_words[0]} is shown without data. A [Sample] method in a class {missing} would fill it.");
        using var layouts = _shot is null ? new LayoutWatch(engine, OpenAnew) : null;
        if (_shot is not null)
            foreach (var page in engine.SceneRoot.AllBelow<ServedPage>())
                for (; !page.IsLoaded; engine.Turn())
                    engine.WaitForTasks(10);
        Look(engine, delivery is null ? engine.TurnSeconds : delivery.TurnSeconds);

        void Open() => ScreenStage.Open(_words[0], _words.GetSafeValue(1), [.. _words.Skip(2)]);

        void OpenAnew()
        {
            engine.SceneRoot.DestroyChildren();
            Open();
        }
    }

    // ---- for whom

    /// <summary>Somebody looks at the window until he closes it, or the pictures are taken.</summary>
    void Look(Engine engine, Action<float> wait)
    {
        if (_shot is null)
            engine.Run();
        else
            Photograph(engine, _shot, TakeAll);

        void TakeAll(Action take)
        {
            for (var i = 0; i < _pictures; i++)
            {
                wait(_seconds / _pictures);
                take();
            }
        }
    }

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
