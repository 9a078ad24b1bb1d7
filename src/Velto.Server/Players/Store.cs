using Microsoft.Data.Sqlite;

namespace Velto.Server;

/// <summary>
/// Everything players have, in one file. Documents are changed in memory; <see cref="Commit"/> writes what differs in one
/// transaction, and <see cref="Forget"/> drops what a failed batch touched, so that the next one reads it from the file.
/// </summary>
public sealed class Store : IDisposable
{
    const int KeptAnswers = 8,
        Full = 13,
        IndexCannotGrow = 4874;

    readonly string _path;
    readonly SqliteConnection _file;
    readonly Dictionary<(Type Kind, string Id), Document> _held = [];
    readonly Dictionary<(Type Kind, string Id), Document> _touched = [];
    readonly List<(Type Kind, string Id)> _removed = [];
    readonly Dictionary<(string Kind, string Name), string?> _names = [];
    readonly Dictionary<string, SqliteCommand> _commands = [];

    public Store(string path)
    {
        _path = path;
        SpareCopy.RestoreIfNeeded(path);
        _file = Connect(path);
        // What was acknowledged must outlive a power cut too, so a commit waits for the disk.
        Run("PRAGMA journal_mode=WAL; PRAGMA synchronous=FULL");
        Run(
            """
            CREATE TABLE IF NOT EXISTS document (kind TEXT, id TEXT, part TEXT, data BLOB, PRIMARY KEY (kind, id, part)) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS name (kind TEXT, name TEXT, id TEXT, PRIMARY KEY (kind, name)) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS answer (number INTEGER PRIMARY KEY, player TEXT, request TEXT, data BLOB);
            CREATE INDEX IF NOT EXISTS answer_player ON answer (player, request);
            """
        );
        SpareCopy.Renew(_file, path);
    }

