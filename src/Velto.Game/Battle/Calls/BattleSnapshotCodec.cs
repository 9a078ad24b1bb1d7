namespace Velto;

/// <summary>A stored battle as the server keeps it: packed, and the length before packing.</summary>
static class BattleSnapshotCodec
{
    static readonly ApiSerializer<BattleSnapshotDto> Serializer = new VeltoApiSerializer().Get<BattleSnapshotDto>();

    public static (byte[] Data, int Size) Pack(BattleSnapshotDto snapshot)
    {
        var bytes = Serializer.Pack(snapshot);
        return (LZ4Utils.Compress(bytes)!, bytes.Length);
    }

    /// <summary>Null when the server has none.</summary>
    public static BattleSnapshotDto? Unpack(byte[]? data, int size) =>
        data is null ? null : Serializer.Unpack(LZ4Utils.Decompress(data, size));

    /// <summary>Who has continued, and how often.</summary>
    public static T[] Continues<T>(IEnumerable<BattleUser> users, Func<string, int, T> make) =>
        [.. users.Where(user => user.ContinueCount != 0).Select(user => make(user.Id, user.ContinueCount))];

    /// <summary>A rate as the server counts it.</summary>
    public static int ToRate(double bonus) => (int)Math.Ceiling(Math.Round(VeltoCommonSetting.common.DOUBLE_TO_INT_RATE * bonus, 6));
}
