using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Velto.Server;

/// <summary>Turns rows into the records that travel, and names every word that does not fit, with its line.</summary>
sealed partial class RowBinder(List<Finding> faults)
{
    static readonly ConcurrentDictionary<Type, Dictionary<string, FieldInfo>> FieldsOf = [];

    readonly Dictionary<string, Row> _sets = [];
    Row _row = null!;

    /// <summary>Condition and consumption sets that were written where they are used; they still need binding.</summary>
    public IReadOnlyCollection<Row> Sets => _sets.Values;

    public static Dictionary<string, FieldInfo> Fields(Type type) =>
        FieldsOf.GetOrAdd(
            type,
            static type => type.GetFields(BindingFlags.Public | BindingFlags.Instance).ToDictionary(field => field.Name)
        );

    public object Bind(Type type, Row row)
    {
        _row = row;
        return Record(type, row.Members);
    }

    object Record(Type type, RowRecord node)
    {
        var record = Activator.CreateInstance(type)!;
        var fields = Fields(type);
        foreach (var (name, value) in node.Members)
        {
            if (name.StartsWith('$'))
                continue;
            if (!fields.TryGetValue(name, out var field))
                Fault(value, $"there is no '{name}' here; {Nearest(name, fields.Keys)}");
            else if (value is RowWord word && IsRate(type, name) && Filled(word) is not ("0" or [.., '%']) and var text)
                Fault(value, $"'{name}' is a rate: '{text}%' instead of '{text}'");
            else if (Value(field.FieldType, name, value) is { } bound)
                field.SetValue(record, bound);
        }
        return record;
    }

    /// <summary>Whether something is multiplied by it. Without its % such a number would be worth a hundredth of a hundredth.</summary>
    static bool IsRate(Type record, string member) =>
        record == typeof(HuntScoreRateMasterResponseData) ? member is not ("break_point" or "death" or "annihilation")
        : record == typeof(EnemyStatusChangeMasterResponseData) ? member.EndsWith("_rate")
        : record == typeof(CharacterParameterRateMasterResponseData)
            || record == typeof(EnemyParameterRateMasterResponseData)
            || record == typeof(WeaponParameterRateMasterResponseData);

    object? Value(Type type, string name, RowNode node)
    {
        if (type == typeof(string) && node is RowList set && name.EndsWith("_set_id"))
            return SetOf(name, set);
        if (type.IsArray || type.IsGenericType)
            return Many(type, name, node);
        if (type == typeof(string) || type.IsPrimitive)
            return node is RowWord word ? Scalar(type, name, word) : Fault(node, $"'{name}' is one value");
        return node switch
        {
            RowRecord record => Record(type, record),
            // A record of one member is written as that member.
            RowList list when Fields(type) is { Count: 1 } only => Record(type, Only(only.Keys.First(), list)),
            RowList { Items: [var single] } => Value(type, name, single),
            RowPhrase or RowWord => Expand(type, node) is { } expanded ? Record(type, expanded) : null,
            _ => Fault(node, $"'{name}' is a record in braces"),
        };
    }

    static RowRecord Only(string member, RowNode value)
    {
        var record = new RowRecord(value.Line);
        record.Members[member] = value;
        return record;
    }

