using System.Buffers;
using System.Security.Cryptography;
using System.Text;
using MessagePack;

namespace Velto.Server;

/// <summary>
/// The game API without its transport: login, master data and batches of calls. One request runs at a time; each batch is
/// one transaction, and a write that comes a second time is answered from its first answer.
/// </summary>
public sealed class GameApi(GameData data, Store store, TimeProvider clock, Random random)
{
    const int MostCalls = 200;

    static readonly VeltoApiSerializer Serializer = new();

    readonly Lock _turn = new();

    public GameData Data => data;

    /// <summary>For the room and chat services: who somebody is.</summary>
    public Passes Passes { get; } = new();

    /// <summary>Shown to players instead of the game, or null while it is open.</summary>
    public string? ClosedBecause { get; set; }

    /// <summary>Whether only this machine can call. Its store is simulated, so strangers find it closed.</summary>
    public bool IsLocal { get; init; } = true;

    /// <summary>Who the next one is that logs in for the first time.</summary>
    public Newcomer Newcomer { get; set; } = new(PlayerStart.New);

    public long Now => clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>Runs something between two batches, with everything in it saved or nothing.</summary>
    public T Between<T>(Func<Store, T> work)
    {
        lock (_turn)
            return Whole(() =>
            {
                var result = work(store);
                store.Commit();
                return result;
            });
    }

    public byte[] Maintenance() =>
        Serializer
            .Get<MaintenanceResponseDto>()
            .Pack(
                new()
                {
                    maintenance =
                        ClosedBecause == null
                            ? null
                            : new()
                            {
                                maintenance_id = "closed",
                                message = "Don't worry, I'm keeping an eye on your things.",
                                content = ClosedBecause,
                                term = new() { start = Now, end = Now + 3_600_000 },
                            },
                }
            );

