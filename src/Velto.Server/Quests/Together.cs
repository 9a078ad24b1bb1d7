namespace Velto.Server;

/// <summary>What all players have brought together for one event.</summary>
public sealed class Together : Document
{
    public State Now = new();

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("together", ToJson(Now))];
    internal override void Unpack(string part, byte[] data) => Now = FromJson<State>(data);

    public static Together Of(Call call, string scheduleId)
    {
        if (call.Store.Find<Together>(scheduleId) is { } known) return known;
        var together = new Together { Id = scheduleId };
        call.Store.Add(together);
        return together;
    }

    public sealed class State
    {
        public int Points;
    }
}
