using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;
using Pallo.Entity;

namespace Velto.Server;

/// <summary>One player's presence, which outlives a lost connection for a while. Frames are kept so that they can be sent again.</summary>
sealed class RoomSession(string userId)
{
    const int KeptFrames = 4096,
        KeptBytes = 4 << 20;
    readonly Queue<(uint Sequence, byte[] Frame)> _kept = [];
    uint _sequence;
    int _keptBytes;

    public readonly UserSession Name = new() { UserId = userId, SessionId = Guid.NewGuid().ToString("N") };
    public readonly ByteString Token = ByteString.CopyFrom(RandomNumberGenerator.GetBytes(24));
    public readonly HashSet<string> Rooms = [];
    public int ReconnectDuration;

    /// <summary>Where frames go; none while the connection is lost.</summary>
    public Outbox? Outgoing;
    public Timer? Farewell;

    /// <summary>What a taken up connection sends again is answered once.</summary>
    public uint? LastRequest;

    public void Send(string kind, IMessage record)
    {
        var head = Encoding.ASCII.GetBytes($"{++_sequence},{kind},");
        var frame = new byte[head.Length + record.CalculateSize()];
        head.CopyTo(frame, 0);
        record.WriteTo(frame.AsSpan(head.Length));
        _kept.Enqueue((_sequence, frame));
        _keptBytes += frame.Length;
        while (_kept.Count > KeptFrames || _keptBytes > KeptBytes)
            _keptBytes -= _kept.Dequeue().Frame.Length;
        Outgoing?.Add(frame);
    }

    /// <summary>False when frames are missing that the client has not seen.</summary>
    public bool CanResumeAfter(uint sequence) => sequence <= _sequence && (sequence == _sequence || _kept.Peek().Sequence <= sequence + 1);

    /// <param name="greeting">Counts as the last frame that the client has seen, so that it can be the first one now.</param>
    public void Resume(uint after, string kind, IMessage greeting)
    {
        Outgoing?.Add([.. Encoding.ASCII.GetBytes($"{after},{kind},"), .. greeting.ToByteArray()]);
        foreach (var (sequence, frame) in _kept)
            if (sequence > after)
                Outgoing?.Add(frame);
    }
}
