using System.Globalization;

namespace Velto;

/// <summary>The form in which commands travel between the members of a battle: a word that names the command, and its packed record.</summary>
/// <remarks>Long records are compressed; then the word ends with "_z" and the length before. Keeps no state, so any thread may use it.</remarks>
public class BattlePalloMsgSerializer : VeltoApiSerializer
{
    const int LZ4_COMPRESS_TARGET_DATA_SIZE = 128;

    // Commands of the labyrinth are missing: nobody else is there.
    static readonly Dictionary<string, Type> _registSerializerType = new ICommandData[]
    {
        new JoinUserEventData(),
        new SnapshotEventData(),
        new JoinWaveEventData(),
        new RequestSnapshotEventData(),
        new MigrationHostEventData(),
        new MigrationHostCompleteEventData(),
        new ActiveStartEventData(),
        new EnemyDeadEventData(),
        new MyCharacterDeadEventData(),
        new ReadyWaveEventData(),
        new StartWaveEventData(),
        new ClearWaveEventData(),
        new ContinueCommandData(),
        new HuntContinueCommandData(),
        new ChainSkillCommandData(),
        new ChargeSkillCommandData(),
        new ChangeCharaCommandData(),
        new ChangeTargetCommandData(),
        new DefenseCommandData(),
        new EnemySkillCommandData(),
        new EnemySkillReserveCommandData(),
        new ExpireBreakCommandData(),
        new ExpireBuffCommandData(),
        new ExpireComboCommandData(),
        new PoisonCommandData(),
        new RegenerationCommandData(),
        new SpecialSkillCommandData(),
        new CrossWaitCommandData(),
        new PreActionCommandData(),
        new SkillCompleteCommandData(),
        new SpRegenerationStartCommandData(),
        new SpRegenerationCommandData(),
        new HuntInitCompleteEventData(),
    }.ToDictionary(GetMsgType, static record => record.GetType());

    static readonly HashSet<string> EXCLUDE_COMPRESS_PALLO_COMMANDS = ["migration_host", "check_continue_token"];

    public static string GetMsgType(ICommandData record) => record.GetCommandType().ToString().ToLowerInvariant();

    /// <summary>Without a body for what doesn't travel.</summary>
    public (string Type, byte[]? Body) Serialize(ICommandData record)
    {
        var type = GetMsgType(record);
        if (!_registSerializerType.TryGetValue(type, out var recordType))
        {
            Log.Error("Serialize serializer is null :" + type);
            return (type, null);
        }
        var body = Get(recordType).Pack(record);
        return body.Length < LZ4_COMPRESS_TARGET_DATA_SIZE || EXCLUDE_COMPRESS_PALLO_COMMANDS.Contains(type)
            ? (type, body)
            : (string.Create(CultureInfo.InvariantCulture, $"{type}_z{body.Length}"), LZ4Utils.Compress(body));
    }

    /// <summary>None for what isn't a command.</summary>
    public ICommandData? Deserialize(string type, byte[]? body)
    {
        if (GetDecompressBodySize(type) is > 0 and var size)
        {
            type = type[..type.LastIndexOf("_z", StringComparison.Ordinal)];
            body = LZ4Utils.Decompress(body, size);
        }
        if (!_registSerializerType.TryGetValue(type, out var recordType))
        {
            Log.Error("Deserialize serializer is null :" + type);
            return null;
        }
        var record = Get(recordType).Unpack(body) as ICommandData;
        if (record is null)
            Log.Error("Deserialize result is null");
        return record;
    }

    /// <summary>0 for a body that isn't compressed.</summary>
    public static int GetDecompressBodySize(string type) =>
        type.LastIndexOf('_') is >= 0 and var at
        && at + 1 < type.Length
        && type[at + 1] == 'z'
        && int.TryParse(type.AsSpan(at + 2), NumberStyles.None, CultureInfo.InvariantCulture, out var size)
            ? size
            : 0;
}