    object? Many(Type type, string name, RowNode node)
    {
        var item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (var each in node is RowList many ? many.Items : [node])
            if (item == typeof(int) || item == typeof(long))
                foreach (var number in Numbers(each))
                    list.Add(Convert.ChangeType(number, item, CultureInfo.InvariantCulture));
            else if (Repeated(each) is { } run)
                foreach (var member in run)
                    list.Add(Record(item, member));
            else if (Value(item, name, each) is { } bound)
                list.Add(bound);
        if (!type.IsArray)
            return list;
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    object? Scalar(Type type, string name, RowWord word)
    {
        var text = Filled(word);
        if (type == typeof(string))
            return text;
        if (type == typeof(bool) && bool.TryParse(text, out var flag))
            return flag;
        if (type == typeof(double) && double.TryParse(text.TrimEnd('%'), CultureInfo.InvariantCulture, out var real))
            return text.EndsWith('%') ? real / 100 : real;
        if (type == typeof(long) && word.Quoted && DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, out var date))
            return date.ToUnixTimeMilliseconds();
        if ((type == typeof(int) || type == typeof(long)) && Number(text) is { } number)
            return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        return Fault(
            word,
            $"'{name}' is {(type == typeof(bool) ? "true or false" : type == typeof(long) ? "a number or a \"date\"" : "a number")}, not '{text}'"
        );
    }

    /// <remarks>Rates travel as ten-thousandths, so 120% is 12000.</remarks>
    static long? Number(string text)
    {
        if (text.EndsWith('%') && double.TryParse(text[..^1], CultureInfo.InvariantCulture, out var rate))
            return (long)Math.Round(rate * 100);
        return long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
    }

    /// <summary>"3", "120%", or a way from one value to another: "100..1000 x100".</summary>
    IEnumerable<long> Numbers(RowNode node)
    {
        var words =
            node is RowPhrase phrase ? phrase.Words
            : node is RowWord single ? [single]
            : [];
        if (words.Count == 0)
        {
            Fault(node, "a number belongs here");
            return [];
        }
        var text = Filled(words[0]);
        var count = 5;
        var isCounted = words is [_, { Text: ['x', .. var times] }] && int.TryParse(times, out count) && count > 0;
        if (words.Count > 1 && !isCounted)
        {
            Fault(node, $"'{words[^1].Text}' is no count");
            return [];
        }
        if (Way(text) is { } way)
            return Enumerable.Range(0, count).Select(i => way(i, count));
        if (Number(text) is { } number)
            return Enumerable.Repeat(number, words.Count > 1 ? count : 1);
        Fault(node, $"'{text}' is no number");
        return [];
    }

    /// <summary>"20..80" rises evenly; "0..60000^2" begins flat and ends steep.</summary>
    static Func<int, int, long>? Way(string text)
    {
        var power = text.Split('^');
        var bend = 1.0;
        var ends = power[0].Split("..");
        if (
            ends.Length != 2
            || power.Length > 2
            || Number(ends[0]) is not { } from
            || Number(ends[1]) is not { } to
            || power.Length > 1 && !double.TryParse(power[1], CultureInfo.InvariantCulture, out bend)
        )
            return null;
        return (i, count) => from + (long)Math.Round((to - from) * Math.Pow(count < 2 ? 0 : i / (count - 1.0), bend));
    }

    /// <summary>"100 of exp 0..60000^2": a hundred records whose members go from one value to another.</summary>
    List<RowRecord>? Repeated(RowNode node)
    {
        if (node is not RowPhrase { Words: [var count, { Text: "of" }, ..] words } || !int.TryParse(count.Text, out var times))
            return null;
        if (Unpaired(words.Skip(2).Select(word => word.Text)) is { } fault)
            Fault(node, fault);
        var records = new List<RowRecord>();
        for (var i = 0; i < times; i++)
        {
            var record = new RowRecord(node.Line);
            for (var w = 2; w + 1 < words.Count; w += 2)
                record.Members[words[w].Text] = new RowWord(
                    Way(words[w + 1].Text) is { } way ? way(i, times).ToString(CultureInfo.InvariantCulture) : words[w + 1].Text,
                    false,
                    node.Line
                );
            records.Add(record);
        }
        return records;
    }

    /// <summary>A price or a condition written where it is used becomes a set of its own; equal ones share it.</summary>
    string SetOf(string name, RowList list)
    {
        var table = name.Contains("condition") ? "condition_set" : "consumption_set";
        var id = $"{(table == "condition_set" ? "needs" : "costs")}-{NotForIds().Replace(string.Join('-', WordsOf(list)), "-")}";
        if (_sets.ContainsKey(id))
            return id;
        var members = new RowRecord(list.Line);
        var filled = new RowList([.. list.Items.Select(FilledPhrase)], list.Line);
        if (table == "condition_set")
        {
            members.Members["operand"] = new RowWord("and", false, list.Line);
            members.Members["conditions"] = filled;
        }
        else
            members.Members["consumptions"] = filled;
        _sets[id] = new(table, id, [], members, _row.Place with { Line = list.Line });
        return id;
    }

    IEnumerable<string> WordsOf(RowNode node) =>
        node switch
        {
            RowWord word => [Filled(word)],
            RowPhrase phrase => phrase.Words.Select(Filled),
            RowList list => list.Items.SelectMany(WordsOf),
            RowRecord record => record.Members.SelectMany(member => WordsOf(member.Value).Prepend(member.Key)),
            _ => [],
        };

    RowNode FilledPhrase(RowNode node) =>
        node switch
        {
            RowPhrase phrase => new RowPhrase(
                [.. phrase.Words.Select(word => new RowWord(Filled(word), word.Quoted, word.Line))],
                node.Line
            ),
            RowWord word => new RowWord(Filled(word), word.Quoted, word.Line),
            _ => node,
        };

    /// <summary>"$attribute" stands for the row's own attribute, so that a kind can name what its rows differ in.</summary>
    string Filled(RowWord word) =>
        !word.Text.Contains('$')
            ? word.Text
            : Variable()
                .Replace(
                    word.Text,
                    match =>
                        (_row.Members.Members.GetValueOrDefault(match.Value) ?? _row.Members.Members.GetValueOrDefault(match.Value[1..]))
                            is RowWord value
                            ? Filled(value)
                            : Fault(word, $"the row has no '{match.Value}'") as string ?? ""
                );

    string? Member(string name) => _row.Members.Members.GetValueOrDefault(name) is RowWord word ? Filled(word) : null;

    object? Fault(RowNode node, string text)
    {
        faults.Add(new(_row.Place with { Line = node.Line }, text));
        return null;
    }

    public static string Nearest(string name, IEnumerable<string> known) => $"nearest: '{known.MinBy(other => Distance(name, other))}'";

    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var corner = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }

    [GeneratedRegex(@"\$[a-z]+")]
    private static partial Regex Variable();

    [GeneratedRegex("[^a-z0-9_-]+", RegexOptions.IgnoreCase)]
    private static partial Regex NotForIds();
}
