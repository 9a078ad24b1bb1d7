using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Velto.Content;

/// <summary>A story scene as people write it (gamedata/stories/README.md says how), made into the script that the game plays.</summary>
/// <remarks>Stage directions: StoryScript.Directions.cs.</remarks>
public sealed partial class StoryScript
{
    const string ENDING = ".story";
    const int LONGEST_LINE = 100,
        LONGEST_SHOUT = 40,
        LONGEST_CENTRED = 38,
        MOST_CHOICES = 4;
    const string Who = @"^(?<who>[A-Z][A-Z0-9'-]*( [A-Z0-9'-]+)*)\s*(\[(?<how>[^\]]*)\])?";

    readonly Func<string, string>? _other;
    readonly Director _director = new();
    readonly Dictionary<string, int> _labels = [];
    readonly List<(string Label, int Step, int Line)> _jumps = [];
    CommandWriter _writer = new NumberedWriter();
    string? _label;
    int _line,
        _includedAt;

    public string Id { get; }
    public string Summary { get; private set; } = "";

    /// <summary>What is wrong, by line.</summary>
    public List<(int Line, string Message)> Faults { get; } = [];

    /// <summary>Ids of everybody who plays, with the line that names them first.</summary>
    public Dictionary<string, int> People { get; } = [];

    /// <summary>The same for stages, sounds, pictures, effects and weapons.</summary>
    public Dictionary<string, int> Assets { get; } = [];

    /// <summary>Everything that is said, for those who check words.</summary>
    public List<(int Line, string Text)> Texts { get; } = [];