    internal static SqliteConnection Connect(string path)
    {
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            file.Open();
        }
        catch
        {
            file.Dispose();
            throw;
        }
        return file;
    }

    /// <summary>Of the players' file or any other. The index beside that file reports lack of room in a way of its own.</summary>
    public static bool IsDiskFull(Exception fault) =>
        Files.IsDiskFull(fault)
        || fault is SqliteException { SqliteErrorCode: Full } or SqliteException { SqliteExtendedErrorCode: IndexCannotGrow };

    public T? Find<T>(string? id)
        where T : Document, new()
    {
        if (string.IsNullOrEmpty(id))
            return null;
        var key = (typeof(T), id);
        if (_touched.TryGetValue(key, out var touched))
            return (T)touched;
        if (_removed.Contains(key))
            return null;
        if (!_held.TryGetValue(key, out var document))
        {
            using var parts = Command("SELECT part, data FROM document WHERE kind = $1 AND id = $2", typeof(T).Name, id).ExecuteReader();
            while (parts.Read())
            {
                document ??= new T { Id = id };
                var data = (byte[])parts[1];
                document.Unpack(parts.GetString(0), data);
                document.Saved[parts.GetString(0)] = data;
            }
            if (document == null)
                return null;
            _held[key] = document;
        }
        _touched[key] = document;
        return (T)document;
    }

    /// <summary>A document to look at, not to change: what is written into it is not saved.</summary>
    public T? Peek<T>(string? id)
        where T : Document, new()
    {
        if (string.IsNullOrEmpty(id))
            return null;
        var key = (typeof(T), id);
        var changed = _touched.ContainsKey(key);
        var document = Find<T>(id);
        if (!changed)
            _touched.Remove(key);
        return document;
    }

    public void Add(Document document)
    {
        var key = (document.GetType(), document.Id);
        _held[key] = _touched[key] = document;
    }

    public void Remove(Document document)
    {
        var key = (document.GetType(), document.Id);
        _touched.Remove(key);
        _removed.Add(key);
    }

    /// <summary>Every document of a kind; for kinds of which there are few.</summary>
    public List<T> All<T>()
        where T : Document, new()
    {
        var ids = new List<string>();
        using (var rows = Command("SELECT DISTINCT id FROM document WHERE kind = $1", typeof(T).Name).ExecuteReader())
            while (rows.Read())
                ids.Add(rows.GetString(0));
        return
        [
            .. ids.Concat(_touched.Keys.Where(key => key.Kind == typeof(T)).Select(key => key.Id)).Distinct().Select(Find<T>).OfType<T>(),
        ];
    }

    /// <summary>The id behind another name: a login token, a ticket, a number that friends search for.</summary>
    public string? IdOf(string kind, string name) =>
        _names.TryGetValue((kind, name), out var id)
            ? id
            : Command("SELECT id FROM name WHERE kind = $1 AND name = $2", kind, name).ExecuteScalar() as string;

    public void Name(string kind, string name, string? id) => _names[(kind, name)] = id;

    /// <summary>What was answered to a request that comes a second time, because the first answer was lost on the way.</summary>
    public byte[]? AnswerTo(string player, string request) =>
        Command("SELECT data FROM answer WHERE player = $1 AND request = $2", player, request).ExecuteScalar() as byte[];

    /// <summary>Saves what has changed since the last commit, together with the answer that reports it.</summary>
    public void Commit(string player = "", string? request = null, byte[]? answer = null)
    {
        var changed = new List<(Type Kind, Document Document, string Part, byte[] Data)>();
        foreach (var (key, document) in _touched)
        foreach (var (part, data) in document.Pack())
            if (!document.Saved.TryGetValue(part, out var saved) || !saved.AsSpan().SequenceEqual(data))
                changed.Add((key.Kind, document, part, data));

        if (changed.Count + _removed.Count + _names.Count > 0)
        {
            Execute("BEGIN IMMEDIATE");
            try
            {
                foreach (var (kind, document, part, data) in changed)
                    Execute("INSERT OR REPLACE INTO document VALUES ($1, $2, $3, $4)", kind.Name, document.Id, part, data);
                foreach (var (kind, id) in _removed)
                    Execute("DELETE FROM document WHERE kind = $1 AND id = $2", kind.Name, id);
                foreach (var ((kind, name), id) in _names)
                    if (id == null)
                        Execute("DELETE FROM name WHERE kind = $1 AND name = $2", kind, name);
                    else
                        Execute("INSERT OR REPLACE INTO name VALUES ($1, $2, $3)", kind, name, id);
                if (request != null)
                {
                    Execute("INSERT INTO answer (player, request, data) VALUES ($1, $2, $3)", player, request, answer!);
                    Execute(
                        "DELETE FROM answer WHERE player = $1 AND number NOT IN (SELECT number FROM answer WHERE player = $1 ORDER BY number DESC LIMIT $2)",
                        player,
                        KeptAnswers
                    );
                }
                Execute("COMMIT");
            }
            catch
            {
                // A full disk may have ended the transaction already; a second end would fail and hide the reason.
                if (SQLitePCL.raw.sqlite3_get_autocommit(_file.Handle) == 0)
                    Execute("ROLLBACK");
                throw;
            }
        }
        foreach (var (_, document, part, data) in changed)
            document.Saved[part] = data;
        foreach (var key in _removed)
            _held.Remove(key);
        Clear();
    }

    /// <summary>After a failed batch: nothing of what it touched is kept.</summary>
    public void Forget()
    {
        foreach (var key in _touched.Keys.Concat(_removed))
            _held.Remove(key);
        Clear();
    }

    void Clear()
    {
        _touched.Clear();
        _removed.Clear();
        _names.Clear();
    }

    public void Dispose()
    {
        foreach (var command in _commands.Values)
            command.Dispose();
        if (_file.State == System.Data.ConnectionState.Open)
            SpareCopy.Renew(_file, _path);
        _file.Dispose();
    }

    void Run(string sql)
    {
        using var command = _file.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    void Execute(string sql, params object[] values) => Command(sql, values).ExecuteNonQuery();

    SqliteCommand Command(string sql, params object[] values)
    {
        if (!_commands.TryGetValue(sql, out var command))
        {
            command = _commands[sql] = _file.CreateCommand();
            command.CommandText = sql;
            for (var i = 1; i <= values.Length; i++)
                command.Parameters.Add(new() { ParameterName = "$" + i });
        }
        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i];
        return command;
    }
}