    /// <summary>Lets a player in. An unknown token belongs to somebody new, who gets a desk, an arch and a biscuit tin.</summary>
    public (byte[] Answer, string Ticket) Login(byte[] body)
    {
        CheckOpen();
        var request = Read<LoginRequestDto>(body);
        if (string.IsNullOrEmpty(request.token) || request.token.Length > 512)
            throw new Refusal("a login needs a token");
        // Only the token's digest is kept: whoever reads the file cannot log in with it.
        var token = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(request.token)));
        lock (_turn)
        {
            // Services run for months; whoever comes in fetches the tables next.
            if (LocalHours.Follow(data, clock))
                data.Pack();
            return Whole(() =>
            {
                var id = store.IdOf("token", token);
                var player = store.Find<Player>(id);
                var isNew = player == null;
                if (player == null)
                {
                    player = NewPlayers.Create(CallFor(new()), Newcomer);
                    store.Name("token", token, player.Id);
                }
                if (player.Notes.Ticket != null)
                    store.Name("ticket", player.Notes.Ticket, null);
                player.Notes.Ticket = Call.NewId();
                store.Name("ticket", player.Notes.Ticket, player.Id);
                store.Commit();
                return (Serializer.Get<LoginResponseDto>().Pack(new() { initialized = isNew }), player.Notes.Ticket);
            });
        }
    }

    /// <summary>The tables that the caller does not hold yet, packed once at start.</summary>
    public byte[] Master(byte[] body)
    {
        var asked = Read<Dictionary<string, MasterRequestDto>>(body);
        var tables = asked
            .Select(table => (Name: table.Key, Held: table.Value?.data?.hash, Packed: data.Packed(table.Key)))
            .Where(table => table.Packed is { } packed && packed.Hash != table.Held)
            .ToList();
        return Map(tables.Select(table => (table.Name, table.Packed!.Value.Bytes)).ToList());
    }

    /// <summary>Answers a batch of calls for whoever holds the ticket.</summary>
    /// <param name="masterVersion">Of the tables that the caller holds, if he has fetched any.</param>
    public byte[] Batch(byte[] body, string? ticket, string? request, string? masterVersion = null)
    {
        CheckOpen();
        var calls = ReadCalls(body);
        lock (_turn)
            return Whole(() =>
            {
                var id = string.IsNullOrEmpty(ticket) ? null : store.IdOf("ticket", ticket);
                var player = store.Find<Player>(id) ?? throw new Refusal("tovik.token.expired", "this ticket is no longer valid");
                if (!string.IsNullOrEmpty(request) && store.AnswerTo(player.Id, request) is { } first)
                    return first;
                if (!string.IsNullOrEmpty(masterVersion) && masterVersion != data.Version)
                    throw new Refusal("master.version", "the game's data has changed");

                var call = CallFor(player);
                player.Settle(call);
                var answers = new List<(string, byte[])>();
                foreach (var (member, method, _, parameters) in calls.OrderBy(each => each.Sequence))
                    answers.Add((member, Serializer.Get<ApiRecord>().Pack(Answer(call, method, parameters))));
                var answer = Map(answers);
                store.Commit(player.Id, string.IsNullOrEmpty(request) ? null : request, answer);
                return answer;
            });
    }

    Call CallFor(Player player) =>
        new()
        {
            Player = player,
            Data = data,
            Store = store,
            Random = random,
            Passes = Passes,
            Now = Now,
            IsLocal = IsLocal,
        };

    static ApiRecord Answer(Call call, string method, ReadOnlySequence<byte> parameters) =>
        Endpoint.All.TryGetValue(method, out var endpoint) ? endpoint.Answer(call, parameters)
        : Player.SlotEndpoints.Contains(method) ? call.Player.Answer(method)
        : throw new Refusal($"nobody answers '{method}'");

    void CheckOpen()
    {
        if (ClosedBecause != null)
            throw new Refusal("maintenance.under_maintenance", ClosedBecause);
    }

    T Whole<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch
        {
            store.Forget();
            throw;
        }
    }

    internal static T Read<T>(byte[] body)
    {
        try
        {
            return Serializer.Get<T>().Unpack(body) ?? throw new Refusal("the request is empty");
        }
        catch (Exception fault) when (IsUnreadable(fault))
        {
            throw new Refusal($"the request cannot be read: {fault.Message}");
        }
    }

    internal static bool IsUnreadable(Exception fault) =>
        fault
            is MessagePackSerializationException
                or ApiRecordException
                or EndOfStreamException
                or OverflowException
                or InvalidCastException;

    /// <remarks>The parameters are left packed: only the endpoint knows their types.</remarks>
    static List<(string Member, string Method, int Sequence, ReadOnlySequence<byte> Parameters)> ReadCalls(byte[] body)
    {
        try
        {
            var calls = new List<(string, string, int, ReadOnlySequence<byte>)>();
            var methods = new HashSet<string>();
            var reader = new MessagePackReader(body);
            for (var left = reader.ReadMapHeader(); left > 0; left--)
            {
                var member = reader.ReadString() ?? "";
                string? method = null;
                var sequence = 0;
                var parameters = new ReadOnlySequence<byte>([0x90]);
                for (var members = reader.ReadMapHeader(); members > 0; members--)
                    switch (reader.ReadString())
                    {
                        case "data":
                            parameters = reader.ReadRaw();
                            break;
                        case "method":
                            method = reader.ReadString();
                            break;
                        case "sequence":
                            sequence = reader.ReadInt32();
                            break;
                        default:
                            reader.Skip();
                            break;
                    }
                calls.Add((member, method ?? throw new Refusal($"'{member}' names no method"), sequence, parameters));
                // A small call can have a large answer.
                if (!methods.Add(method) || calls.Count > MostCalls)
                    throw new Refusal("a batch holds few calls, and each only once");
            }
            return calls;
        }
        catch (Exception fault) when (IsUnreadable(fault))
        {
            throw new Refusal($"the request cannot be read: {fault.Message}");
        }
    }

    static byte[] Map(List<(string Key, byte[] Value)> entries)
    {
        var buffer = new ArrayBufferWriter<byte>(entries.Sum(entry => entry.Value.Length + 40) + 8);
        var writer = new MessagePackWriter(buffer);
        writer.WriteMapHeader(entries.Count);
        foreach (var (key, value) in entries)
        {
            writer.Write(key);
            writer.WriteRaw(value);
        }
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }
}
