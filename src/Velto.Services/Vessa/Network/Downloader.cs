using System.Collections.Concurrent;

namespace Vessa;

/// <summary>Runs the transfers on workers, a few at a time, one after the other without waiting for frames; the answers come with the next frame.</summary>
public sealed class Downloader : Component, IExecutor
{
    const int DefaultParallel = 2,
        MostStoring = 8;
    static HttpClient Http => Web.Client;

    readonly Engine _engine = Engine.Current;
    readonly Lock _gate = new();
    readonly LinkedList<Transfer> _waiting = [];
    readonly List<Transfer> _executing = [];
    readonly ConcurrentQueue<Transfer> _ended = [];
    readonly List<Transfer> _reporting = [];
    Marlo.ILogger _logger = null!;
    int _maxParallel,
        _storing;

    volatile Task _all = Task.CompletedTask;

    protected override void OnWake()
    {
        _logger = VessaManager.Logger;
        _engine.ExpectAnswerWhile(() => !_all.IsCompleted).EndWith(this);
    }

    public int MaxParallel
    {
        get => _maxParallel;
        set
        {
            _maxParallel = value > 0 ? value : DefaultParallel;
            lock (_gate)
                Dispatch();
        }
    }

    public int ExecutingCount
    {
        get
        {
            lock (_gate)
                return _executing.Count + _storing;
        }
    }
    public int QueuedCount
    {
        get
        {
            lock (_gate)
                return _waiting.Count;
        }
    }

    /// <summary>From any thread.</summary>
    internal void Request(Transfer transfer)
    {
        lock (_gate)
        {
            _waiting.AddLast(transfer);
            Dispatch();
        }
    }

    /// <summary>Answers a transfer that can't run.</summary>
    internal void Refuse(Transfer transfer, Error error)
    {
        transfer.Abort(error);
        _ended.Enqueue(transfer);
    }

    void Dispatch()
    {
        while (_executing.Count < _maxParallel && _waiting.First is { Value: var next })
        {
            _waiting.RemoveFirst();
            _executing.Add(next);
            var running = Task.Run(() => Execute(next));
            _all = _all.IsCompleted ? running : Task.WhenAll(_all, running);
        }
    }

    async Task Execute(Transfer transfer)
    {
        await transfer.Run(Http, _engine.TimeUp).ConfigureAwait(false);
        transfer.Seal();
        // The network need not wait for the disk, unless the disk falls behind.
        bool isAhead;
        lock (_gate)
        {
            isAhead = _storing < MostStoring;
            if (isAhead)
            {
                _storing++;
                _executing.Remove(transfer);
                Dispatch();
            }
        }
        transfer.Store();
        lock (_gate)
        {
            if (isAhead)
                _storing--;
            else
            {
                _executing.Remove(transfer);
                Dispatch();
            }
        }
        transfer.Ended?.Invoke(transfer);
        _ended.Enqueue(transfer);
        // Nothing else will succeed either.
        if (
            !transfer.IsAborted && transfer.Error is { Code: DownloadErrorCode.NetworkUnreachable or DownloadErrorCode.IOStorageFull } fatal
        )
            PandemicPanic(fatal);
    }

    protected override void OnFrame()
    {
        if (!_ended.IsEmpty || ExecutingCount > 0)
            Deliver();
    }

    void Deliver()
    {
        lock (_gate)
            _reporting.AddRange(_executing);
        foreach (var transfer in _reporting)
            VessaManager.Safely(transfer.Report);
        _reporting.Clear();
        while (_ended.TryDequeue(out var transfer))
        {
            VessaManager.Safely(transfer.Report);
            VessaManager.Safely(transfer.Complete);
        }
    }

    public bool SetTopPriority(string name)
    {
        lock (_gate)
        {
            var node = _waiting.First;
            while (node is not null && node.Value.Name != name)
                node = node.Next;
            if (node is null || node == _waiting.First)
                return false;
            _waiting.Remove(node);
            _waiting.AddFirst(node);
            return true;
        }
    }

    public void AbortAll() => PandemicPanic(new Error(DownloadErrorCode.NetworkCancel, "Download was cancelled with AbortAll"));

    void PandemicPanic(Error error)
    {
        Transfer[] executing,
            waiting;
        lock (_gate)
        {
            executing = [.. _executing];
            waiting = [.. _waiting];
            _waiting.Clear();
        }
        if (executing.Length + waiting.Length == 0)
            return;
        _logger.Log(LogLevel.Warning, "Vessa/Downloader", "Pandemic panic for error=" + error);
        foreach (var transfer in executing)
            transfer.Abort(error);
        foreach (var transfer in waiting)
        {
            transfer.Abort(error);
            transfer.Ended?.Invoke(transfer);
            _ended.Enqueue(transfer);
        }
    }

    // Nobody is left to hear the answers.
    protected override void OnDestroyed() => AbortAll();
}
