using System.Globalization;

namespace Velto;

/// <summary>A script that plays the program: plain lines, one step each. <c>journeys/README.md</c> lists the words.</summary>
public sealed class Journey
{
    readonly record struct Step(string File, int Line, string[] Words);

    // Other players' words may be long on their way, above all when a line has to be taken up again.
    const float WallPatience = 60;

    ScriptedPlayer _player;
    Engine _engine;
    readonly string _shots;
    readonly Action<string> _tell;
    int _pictures;
    Film? _film;

    /// <param name="shots">Folder for the pictures; empty takes none.</param>
    /// <param name="tell">Hears each step as it begins.</param>
    public Journey(Engine engine, string shots, Action<string> tell)
    {
        _shots = shots;
        _tell = tell;
        Follow(engine);
    }

    public ScriptedPlayer Player => _player;

    /// <summary>Steps that the program adds; false for one that it doesn't know either.</summary>
    public Func<string[], bool>? OwnSteps { get; init; }

    /// <summary>Does a step on the thread of the engine that is followed, where that may be another one.</summary>
    public Action<Action> AtEngine { get; init; } = static step => step();

    /// <summary>After each frame of the engine that is followed.</summary>
    public Action? FrameTurned { get; init; }

    /// <summary>How long it would have taken on the wall.</summary>
    public TimeSpan Length { get; private set; }

