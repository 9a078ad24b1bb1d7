using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Velto.Content;

/// <summary>
/// A story scene as people write it (gamedata/stories/README.md says how), and as the game's story player reads it: JSON of
/// version 1, delivered as the text asset "{id}.dat".
/// </summary>
public sealed partial class StoryScript
{
    // What the player knows by number.
    enum Kind
    {
        None = 0, Talk = 1, Animation = 2, Move = 3, Enable = 5, Mark = 6, Face = 8, Weapon = 9, Background = 20, Narration = 21, Title = 22,
        Fade = 40, Effect = 41, Display = 42, Image = 43, Audio = 60, Delay = 100, Select = 101, Goto = 102, Camera = 998, Place = 999, Begin = 1000,
    }

    static readonly Dictionary<string, int> Animations = new()
    {
        ["keep"] = 0, ["idle2"] = 2, ["end"] = 4, ["pause"] = 6, ["fight_ready"] = 10, ["idle"] = 11, ["run"] = 20, ["break"] = 25, ["attack1"] = 30, ["attack2"] = 31, ["attack3"] = 32,
        ["skill"] = 40, ["special1"] = 45, ["special2"] = 46, ["talk_ready"] = 100, ["shy_ready"] = 110, ["sad_ready"] = 120, ["armscrossed_ready"] = 130, ["worry_ready"] = 140,
        ["bow_ready"] = 150, ["lookup_ready"] = 160, ["lookdown_ready"] = 161, ["disappoint_ready"] = 170, ["falldown_ready"] = 180, ["bossy_ready"] = 190, ["laugh_ready"] = 200,
        ["question_ready"] = 210, ["pout_ready"] = 220, ["sit_ready"] = 230, ["sit2_ready"] = 240, ["stagger_ready"] = 250, ["withstand_ready"] = 260, ["win_ready"] = 270, ["walk2"] = 280,
        ["run2"] = 290, ["angry"] = 1000, ["glad"] = 1010, ["surprised"] = 1020, ["damage"] = 1030, ["eat"] = 1040, ["dead"] = 1050, ["denial"] = 1060, ["guard"] = 1070, ["nod"] = 1080,
    };
    static readonly Dictionary<string, int> BeastAnimations = new()
    {
        ["keep"] = 0, ["end"] = 2, ["pause"] = 4, ["idle"] = 20, ["run"] = 25, ["attack1"] = 50, ["attack2"] = 51, ["skill"] = 60, ["special1"] = 70, ["special2"] = 71,
        ["appear"] = 80, ["break"] = 90, ["damage"] = 100, ["dead"] = 110, ["guard"] = 120,
    };
    static readonly string[] Faces = ["normal", "smile", "angry", "sad", "spl", "shy", "close_eyes"];
    static readonly string[] Marks = ["amazed", "angry", "exclamation", "happy", "impatience", "question", "surprise", "panic", "heart", "yearing", "silence"];
    public static readonly string[] Effects = ["warp_00", "fire_00", "fire_01", "light_00", "light_01", "light_02", "line_00", "line_01", "rain_00", "snow_00", "snow_01", "wind_00"];
    static readonly string[] Sizes = ["small", "middle", "large", "exlarge"];
    const int OutQuad = 6;
    const float EyeHeight = 1.1f;

    const string ENDING = ".story";

    readonly JsonArray _steps = [new JsonObject { ["commands"] = new JsonArray(Command(Kind.None)) }];     // the player never shows the first step
    readonly Dictionary<string, string> _people = [];
    readonly Dictionary<string, Vector3> _places = [];
    readonly Dictionary<string, int> _labels = [];
    readonly List<(string Label, int Step, int Line)> _jumps = [];
    string? _label;
    int _line;
    bool _hasBegun;

    public string Id { get; }
    public string Summary { get; private set; } = "";

    /// <summary>What is wrong, by line.</summary>
    public List<(int Line, string Message)> Faults { get; } = [];

    /// <summary>Ids of everybody who plays, with the line that names them first.</summary>
    public Dictionary<string, int> People { get; } = [];

    /// <summary>Everything that is said, for those who check words.</summary>
    public List<(int Line, string Text)> Texts { get; } = [];

