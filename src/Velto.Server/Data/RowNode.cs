namespace Velto.Server;

/// <summary>A value as it stands in a .rows file, before anybody knows what it is for.</summary>
abstract class RowNode(int line)
{
    public int Line { get; } = line;
}

/// <summary>One word, number or quoted text.</summary>
sealed class RowWord(string text, bool quoted, int line) : RowNode(line)
{
    public string Text { get; } = text;
    public bool Quoted { get; } = quoted;
}

/// <summary>Several words in a row, such as "20 stones": what they mean depends on where they stand.</summary>
sealed class RowPhrase(List<RowWord> words, int line) : RowNode(line)
{
    public List<RowWord> Words { get; } = words;
}

sealed class RowList(List<RowNode> items, int line) : RowNode(line)
{
    public List<RowNode> Items { get; } = items;
}

sealed class RowRecord(int line) : RowNode(line)
{
    public Dictionary<string, RowNode> Members { get; } = [];
}

/// <summary>One row of a table: its id, the kinds it takes members from, and its own members.</summary>
sealed class Row(string table, string id, List<string> kinds, RowRecord members, Place place)
{
    public string Table { get; } = table;
    public string Id { get; } = id;
    public List<string> Kinds { get; } = kinds;
    public RowRecord Members { get; } = members;
    public Place Place { get; } = place;
}
