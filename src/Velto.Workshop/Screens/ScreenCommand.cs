using System.Globalization;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>Opens one screen or widget alone, or draws it into a file.</summary>
sealed class ScreenCommand : Command
{
    public override string Name => "screen";
    public override string Help => "open one screen or widget alone: NAME [SAMPLE] [--shot FILE.png] [--size WxH] [--seconds N]";

    public override int Run(string[] args)
    {
        string? shot = null;
        var (size, seconds) = (default(Vector2), 1f);
        var words = new List<string>();
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--shot": shot = args[++i]; break;
                case "--seconds": seconds = float.Parse(args[++i], CultureInfo.InvariantCulture); break;
                case "--size": var sides = args[++i].Split('x'); size = new(int.Parse(sides[0]), int.Parse(sides[1])); break;
                default: words.Add(args[i]); break;
            }
        if (words.Count == 0) { Console.Error.WriteLine(Help); return 2; }

        ContentStore.Make([Catalogue.All["Effects/shapes"]]);
        Log.Written += static (level, text) => { if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}"); };
        using var engine = new Engine(new() { Window = shot is null, Offscreen = shot is not null, WindowSize = size, Title = words[0], Content = ContentStore.Folder });
        Sample.Open(words[0], words.Count > 1 ? words[1] : null);
        if (shot is null) { engine.Run(); return 0; }
        engine.TurnSeconds(seconds);
        engine.Draw();
        engine.Display!.Save(shot);
        return 0;
    }
}
