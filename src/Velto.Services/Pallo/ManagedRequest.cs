using System.Diagnostics;
using Pallo.Entity;

namespace Pallo;

/// <summary>A request whose answer is awaited.</summary>
sealed record ManagedRequest(IReqEntity Request, TimeSpan Timeout, Action<IReqEntity, IAckEntity>? Callback)
{
    public long SentAt { get; init; } = Stopwatch.GetTimestamp();
    public bool IsExpired => Stopwatch.GetElapsedTime(SentAt) >= Timeout;
}