    public string Json => new JsonObject { ["id"] = Id, ["ver"] = 1, ["summary"] = Summary, ["steps"] = _steps.DeepClone() }.ToJsonString(new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });

    /// <summary>Reads "{id}.story" from a folder. A scene may take in others whole: <c>include adv-tutorial-0</c>.</summary>
    public static StoryScript Load(string folder, string id) => new(id, File.ReadAllText(PathOf(folder, id)), other => File.ReadAllText(PathOf(folder, other)));

    /// <summary>Every scene of a folder.</summary>
    public static IEnumerable<string> In(string folder) => Directory.EnumerateFiles(folder, "*" + ENDING).Select(file => Path.GetFileNameWithoutExtension(file)!).Order(StringComparer.Ordinal);

    static string PathOf(string folder, string id) => Path.Combine(folder, id + ENDING);

    public StoryScript(string id, string text, Func<string, string>? other = null)
    {
        Id = id;
        Read(text.Split('\n'), other);
        foreach (var (label, step, at) in _jumps)
            if (!_labels.TryGetValue(label, out var target)) Faults.Add((at, $"there is no #{label}"));
            else if (target <= step) Faults.Add((at, $"#{label} lies behind; a scene only goes forward"));
        if (_label != null) Faults.Add((_line, $"nothing follows #{_label}"));
        if (Summary == "") Faults.Add((1, "a scene needs a summary for those who leave it early"));
    }

    void Read(string[] lines, Func<string, string>? other)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            _line = i + 1;
            var line = lines[i].Trim();
            if (line.Length == 0 || line.StartsWith("//", StringComparison.Ordinal)) continue;
            try
            {
                if (line[0] == '?')
                {
                    var choices = new List<string>();
                    for (; i < lines.Length && lines[i].TrimStart().StartsWith('?'); i++) choices.Add(lines[i].Trim());
                    i--;
                    Ask(choices);
                }
                else if (line.StartsWith("include ", StringComparison.Ordinal)) Include(line["include ".Length..].Trim(), other ?? throw new FormatException("nothing can be included here"));
                else Read(line);
            }
            catch (FormatException fault)
            {
                Faults.Add((_line, fault.Message));
            }
        }
    }

    // What is wrong in another scene is told there.
    void Include(string id, Func<string, string> other)
    {
        var (line, faults, texts) = (_line, Faults.Count, Texts.Count);
        Read(other(id).Split('\n'), other);
        Faults.RemoveRange(faults, Faults.Count - faults);
        Texts.RemoveRange(texts, Texts.Count - texts);
        _line = line;
    }

    void Read(string line)
    {
        if (line.StartsWith("summary:", StringComparison.Ordinal)) Summary = Summary.Length > 0 ? Summary : line["summary:".Length..].Trim();
        else if (line[0] == '#') _label = line[1..].Trim();
        else if (line.StartsWith("->", StringComparison.Ordinal)) Step(waits: true, Jump(line[2..].Trim()));
        else if (line[0] == '>') Step(waits: false, [.. line[1..].Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).SelectMany(Direct)]);
        else if (Speech().Match(line) is { Success: true } speech)
        {
            var person = Person(speech.Groups["who"].Value);
            var text = speech.Groups["text"].Value.Trim();
            Texts.Add((_line, text));
            var (manner, mouth) = Manner(person, speech.Groups["how"].Value, isBrief: true);
            Step(waits: true, [.. manner, Command(Kind.Talk, ("charaId", person), ("mouthId", mouth), ("flg1", true), ("talkText", text))]);
        }
        else
        {
            Texts.Add((_line, line));
            Step(waits: true, Command(Kind.Narration, ("flg1", true), ("talkText", line)));
        }
    }

    void Ask(List<string> lines)
    {
        var choices = lines.Select(line => Choice().Match(line) is { Success: true } choice ? (Text: choice.Groups[1].Value, Label: choice.Groups[2].Value) : throw new FormatException("a choice is: ? \"text\" -> label")).ToList();
        if (choices.Count > 4) throw new FormatException("four choices at most");
        foreach (var (text, label) in choices)
        {
            Texts.Add((_line, text));
            _jumps.Add((label, _steps.Count, _line));
        }
        Step(waits: true, Command(Kind.Select, ("selectionCount", choices.Count),
            ("selectionTexts", new JsonArray([.. choices.Select(choice => JsonValue.Create(choice.Text))])), ("selectionLabelArray", new JsonArray([.. choices.Select(choice => JsonValue.Create(choice.Label))]))));
    }

    JsonObject Jump(string label)
    {
        _jumps.Add((label, _steps.Count, _line));
        return Command(Kind.Goto, ("gotoLabel", label));
    }

    void Step(bool waits, params JsonObject[] commands)
    {
        var step = new JsonObject();
        if (_label != null)
        {
            if (!_labels.TryAdd(_label, _steps.Count)) throw new FormatException($"#{_label} stands twice");
            step["label"] = _label;
            _label = null;
        }
        if (!waits) step["ignoreTap"] = true;
        step["commands"] = new JsonArray([.. commands]);
        _steps.Add(step);
    }

    /// <summary>One stage direction: what somebody does, or what the camera, the light and the sound do.</summary>
    IEnumerable<JsonObject> Direct(string text)
    {
        var delay = 0f;
        if (After().Match(text) is { Success: true } after) (delay, text) = (Number(after.Groups[1].Value), text[..after.Index]);
        if (Directed().Match(text) is { Success: true } directed)
        {
            var person = Person(directed.Groups["who"].Value);
            return Delayed(Act(person, directed.Groups["how"].Value, directed.Groups["rest"].Value.Trim()));
        }
        return Delayed(Stage(new(text)));

        IEnumerable<JsonObject> Delayed(IEnumerable<JsonObject> commands)
        {
            foreach (var command in commands)
            {
                if (delay > 0) command["delay"] = delay;
                yield return command;
            }
        }
    }

    List<JsonObject> Act(string person, string how, string rest)
    {
        var commands = new List<JsonObject>();
        var words = new Words(rest);
        switch (words.Next())
        {
            case "at":
                var place = _places[person] = words.Point();
                var placed = Command(Kind.Place, ("charaId", person), ("pos1", Vector(place)), ("pattern1", -1), ("flg1", true), ("isShow", false));
                while (!words.IsAtEnd)
                    switch (words.Next())
                    {
                        case "turn": placed["angle1"] = Vector(new(0, words.Number(), 0)); break;
                        case "size": placed["charaSize"] = Known(words.Next(), Sizes).ToUpperInvariant(); break;
                        case "hidden": placed["flg1"] = false; break;
                        case "with":
                            var weapon = words.Next();
                            placed["stringValue1"] = weapon;
                            placed["pattern1"] = (int)CategoryOf(weapon);
                            break;
                        default: throw new FormatException($"'{words.Last}' says nothing about a place: turn, size, hidden, with");
                    }
                commands.Add(placed);
                break;
            case "walks" or "runs" or "slides":
                var manner = words.Last switch { "walks" => "WALK", "runs" => "RUN", _ => "KEEP" };
                if (words.Next() != "to") throw new FormatException("where to?");
                var from = _places.GetValueOrDefault(person);
                var to = _places[person] = words.Point();
                commands.Add(Command(Kind.Move, ("charaId", person), ("moveType", manner), ("pos1", Vector(to)), ("duration1", words.Seconds("in", Math.Max(0.3f, Vector3.Distance(from, to) / (manner == "RUN" ? 4 : 1)))), ("flg1", true)));
                break;
            case "turns":
                commands.Add(Command(Kind.Move, ("charaId", person), ("angle1", Vector(new(0, words.Number(), 0))), ("duration1", words.Seconds("in", 0.4f))));
                break;
            case "leaves": commands.Add(Command(Kind.Enable, ("charaId", person), ("flg1", false))); break;
            case "appears": commands.Add(Command(Kind.Enable, ("charaId", person), ("flg1", true))); break;
            case "draws": commands.Add(Command(Kind.Weapon, ("charaId", person), ("flg1", true), ("flg2", true), ("flg3", true))); break;
            case "sheathes": commands.Add(Command(Kind.Weapon, ("charaId", person), ("flg1", false), ("flg2", true), ("flg3", true))); break;
            case "": if (how == "") throw new FormatException("and does what?"); break;
            default: throw new FormatException($"nobody knows how to '{words.Last}'");
        }
        words.End();
        commands.AddRange(Manner(person, how, isBrief: false).Commands);
        return commands;
    }

    IEnumerable<JsonObject> Stage(Words words)
    {
        var commands = new List<JsonObject>();
        switch (words.Next())
        {
            case "stage":
                if (!_hasBegun) commands.Add(Command(Kind.Begin));
                _hasBegun = true;
                commands.Add(Command(Kind.Background, ("bgId", words.Next()), ("angle1", Vector(new(0, words.Seconds("turn", 0), 0)))));
                break;
            case "camera":
                Vector3 from, at;
                if (words.Next() == "wide") (from, at) = (new(0, 1.5f, 4.4f), new(0, 0.9f, 0));
                else if (char.IsAsciiLetterUpper(words.Last[0]))
                {
                    at = _places.GetValueOrDefault(Person(words.Last)) + new Vector3(0, EyeHeight, 0);
                    from = new(at.X * 0.6f, EyeHeight + 0.15f, at.Z + 1.9f);
                }
                else
                {
                    words.Back();
                    from = words.Point();
                    if (words.Next() != "look") throw new FormatException("a camera stands somewhere and looks somewhere: camera 0 1.2 3 look 0 1 0");
                    at = words.Point();
                }
                commands.Add(Command(Kind.Camera, ("pos1", Vector(from)), ("pos2", Vector(at)), ("duration1", words.Seconds("in", 0)), ("pattern1", OutQuad), ("pattern2", OutQuad)));
                break;
            case "music":
                commands.Add(words.Next() == "off" ? Command(Kind.Audio, ("audioType", "BGM"), ("flg3", true)) : Command(Kind.Audio, ("audioType", "BGM"), ("audioId", words.Last), ("flg2", true)));
                break;
            case "sound": commands.Add(Command(Kind.Audio, ("audioType", "SE"), ("audioId", words.Next()), ("flg2", true))); break;
            case "fade":
                var isIn = words.Next() == "in";
                var seconds = words.Number();
                var white = !isIn && !words.IsAtEnd && words.Next() == "white" ? 1 : 0;
                commands.Add(Command(Kind.Fade, ("duration1", seconds), ("color1", new JsonObject { ["x"] = white, ["y"] = white, ["z"] = white, ["w"] = isIn ? 0 : 1 })));
                break;
            case "shake": commands.Add(Command(Kind.Display, ("displayEffect", "CAMERA_SHAKE"), ("duration1", words.Number()))); break;
            case "flash": commands.Add(Command(Kind.Display, ("displayEffect", "FLASH"))); break;
            case "encounter": commands.Add(Command(Kind.Display, ("displayEffect", "ENCOUNT"), ("duration1", 0.8f), ("floatValue1", 1), ("floatValue2", 1), ("floatValue3", 1), ("floatValue4", 1))); break;
            case "effect":
                var isOff = words.Next() == "off";
                var effect = Known(isOff ? words.Next() : words.Last, Effects);
                var shown = Command(Kind.Effect, ("pattern1", Array.IndexOf(Effects, effect) + 1), ("flg1", !isOff), ("flg2", isOff), ("stringValue1", "ef_ad_" + effect));
                if (!words.IsAtEnd && words.Next() == "at") shown["pos1"] = Vector(words.Point());
                commands.Add(shown);
                break;
            case "picture": commands.Add(words.Next() == "off" ? Command(Kind.Image, ("flg1", false)) : Command(Kind.Image, ("stringValue1", words.Last), ("flg1", true))); break;
            case "wait": commands.Add(Command(Kind.Delay, ("delay", words.Number()))); break;
            default: throw new FormatException($"'{words.Last}' is no stage direction: stage, camera, music, sound, fade, shake, flash, encounter, effect, picture, wait, or a NAME");
        }
        words.End();
        return commands;
    }

    /// <summary>[smile, talk_ready, !question]: a face, a movement, a mark above the head.</summary>
    (List<JsonObject> Commands, string Mouth) Manner(string person, string how, bool isBrief)
    {
        var commands = new List<JsonObject>();
        var mouth = "NORMAL";
        foreach (var word in how.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (word[0] == '!') commands.Add(Command(Kind.Mark, ("charaId", person), ("mampType", Known(word[1..], Marks).ToUpperInvariant()), ("flg1", true)));
            else if (Faces.Contains(word))
            {
                commands.Add(Command(Kind.Face, ("charaId", person), ("faceId", word.ToUpperInvariant())));
                if (word != "close_eyes") mouth = word.ToUpperInvariant();
            }
            else if ((IsBeast(person) ? BeastAnimations : Animations).TryGetValue(word, out var animation)) commands.Add(Command(Kind.Animation, ("charaId", person), ("charaAnimType", animation), ("flg1", isBrief)));
            else throw new FormatException($"'{word}' is neither a face nor a movement");
        return (commands, mouth);
    }

    static bool IsBeast(string person) => person.StartsWith("npc-enemy-", StringComparison.Ordinal) || person.StartsWith("npc-boss-", StringComparison.Ordinal);

    /// <summary>SER GARRIK is npc-ser-garrik; a DUN, a FETCH or a STANDER is a beast: npc-enemy-spoon-dun-2.</summary>
    string Person(string name)
    {
        if (!_people.TryGetValue(name, out var id))
        {
            var plain = name.ToLowerInvariant().Replace(' ', '-');
            id = _people[name] = (BeastName().IsMatch(name) ? "npc-enemy-" : "npc-") + plain;
            People.TryAdd(id, _line);
        }
        return id;
    }

    static WeaponCategory CategoryOf(string weapon) => weapon.Split('_') is ["prop", var kind, ..] && Enum.TryParse<WeaponCategory>(kind, ignoreCase: true, out var category) ? category
        : throw new FormatException($"'{weapon}' is no weapon's picture: prop_sword_001_r_wa");

    static string Known(string word, string[] words) => words.Contains(word) ? word : throw new FormatException($"'{word}' is none of: {string.Join(", ", words)}");

    static JsonObject Command(Kind kind, params (string Name, JsonNode? Value)[] members)
    {
        var command = new JsonObject { ["command3dType"] = (int)kind };
        foreach (var (name, value) in members) command[name] = value;
        return command;
    }

    static JsonObject Vector(Vector3 vector) => new() { ["x"] = vector.X, ["y"] = vector.Y, ["z"] = vector.Z };

    static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{text}' is no number");

    /// <summary>Words of one stage direction, one after the other.</summary>
    sealed class Words(string text)
    {
        readonly string[] _words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int _at;

        public string Last { get; private set; } = "";
        public bool IsAtEnd => _at >= _words.Length;
        public string Next() => Last = IsAtEnd ? "" : _words[_at++];
        public void Back() => _at--;
        public float Number() => StoryScript.Number(Next());
        public Vector3 Point() => new(Number(), Number(), Number());

        /// <summary>"in 1.5", when it stands there.</summary>
        public float Seconds(string word, float otherwise)
        {
            if (IsAtEnd || _words[_at] != word) return otherwise;
            _at++;
            return Number();
        }

        public void End() { if (!IsAtEnd) throw new FormatException($"'{string.Join(' ', _words[_at..])}' is too much"); }
    }

    const string Who = @"^(?<who>[A-Z][A-Z0-9'-]*( [A-Z0-9'-]+)*)\s*(\[(?<how>[^\]]*)\])?";

    [GeneratedRegex(Who + @"\s*:\s*(?<text>.+)$")] private static partial Regex Speech();
    [GeneratedRegex(Who + @"(?<rest>\s+[a-z].*|\s*)$")] private static partial Regex Directed();
    [GeneratedRegex(@"^\?\s*""(.+)""\s*->\s*(\S+)$")] private static partial Regex Choice();
    [GeneratedRegex(@"\s+after\s+([0-9.]+)$")] private static partial Regex After();
    [GeneratedRegex(@"\b(DUN|FETCH|BEAST|STANDER)\b")] private static partial Regex BeastName();
}
