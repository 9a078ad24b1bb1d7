using System.Collections;
using System.Reflection;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Walks through every member of every row, however deep, for checks that hold everywhere.</summary>
static class GameRows
{
    /// <summary>A text somewhere in a row: which row, in which record, under which name. A row's own texts have no owner.</summary>
    public readonly record struct Member(Place Place, string Table, Type? Owner, Type Record, string Name, string Text);

    public static IEnumerable<Member> Texts(GameData data)
    {
        foreach (var (table, key, row) in All(data))
        foreach (var (owner, record, name, text) in Texts(null, row))
            yield return new(data.PlaceOf(table, key), table, owner, record, name, text);
    }

    /// <summary>Every row of every table, the services' own among them, with its id.</summary>
    public static IEnumerable<(string Table, string Key, object Row)> All(GameData data)
    {
        var tables = typeof(MasterResponseDto)
            .GetFields()
            .Select(field =>
                (field.Name, Rows: field.GetValue(data.Master) is { } table ? table.GetType().GetField("data")!.GetValue(table) : null)
            )
            .Concat(typeof(ServerTables).GetFields().Select(field => (field.Name, Rows: field.GetValue(data.Own))));
        foreach (var (table, rows) in tables)
            if (rows is Array many)
                foreach (var row in many)
                    yield return (table, KeyOf(table, row), row);
            else if (rows != null)
                foreach (var group in rows.GetType().GetFields())
                    yield return (table, group.Name, group.GetValue(rows) ?? new object());
    }

    static string KeyOf(string table, object row) =>
        (row.GetType().GetField(table + "_id") ?? row.GetType().GetField("set_id") ?? row.GetType().GetFields()[0]).GetValue(row) as string
        ?? "";

    static IEnumerable<(Type? Owner, Type Record, string Name, string Text)> Texts(Type? owner, object record)
    {
        var type = record.GetType();
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            switch (field.GetValue(record))
            {
                case string text:
                    yield return (owner, type, field.Name, text);
                    break;
                case IEnumerable many:
                    foreach (var item in many)
                        if (item is string text)
                            yield return (owner, type, field.Name, text);
                        else if (item != null && !item.GetType().IsPrimitive)
                            foreach (var found in Texts(type, item))
                                yield return found;
                    break;
                case { } inner when !field.FieldType.IsPrimitive:
                    foreach (var found in Texts(type, inner))
                        yield return found;
                    break;
            }
    }
}