    /// <summary>Without what a reader takes for granted.</summary>
    public string Json
    {
        get
        {
            var script = JsonSerializer.SerializeToNode(
                new ADV3dDto
                {
                    id = Id,
                    ver = _writer.Version,
                    summary = Summary,
                    steps = _writer.Steps,
                },
                ADV3dUtil.Json
            )!;
            var usual = JsonSerializer.SerializeToNode(new ADV3dCommandData(), ADV3dUtil.Json)!;
            foreach (
                var command in script["steps"]!
                    .AsArray()
                    .SelectMany(static step => step!["commands"]!.AsArray())
                    .Select(static command => command!.AsObject())
            )
            foreach (var (name, _) in command.Where(member => JsonNode.DeepEquals(member.Value, usual[member.Key])).ToArray())
                command.Remove(name);
            return script.ToJsonString(new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        }
    }

    /// <summary>Reads "{id}.story" from a folder. A scene may take in others whole: <c>include adv-tutorial-0</c>.</summary>
    public static StoryScript Load(string folder, string id) =>
        new(
            id,
            File.ReadAllText(PathOf(folder, id)),
            other =>
                File.Exists(PathOf(folder, other))
                    ? File.ReadAllText(PathOf(folder, other))
                    : throw new FormatException($"there is no scene '{other}'")
        );

    /// <summary>Every scene of a folder.</summary>
    public static IEnumerable<string> In(string folder) =>
        Directory
            .EnumerateFiles(folder, "*" + ENDING)
            .Select(file => Path.GetFileNameWithoutExtension(file)!)
            .Order(StringComparer.Ordinal);

    static string PathOf(string folder, string id) => Path.Combine(folder, id + ENDING);

    public StoryScript(string id, string text, Func<string, string>? other = null)
    {
        Id = id;
        _other = other;
        Read(text.Split('\n'));
        foreach (var (label, step, at) in _jumps)
            if (!_labels.TryGetValue(label, out var target))
                Faults.Add((at, $"there is no #{label}"));
            else if (target <= step)
                Faults.Add((at, $"#{label} lies behind; a scene only goes forward"));
        if (_label != null)
            Faults.Add((_line, $"nothing follows #{_label}"));
        if (Summary == "")
            Faults.Add((1, "a scene needs a summary for those who leave it early"));
    }

    void Read(string[] lines)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            _line = _includedAt > 0 ? _includedAt : i + 1;
            var line = lines[i].Trim();
            if (line.Length == 0 || line.StartsWith("//", StringComparison.Ordinal))
                continue;
            try
            {
                if (line[0] == '?')
                {
                    string[] choices = [.. lines[i..].Select(static next => next.Trim()).TakeWhile(static next => next.StartsWith('?'))];
                    i += choices.Length - 1;
                    Ask(choices);
                }
                else
                    Read(line);
            }
            catch (FormatException fault)
            {
                Faults.Add((_line, fault.Message));
            }
        }
    }

    void Read(string line)
    {
        if (After("summary:") is { } summary)
            Summary = Summary.Length > 0 ? Summary : summary;
        else if (After("version:") is { } version)
            Choose(version);
        else if (After("include ") is { } included)
            Include(included);
        else if (After("#") is { } label)
            _label = label;
        else if (After("->") is { } target)
            Jump(target);
        else if (After(">") is { } directions)
            Direct(directions.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        else if (After("|") is { } centred)
            Narrate(centred.Split('|', StringSplitOptions.TrimEntries), isCentred: true);
        else if (Speech.Match(line) is { Success: true } speech)
            Say(Cast(speech.Groups["who"].Value), speech.Groups["how"].Value, speech.Groups["text"].Value.Trim());
        else
            Narrate([line], isCentred: false);

        string? After(string start) => line.StartsWith(start, StringComparison.Ordinal) ? line[start.Length..].Trim() : null;
    }

    void Choose(string version)
    {
        if (_writer.Steps.Count > 1)
            throw new FormatException("the version comes first");
        _writer = version switch
        {
            "0" => new NamedWriter(),
            "0 flat" => new FlatWriter(),
            "1" => new NumberedWriter(),
            _ => throw new FormatException($"'{version}' is none of: 1, 0, 0 flat"),
        };
    }

    // What is wrong in another scene is told there.
    void Include(string id)
    {
        if (_other is null || _includedAt > 0)
            throw new FormatException("nothing can be included here");
        var lines = _other(id).Split('\n');
        var faults = Faults.Count;
        var texts = Texts.Count;
        _includedAt = _line;
        Read(lines);
        _includedAt = 0;
        Faults.RemoveRange(faults, Faults.Count - faults);
        Texts.RemoveRange(texts, Texts.Count - texts);
    }

    void BeginStep(bool waits)
    {
        var label = _label;
        _label = null;
        _writer.BeginStep(waits, label);
        if (label is null)
            return;
        _director.ForgetCamera();
        if (!_labels.TryAdd(label, _writer.Steps.Count - 1))
            throw new FormatException($"#{label} stands twice");
    }

    void Note(string text, int longest)
    {
        Texts.Add((_line, text));
        if (text.Length > longest)
            Faults.Add((_line, $"{text.Length} characters; {longest} fit"));
    }

    void Say(Actor speaker, string how, string text)
    {
        BeginStep(waits: true);
        var manner = Manner.Read(how, speaker);
        Note(text, manner.Loudness == Manner.Voicing.Shout ? LONGEST_SHOUT : LONGEST_LINE);
        if (manner.Voice != "")
            Uses(manner.Voice);
        manner = speaker.Takes(manner);
        _writer.Say(speaker, manner, text, _director.ShowSpeaker(speaker, manner.RaisesHead, fault => Faults.Add((_line, fault))));
    }

    void Narrate(string[] lines, bool isCentred)
    {
        BeginStep(waits: true);
        foreach (var line in lines)
            Note(line, isCentred ? LONGEST_CENTRED : LONGEST_LINE);
        if (_director.ShowScene() is { } move)
            _writer.Camera(move);
        _writer.Narrate(string.Join('\n', lines), isCentred);
    }

    void Ask(string[] lines)
    {
        Match[] choices = [.. lines.Select(static line => Choice.Match(line))];
        if (!choices.All(static choice => choice.Success))
            throw new FormatException("a choice is: ? \"text\" -> label");
        if (choices.Length > MOST_CHOICES)
            throw new FormatException("four choices at most");
        BeginStep(waits: true);
        string[] texts = [.. choices.Select(static choice => choice.Groups["text"].Value)],
            labels = [.. choices.Select(static choice => choice.Groups["label"].Value)];
        foreach (var text in texts)
            Note(text, 2 * LONGEST_CENTRED);
        foreach (var label in labels)
            LeadsTo(label);
        _writer.Ask(texts, labels);
    }

    void Jump(string label)
    {
        BeginStep(waits: true);
        LeadsTo(label);
        _writer.Jump(label);
    }

    void LeadsTo(string label) => _jumps.Add((label, _writer.Steps.Count - 1, _line));

    string Uses(string asset)
    {
        if (asset == "")
            throw new FormatException("which one?");
        Assets.TryAdd(asset, _line);
        return asset;
    }

    /// <summary>SER GARRIK is npc-ser-garrik; a DUN, a FETCH or a STANDER is a beast: npc-enemy-spoon-dun-2.</summary>
    Actor Cast(string name)
    {
        var id = (BeastName.IsMatch(name) ? ADV3dDefine.NPC_ENEMY_PREFIX : "npc-") + name.ToLowerInvariant().Replace(' ', '-');
        People.TryAdd(id, _line);
        return _director.Actor(id, name);
    }

    [GeneratedRegex(Who + @"\s*:\s*(?<text>.+)$")]
    private static partial Regex Speech { get; }

    [GeneratedRegex(@"^\?\s*""(?<text>.+)""\s*->\s*(?<label>\S+)$")]
    private static partial Regex Choice { get; }

    [GeneratedRegex(@"\b(DUN|FETCH|BEAST|STANDER)\b")]
    private static partial Regex BeastName { get; }
}
