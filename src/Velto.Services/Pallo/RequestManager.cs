using System.Diagnostics;
using Pallo.Entity;

namespace Pallo;

/// <summary>Requests without an answer so far, in the order in which they were sent, and the last ones that waited too long.</summary>
sealed class RequestManager
{
    const int MaxExpiredRequestsCapacity = 10;
    readonly List<ManagedRequest> _pending = [];
    readonly List<ManagedRequest> _expired = [];

    public bool HasPending => _pending.Count > 0;

    public bool IsIdUsed(uint id) =>
        _pending.Exists(managed => managed.Request.id == id) || _expired.Exists(managed => managed.Request.id == id);

    public void AddRequest(ManagedRequest request) => _pending.Add(request);

    /// <summary>Takes out the request that an answer belongs to, even one that has expired already.</summary>
    public ManagedRequest? Take(uint id) => Take(_pending, id) ?? Take(_expired, id);

    static ManagedRequest? Take(List<ManagedRequest> requests, uint id)
    {
        var index = requests.FindIndex(managed => managed.Request.id == id);
        if (index < 0)
            return null;
        var found = requests[index];
        requests.RemoveAt(index);
        return found;
    }

    /// <summary>Moves the next request that has waited too long to the expired ones.</summary>
    public ManagedRequest? NextExpired()
    {
        for (var i = 0; i < _pending.Count; i++)
        {
            if (_pending[i] is not { IsExpired: true } expired)
                continue;
            _pending.RemoveAt(i);
            if (_expired.Count == MaxExpiredRequestsCapacity)
                _expired.RemoveAt(0);
            _expired.Add(expired);
            return expired;
        }
        return null;
    }

    /// <summary>What must be sent once more over a new connection; its time begins anew. Handshakes belong to the connection they were made for.</summary>
    public IReqEntity[] TakeUp()
    {
        _pending.RemoveAll(static managed => managed.Request is Handshake);
        for (var i = 0; i < _pending.Count; i++)
            _pending[i] = _pending[i] with { SentAt = Stopwatch.GetTimestamp() };
        return [.. _pending.Select(static managed => managed.Request)];
    }

    /// <summary>Empties it.</summary>
    public ManagedRequest[] DrainRequests()
    {
        ManagedRequest[] all = [.. _pending, .. _expired];
        _pending.Clear();
        _expired.Clear();
        return all;
    }
}