    /// <summary>Goes on in another engine: the program was started again, or somebody else plays.</summary>
    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_engine), nameof(_player))]
    public void Follow(Engine engine)
    {
        engine.Lateness = _engine?.Lateness ?? engine.Lateness;
        _engine = engine;
        _player = new(engine)
        {
            Patience = _player?.Patience ?? ScriptedPlayer.UsualPatience,
            WallPatience = WallPatience,
            LongestAnswer = _player?.LongestAnswer ?? ScriptedPlayer.AnyAnswer,
        };
        _player.FrameTurned = () =>
        {
            Length += TimeSpan.FromSeconds(Clock.RealDelta);
            FrameTurned?.Invoke();
            _film?.Look(engine, Length);
            if (engine.Display is not { Offscreen: false } display)
                return;
            engine.Draw();
            display.Present();
        };
    }

    /// <returns>None when all went well, otherwise the place of the step and the reason; the picture "failed" shows the moment.</returns>
    public string? Play(string file)
    {
        var step = new Step(file, 0, []);
        try
        {
            foreach (var next in Read(file, [], 0))
            {
                step = next;
                _tell($"{next.File}({next.Line}): {string.Join(' ', next.Words)}");
                AtEngine(() => Do(next.Words));
            }
            return null;
        }
        catch (Exception e) when (e is JourneyException or IOException)
        {
            var texts = "";
            AtEngine(() =>
            {
                Take("failed");
                texts = string.Join(" | ", _player.Sight.Texts);
            });
            return $"{step.File}({step.Line}): error: {e.Message}\nOn the screen: {texts}";
        }
        finally
        {
            Cut();
        }
    }

    /// <summary>Whether the script has that step of its own.</summary>
    public static bool HasStep(string file, params string[] words) =>
        File.ReadLines(file).Any(line => LayoutText.Split(line, out _).SequenceEqual(words));

    /// <param name="given">What stood behind the file's name where it is played; its steps call them $1, $2...</param>
    static IEnumerable<Step> Read(string file, string[] given, int depth)
    {
        if (depth > 8)
            throw new JourneyException($"{file} plays itself");
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            string[] words = [.. LayoutText.Split(line, out var isOpen).Select(Fill)];
            if (isOpen)
                throw new JourneyException($"{file}({number}): the quoted text has no end");
            if (words.Length == 0)
                continue;
            if (words is not ["play", var other, .. var with])
            {
                yield return new(file, number, words);
                continue;
            }
            var path = Path.Combine(Path.GetDirectoryName(file) ?? "", Plain(other));
            foreach (var step in Read(File.Exists(path) ? path : path + ".txt", with, depth + 1))
                yield return step;
        }

        string Fill(string word)
        {
            if (word is not ['$', .. var digits] || !int.TryParse(digits, out var place))
                return word;
            return given.ElementAtOrDefault(place - 1) ?? throw new JourneyException($"{file}({number}): nothing is given for {word}");
        }
    }

    /// <summary>One step, as it is written in a script.</summary>
    public void Do(string line) => AtEngine(() => Do([.. LayoutText.Split(line, out _)]));

    void Do(string[] words)
    {
        switch (words)
        {
            case ["maybe", .. var rest]:
                Maybe(rest);
                break;
            case ["tap" or "flick", ..] when Array.IndexOf(words, "until") is > 1 and var at:
                Repeat(words[..at], words[(at + 1)..]);
                break;
            case ["tap", var place] when PointOf(place) is { } at:
                _player.PressAt(at);
                break;
            case ["tap", .. var what]:
                _player.Tap(TargetOf(what));
                break;
            case ["poke", .. var what]:
                _player.PressAt(Sight.MiddleOf(_player.See(TargetOf(what))));
                break;
            case ["hold", .. var what, var seconds] when Number(seconds) is { } time:
                _player.Hold(TargetOf(what), time);
                break;
            case ["hold", .. var what]:
                _player.Hold(TargetOf(what));
                break;
            case ["press", .. var what]:
                _player.Press(TargetOf(what));
                break;
            case ["move", "to", .. var what]:
                _player.MoveTo(PlaceOf(what));
                break;
            case ["release"]:
                _player.Release();
                break;
            case ["flick", .. var what, var way, var far]:
                _player.Flick(PlaceOf(what), WayOf(way, far));
                break;
            case ["drag", .. var what, "to", var to]:
                _player.DragTo(TargetOf(what), TargetOf([to]));
                break;
            case ["drag", var place, var way, var far] when PointOf(place) is { } at:
                _player.DragFrom(at, WayOf(way, far));
                break;
            case ["drag", .. var what, var way, var far]:
                _player.Drag(TargetOf(what), WayOf(way, far));
                break;
            case ["wheel", var place, var way and ("up" or "down"), var notches]
                when PointOf(place) is { } at && Number(notches) is { } count:
                _player.TurnWheel(at, way == "up" ? (int)count : -(int)count);
                break;
            case ["scroll", "to", .. var what]:
                _player.ScrollTo(TargetOf(what));
                break;
            case ["type", var text]:
                _player.Type(Plain(text));
                break;
            case ["type", var text, "into", .. var what]:
                _player.Type(Plain(text), TargetOf(what));
                break;
            case ["key", var name] when Enum.TryParse<EditKey>(name, true, out var key):
                Keyboard.Press(key);
                _player.Frames(2);
                break;
            case ["back"]:
                _player.Back();
                break;
            case ["wait", var seconds] when Number(seconds) is { } time:
                _player.Wait(time);
                break;
            case ["patience", var seconds] when Number(seconds) is { } time:
                _player.Patience = time;
                break;
            case ["see", "no", .. var what]:
                _player.SeeNo(TargetOf(what));
                break;
            case ["see", .. var what]:
                _player.See(TargetOf(what));
                break;
            case ["shot", var name]:
                Take(Plain(name));
                break;
            case ["film", var name, var rate] when Number(rate) is > 0 and var pictures:
                Cut();
                _film = _shots == "" ? null : new(Path.Combine(_shots, Plain(name)), pictures);
                break;
            case ["cut"]:
                Cut();
                break;
            case ["slow", var seconds] when Number(seconds) is { } lateness:
                _engine.Lateness = lateness;
                break;
            default:
                if (OwnSteps?.Invoke([.. words.Select(Plain)]) != true)
                    throw new JourneyException($"no step reads '{string.Join(' ', words)}'; journeys/README.md lists them");
                break;
        }
    }

    // What only sometimes comes, such as a notice: done when it is there, or comes within a second.
    void Maybe(string[] words)
    {
        var patience = _player.Patience;
        var wall = _player.WallPatience;
        _player.Patience = 1;
        _player.WallPatience = 0;
        try
        {
            Do(words);
        }
        catch (JourneyException e)
        {
            _tell($"    not done: {e.Message}");
        }
        finally
        {
            _player.Patience = patience;
            _player.WallPatience = wall;
        }
    }

    void Repeat(string[] step, string[] until)
    {
        var isToGo = until is ["no", _, ..];
        var wanted = TargetOf(isToGo ? until[1..] : until);
        var isOver = _player.Limit(_player.Patience * 6);
        while (wanted.In(_player.Sight) is null != isToGo)
        {
            if (isOver())
                throw new JourneyException($"{wanted} doesn't {(isToGo ? "go" : "come")}, however often I {string.Join(' ', step)}");
            Maybe(step);
            _player.Wait(0.3f);
        }
    }

    void Take(string name)
    {
        if (_engine.Display is not { } display || _shots == "")
            return;
        _engine.Draw();
        display.Save(Path.Combine(_shots, $"{++_pictures:00}-{name}.png"));
        if (!display.Offscreen)
            display.Present();
    }

    void Cut()
    {
        _film?.Print();
        _film = null;
    }

    // "Row 5" #2 in _list
    static Target TargetOf(string[] words) =>
        words switch
        {
            [var what] => new(Plain(what)),
            [var what, ['#', .. var number]] when int.TryParse(number, out var which) => new(Plain(what), null, which),
            [var what, "in", var within] => new(Plain(what), Plain(within)),
            [var what, ['#', .. var number], "in", var within] when int.TryParse(number, out var which) => new(
                Plain(what),
                Plain(within),
                which
            ),
            _ => throw new JourneyException($"'{string.Join(' ', words)}' is no thing to see: \"text\", KEY or name, then #2 or 'in name'"),
        };

    Vector2 PlaceOf(string[] words) => words is [var place] && PointOf(place) is { } at ? at : Sight.MiddleOf(_player.See(TargetOf(words)));

    static string Plain(string word) => word.Trim('"');

    static float? Number(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    // Canvas pixels from the upper left corner, as pictures are measured.
    static Vector2? PointOf(string word) =>
        LayoutText.Numbers(word) is [var x, var y] ? new Vector2(x - Screen.Size.X / 2, Screen.Size.Y / 2 - y) : null;

    static Vector2 WayOf(string way, string far) =>
        (way, Number(far)) switch
        {
            ("up", { } by) => new(0, by),
            ("down", { } by) => new(0, -by),
            ("left", { } by) => new(-by, 0),
            ("right", { } by) => new(by, 0),
            _ => throw new JourneyException($"'{way} {far}': up, down, left or right, and how many pixels"),
        };
}
