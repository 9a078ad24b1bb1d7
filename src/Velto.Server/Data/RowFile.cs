using System.Text;

namespace Velto.Server;

/// <summary>
/// Reads the game's data files. A line "[weapon]" opens a table; a row begins at the left margin with its id and goes on
/// in indented lines; "(sword, n)" after the id takes over the members of those kinds, which are rows whose id stands in
/// parentheses itself. Members are "name: value"; values are words, "texts", [lists] and {records}; // begins a comment.
/// </summary>
sealed class RowFile
{
    readonly string _name;
    readonly string _text;
    readonly List<Finding> _faults;
    int _at;
    int _line = 1;

    RowFile(string name, string text, List<Finding> faults)
    {
        _name = name;
        _text = text;
        _faults = faults;
    }

    public static List<Row> Read(string name, string text, List<Finding> faults) => new RowFile(name, text, faults).ReadRows();

    List<Row> ReadRows()
    {
        var rows = new List<Row>();
        string? table = null;
        while (true)
        {
            SkipSpace(overLines: true);
            if (_at >= _text.Length)
                return rows;
            try
            {
                if (!AtMargin)
                    throw Fault("a row begins at the left margin");
                if (Take('['))
                {
                    table = Word().Text;
                    Expect(']');
                    continue;
                }
                rows.Add(ReadRow(table ?? throw Fault("a row before the first [table]")));
            }
            catch (FormatException fault)
            {
                _faults.Add(new(new(_name, _line), fault.Message));
                SkipRow();
            }
        }
    }

    bool AtMargin => _at == 0 || _text[_at - 1] == '\n';

    Row ReadRow(string table)
    {
        var place = new Place(_name, _line);
        var isKind = Take('(');
        var id = Word().Text;
        if (isKind)
        {
            Expect(')');
            id = $"({id})";
        }
        var kinds = new List<string>();
        SkipSpace(overLines: false);
        if (Take('('))
        {
            do
            {
                SkipSpace(overLines: true);
                kinds.Add(Word().Text);
                SkipSpace(overLines: true);
            } while (Take(','));
            Expect(')');
        }
        var members = new RowRecord(_line);
        while (true)
        {
            SkipSpace(overLines: true);
            if (_at >= _text.Length || AtMargin)
                return new(table, id, kinds, members, place);
            ReadMember(members);
        }
    }

    void ReadMember(RowRecord record)
    {
        var name = Word().Text;
        Expect(':');
        SkipSpace(overLines: true);
        if (!record.Members.TryAdd(name, Value()))
            throw Fault($"'{name}' is given twice");
        SkipSpace(overLines: true);
        Take(',');
    }

    RowNode Value()
    {
        var line = _line;
        if (Take('['))
            return List(line);
        return Take('{') ? Record(line) : Word();
    }

    RowRecord Record(int line)
    {
        var record = new RowRecord(line);
        while (true)
        {
            SkipSpace(overLines: true);
            if (Take('}'))
                return record;
            if (_at >= _text.Length || AtMargin)
                throw Fault($"the record of line {line} is not closed");
            ReadMember(record);
        }
    }

    /// <remarks>A comma or the end of the line ends an item, so that long lists read one item a line.</remarks>
    RowList List(int line)
    {
        var items = new List<RowNode>();
        while (true)
        {
            SkipSpace(overLines: true);
            if (Take(']'))
                return new(items, line);
            if (Take(','))
                continue;
            if (_at >= _text.Length || AtMargin)
                throw Fault($"the list of line {line} is not closed");
            var first = Value();
            var words = new List<RowWord>();
            if (first is RowWord word)
            {
                words.Add(word);
                while (true)
                {
                    SkipSpace(overLines: false);
                    if (_at >= _text.Length || _text[_at] is ',' or ']' or '\n')
                        break;
                    words.Add(Word());
                }
            }
            items.Add(words.Count > 1 ? new RowPhrase(words, first.Line) : first);
        }
    }

    RowWord Word()
    {
        var line = _line;
        if (Take('"'))
        {
            var text = new StringBuilder();
            while (true)
            {
                if (_at >= _text.Length || _text[_at] == '\n')
                    throw Fault("the text is not closed on its line");
                var c = _text[_at++];
                if (c == '"')
                    return new(text.ToString(), true, line);
                if (c == '\\' && _at < _text.Length)
                    c = _text[_at++] switch
                    {
                        'n' => '\n',
                        var other => other,
                    };
                text.Append(c);
            }
        }
        var start = _at;
        while (
            _at < _text.Length
            && !char.IsWhiteSpace(_text[_at])
            && _text[_at] is not (':' or ',' or '[' or ']' or '{' or '}' or '(' or ')' or '"')
        )
            _at++;
        return _at > start
            ? new(_text[start.._at], false, line)
            : throw Fault(_at < _text.Length ? $"'{_text[_at]}' is out of place" : "the file ends in the middle of a row");
    }

    void SkipSpace(bool overLines)
    {
        while (_at < _text.Length)
        {
            if (_text[_at] == '\n')
            {
                if (!overLines)
                    return;
                _line++;
                _at++;
            }
            else if (char.IsWhiteSpace(_text[_at]))
                _at++;
            else if (_text.AsSpan(_at).StartsWith("//"))
                while (_at < _text.Length && _text[_at] != '\n')
                    _at++;
            else
                return;
        }
    }

    /// <summary>After a fault: on to the next row, so that one run shows every fault.</summary>
    void SkipRow()
    {
        do
        {
            var end = _text.IndexOf('\n', _at);
            if (end < 0)
            {
                _at = _text.Length;
                return;
            }
            _at = end + 1;
            _line++;
        } while (_at < _text.Length && (char.IsWhiteSpace(_text[_at]) || _text[_at] is ']' or '}'));
    }

    bool Take(char c)
    {
        if (_at >= _text.Length || _text[_at] != c)
            return false;
        _at++;
        return true;
    }

    void Expect(char c)
    {
        SkipSpace(overLines: false);
        if (!Take(c))
            throw Fault($"'{c}' is missing");
    }

    static FormatException Fault(string text) => new(text);
}
