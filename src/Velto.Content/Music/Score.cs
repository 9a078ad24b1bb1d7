using System.Globalization;

namespace Velto.Content;

/// <summary>One instrument of a piece and its place in the mix.</summary>
sealed record Part(string Name)
{
    public string Instrument { get; set; } = Name;

    /// <summary>How loud it is by itself, in loudness units: the same for a flute and a drum.</summary>
    public double Level { get; set; } = -24;
    public double Pan { get; set; }
    public double Room { get; set; } = 0.3;
    public double Late { get; set; }
    public double Cut { get; set; }
    public double Brighter { get; set; }
    public int Octave { get; set; } = 5;
    public int Low { get; set; }
    public int Top { get; set; }
    public int Voices { get; set; } = 3;
}

/// <param name="At">All times are eighths from the beginning.</param>
sealed record Note(Part Part, string Kind, double At, double Length, int Key, double Force, bool Slurred = false);

sealed record Chord(int Root, int[] Tones, int Bass, double At, double Length)
{
    public double End => At + Length;
}

/// <summary>A piece of music as text: parts, sections with chords, and for each part a tune or a pattern that follows the chords.</summary>
/// <remarks>
/// tempo QUARTERS-A-MINUTE EIGHTHS-IN-A-BAR EIGHTHS-IN-A-BEAT · form: the loop begins after the bar line · section NAME BARS [like OTHER] [dyn FROM>TO].
/// Lines of a section: mel a tune in steps of the key (' up, , down an octave, :eighths, . rest) · har a second voice under a part · dbl a part moved by semitones
/// · chd chords · arp broken chords by number · bas R root, 5 fifth, 3 third, 8 octave, L leading to the next · hit X x o. Patterns fill a bar; | separates bars.
/// </remarks>
sealed class Score
{
    static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11],
        Minor = [0, 2, 3, 5, 7, 8, 10];
    static readonly string[] Order = ["mel", "har", "dbl", "bas", "arp", "chd", "hit"];
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["5"] = [0, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["maj9"] = [0, 2, 4, 7, 11],
        ["m9"] = [0, 2, 3, 7, 10],
        ["aug"] = [0, 4, 8],
    };

    sealed record Section(int Bars, double From, double To, string[] Chords, Dictionary<string, (string Kind, string Text)> Lines);

    readonly Dictionary<string, Part> _parts = [];
    readonly Dictionary<string, Section> _sections = [];
    readonly Dictionary<Part, int[]> _lastVoices = [];
    int[] _scale = Major;
    int _tonic;

    public double Eighth { get; private set; }
    public int Bar { get; private set; } = 8;
    public int Beat { get; private set; } = 2;
    public double Loudness { get; private set; } = -18;
    public double Decay { get; private set; } = 2.2;
    public double Size { get; private set; } = 1.1;
    public double Length { get; private set; }
    public double LoopFrom { get; private set; }
    public List<Note> Notes { get; } = [];
    public List<Chord> Chords { get; } = [];
    public List<double> SectionStarts { get; } = [];

    public Score(string text)
    {
        string[] form = [];
        Section section = new(0, 0.8, 0.8, [], []);
        var name = "";
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            switch (words[0])
            {
                case "piece":
                    break;
                case "tempo":
                    Eighth = 30 / Number(words[1]);
                    Bar = int.Parse(words[2]);
                    Beat = int.Parse(words[3]);
                    break;
                case "key":
                    _tonic = Tone(words[1]);
                    _scale = words[2] == "minor" ? Minor : Major;
                    break;
                case "space":
                    SetSpace(Settings(words[1..]));
                    break;
                case "part":
                    _parts[words[1]] = PartOf(words[1], Settings(words[2..]));
                    break;
                case "form":
                    form = words[1..];
                    break;
                case "section":
                    name = words[1];
                    section = SectionOf(words[2..]);
                    break;
                case "chords":
                    section = section with { Chords = line["chords".Length..].Split('|') };
                    break;
                case "drop":
                    foreach (var part in words[1..])
                        section.Lines.Remove(part);
                    break;
                default:
                    section.Lines[words[0]] = (words[1], string.Join(' ', words[2..]));
                    break;
            }
            if (name != "")
                _sections[name] = section;
        }
        foreach (var part in form)
        {
            if (part == "|")
                LoopFrom = Length;
            else
                Play(_sections[part]);
        }
    }

    void SetSpace(IEnumerable<(string, string)> settings)
    {
        foreach (var (key, value) in settings)
            switch (key)
            {
                case "t60":
                    Decay = Number(value);
                    break;
                case "size":
                    Size = Number(value);
                    break;
                case "lufs":
                    Loudness = Number(value);
                    break;
            }
    }

    /// <summary>"8 like verse dyn 0.7>0.9".</summary>
    Section SectionOf(string[] words)
    {
        Section section = new(int.Parse(words[0]), 0.8, 0.8, [], []);
        for (var i = 1; i + 1 < words.Length; i += 2)
        {
            var value = words[i + 1];
            switch (words[i])
            {
                case "like":
                    section = _sections[value] with { Bars = section.Bars, Lines = new(_sections[value].Lines) };
                    break;
                case "dyn":
                    var force = value.Split('>');
                    section = section with { From = Number(force[0]), To = Number(force[^1]) };
                    break;
                default:
                    throw new InvalidDataException($"A section knows no '{words[i]}'.");
            }
        }
        return section;
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    static int Tone(string name) =>
        (
            "C D EF G A B".IndexOf(name[0])
            + (
                name.Length < 2 ? 0
                : name[1] == '#' ? 1
                : 11
            )
        ) % 12;

    static IEnumerable<(string, string)> Settings(string[] words) =>
        words.Select(static word => word.Split('=')).Select(static pair => (pair[0], pair[1]));

    static Part PartOf(string name, IEnumerable<(string, string)> settings)
    {
        var part = new Part(name);
        foreach (var (key, value) in settings)
            switch (key)
            {
                case "inst":
                    part.Instrument = value;
                    break;
                case "lv":
                    part.Level = Number(value);
                    break;
                case "pan":
                    part.Pan = Number(value);
                    break;
                case "send":
                    part.Room = Number(value);
                    break;
                case "late":
                    part.Late = Number(value);
                    break;
                case "cut":
                    part.Cut = Number(value);
                    break;
                case "hi":
                    part.Brighter = Number(value);
                    break;
                case "oct":
                    part.Octave = int.Parse(value);
                    break;
                case "lo":
                    part.Low = int.Parse(value);
                    break;
                case "top":
                    part.Top = int.Parse(value);
                    break;
                case "n":
                    part.Voices = int.Parse(value);
                    break;
            }
        return part;
    }

    Chord ChordOf(string name, double at, double length)
    {
        var (upper, bass) = name.Split('/') is [var a, var b] ? (a, b) : (name, "");
        var rootLength = upper.Length > 1 && upper[1] is '#' or 'b' ? 2 : 1;
        var root = Tone(upper[..rootLength]);
        return new(
            Within(root),
            [.. Kinds[upper[rootLength..]].Select(step => Within(root + step))],
            Within(bass == "" ? root : Tone(bass)),
            at,
            length
        );
    }

    static int Within(int tone) => (tone % 12 + 12) % 12;

    static int AtLeast(int low, int tone) => low + Within(tone - low);

    public Chord ChordAt(double at) => Chords.FindLast(chord => chord.At <= at + 0.01) ?? Chords[0];

    bool IsInKey(int key) => _scale.Contains(Within(key - _tonic));

    void Play(Section section)
    {
        var start = Length;
        SectionStarts.Add(start);
        for (var bar = 0; bar < section.Bars; bar++)
        {
            var names = section.Chords[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < names.Length; i++)
                Chords.Add(ChordOf(names[i], start + (bar + (double)i / names.Length) * Bar, (double)Bar / names.Length));
        }
        Length += section.Bars * Bar;
        double Force(double at) => section.From + (section.To - section.From) * (at - start) / (section.Bars * Bar);
        double Weighed(double at) =>
            Force(at)
            * (
                at % Bar < 0.01 ? 1
                : at % Beat > 0.01 ? 0.82
                : Math.Abs(at % Bar - Bar / 2.0) < 0.01 ? 0.94
                : 0.9
            );
        foreach (
            var (name, (kind, text)) in section
                .Lines.OrderBy(static line => Array.IndexOf(Order, line.Value.Kind))
                .ThenBy(static line => line.Key, StringComparer.Ordinal)
        )
        {
            var part = _parts[name];
            List<Note> made = [];
            if (kind == "mel")
                Tune(part, text, start, Weighed, made);
            else if (kind is "har" or "dbl")
                Second(part, kind, text.Split(' '), start, made);
            else
                Pattern(
                    part,
                    kind,
                    [.. text.Split('|').Select(static bar => bar.Replace(" ", ""))],
                    section,
                    start,
                    kind == "hit" ? Force : Weighed,
                    made
                );
            Notes.AddRange(made);
        }
    }

    void Tune(Part part, string text, double at, Func<double, double> force, List<Note> made)
    {
        foreach (var word in text.Replace('|', ' ').Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (name, length) = word.TrimEnd('!').Split(':') is [var n, var l] ? (n, Number(l)) : (word.TrimEnd('!'), 1.0);
            if (name == "_")
                made[^1] = made[^1] with { Length = made[^1].Length + length };
            else if (name != ".")
            {
                var sharp = name[0] switch
                {
                    '#' => 1,
                    'b' => -1,
                    _ => 0,
                };
                var step = name[Math.Abs(sharp)] - '1';
                var key =
                    12 * (part.Octave + 1 + name.Count(static c => c == '\'') - name.Count(static c => c == ','))
                    + _tonic
                    + _scale[step]
                    + sharp;
                made.Add(
                    new(
                        part,
                        "mel",
                        at,
                        length,
                        key,
                        force(at) * (word[^1] == '!' ? 1.15 : 1),
                        made.Count > 0 && Math.Abs(made[^1].At + made[^1].Length - at) < 0.01
                    )
                );
            }
            at += length;
        }
        if (Math.Abs(at - Length) > 0.01)
            throw new InvalidDataException($"A tune of the {part.Name} ends at {at} instead of {Length}: {text}");
        var middle = made.Count > 0 ? made.Average(static note => note.Key) : 0;
        for (var i = 0; i < made.Count; i++)
            made[i] = made[i] with { Force = made[i].Force * (1 + 0.012 * (made[i].Key - middle)) }; // high notes are played harder
    }

    // Three to nine semitones under the tune: notes of the chord, else of the key, in small steps.
    void Second(Part part, string kind, string[] words, double start, List<Note> made)
    {
        var last = 0;
        foreach (var note in Notes.Where(note => note.Part.Name == words[0] && note.At >= start - 0.001))
        {
            var key = note.Key;
            if (kind == "har")
            {
                var chord = ChordAt(note.At);
                key = Enumerable
                    .Range(3, 7)
                    .Select(below => note.Key - below)
                    .MinBy(k =>
                        (
                            chord.Tones.Contains(Within(k)) ? 0
                            : !IsInKey(k) ? 20
                            : note.At % Beat < 0.01 ? 6
                            : 2
                        )
                        + Math.Abs(note.Key - k - 4) / 2
                        + (last > 0 ? Math.Abs(k - last) / 3 : 0)
                        + (note.Key - k is 5 or 6 or 7 ? 1 : 0)
                    );
                last = key;
            }
            made.Add(
                note with
                {
                    Part = part,
                    Kind = kind,
                    Key = key + (words.Length > 1 ? int.Parse(words[1]) : 0),
                    Force = note.Force * 0.92,
                }
            );
        }
    }

    void Pattern(Part part, string kind, string[] bars, Section section, double start, Func<double, double> force, List<Note> made)
    {
        for (var bar = 0; bar < section.Bars; bar++)
        {
            var pattern = bars[bar % bars.Length];
            for (var i = 0; i < pattern.Length; i++)
            {
                if (pattern[i] is '-' or '.')
                    continue;
                var held = 1 + pattern.Skip(i + 1).TakeWhile(static c => c == '-').Count();
                double step = (double)Bar / pattern.Length,
                    at = start + bar * Bar + i * step,
                    end = at + held * step;
                switch (kind)
                {
                    case "hit":
                        made.Add(
                            new(
                                part,
                                kind,
                                at,
                                end - at,
                                60,
                                force(at)
                                    * pattern[i] switch
                                    {
                                        'X' => 1,
                                        'x' => 0.72,
                                        'o' => 0.48,
                                        _ => 0.3,
                                    }
                            )
                        );
                        break;
                    case "bas":
                        Bass(part, pattern[i], at, end, force(at), made);
                        break;
                    case "arp":
                        made.Add(
                            new(
                                part,
                                kind,
                                at,
                                end - at,
                                Broken(part, at)[Math.Min(pattern[i] >= 'a' ? pattern[i] - 'a' + 10 : pattern[i] - '0', 11)],
                                force(at) * 0.95
                            )
                        );
                        break;
                    case "chd":
                        for (var now = at; now < end - 0.01; )
                        {
                            var chord = ChordAt(now);
                            var until = Math.Min(end, chord.End);
                            foreach (
                                var key in _lastVoices[part] = Voicing.Of(
                                    chord,
                                    part,
                                    _lastVoices.GetValueOrDefault(part),
                                    Sounding(now, until, "mel", "har"),
                                    Sounding(now, now + 0.1, "bas")
                                )
                            )
                                made.Add(
                                    new(
                                        part,
                                        kind,
                                        now,
                                        until - now,
                                        key,
                                        force(at)
                                            * pattern[i] switch
                                            {
                                                'X' => 1.15,
                                                'o' => 0.7,
                                                _ => 1,
                                            }
                                    )
                                );
                            now = until;
                        }
                        break;
                }
            }
        }
    }

    int[] Sounding(double from, double to, params string[] kinds) =>
        [
            .. Notes
                .Where(note => kinds.Contains(note.Kind) && note.At < to - 0.01 && note.At + note.Length > from + 0.01)
                .Select(static note => note.Key)
                .Distinct(),
        ];

    void Bass(Part part, char sign, double at, double end, double force, List<Note> made)
    {
        var chord = ChordAt(at);
        var low = part.Low > 0 ? part.Low : 33;
        var root = AtLeast(low, chord.Bass);
        if (chord.End < end - 0.01 && ChordAt(chord.End).Bass != chord.Bass)
        {
            made.Add(new(part, "bas", chord.End, end - chord.End, AtLeast(low, ChordAt(chord.End).Bass), force * 0.92)); // a held bass goes along with the chord
            end = chord.End;
        }
        var key = sign switch
        {
            '8' => root + 12,
            '5' => root + Within((chord.Tones.Contains(Within(chord.Root + 7)) ? chord.Root + 7 : chord.Tones[^1]) - chord.Bass),
            '3' => root + Within(chord.Tones[1] - chord.Bass),
            _ => root,
        };
        if (sign == '5' && key == root)
            key += 12;
        if (sign == 'L')
        {
            var next = AtLeast(low, ChordAt(end).Bass);
            var way = next > root ? -1 : 1;
            key = next + (IsInKey(next + way) ? way : 2 * way);
        }
        made.Add(new(part, "bas", at, end - at, key, force));
    }

    // The chord's notes upwards; the root and the major seventh never both, and the tune decides which.
    int[] Broken(Part part, double at)
    {
        var chord = ChordAt(at);
        var tones = chord.Tones;
        var seventh = Within(chord.Root + 11);
        if (tones.Contains(seventh))
        {
            var leave = Sounding(chord.At, chord.End, "mel", "har").Any(key => Within(key) == chord.Root) ? seventh : chord.Root;
            tones = [.. tones.Where(tone => tone != leave)];
        }
        int[] bass = part.Low < 52 ? [AtLeast(part.Low, chord.Bass)] : [];
        var from = bass.Length > 0 ? bass[0] + 5 : part.Low;
        return [.. bass, .. Enumerable.Range(from, 80).Where(key => tones.Contains(Within(key)))];
    }
}
