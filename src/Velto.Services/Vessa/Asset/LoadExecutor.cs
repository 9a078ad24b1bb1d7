namespace Vessa;

/// <summary>Loads bundles and single files, a few at a time. One that is still being downloaded holds back none behind it.</summary>
public sealed class LoadExecutor : Component, IExecutor
{
    const int DefaultParallel = 2;
    readonly List<BaseRequest> _waiting = [];
    int _maxParallel;

    public int MaxParallel
    {
        get => _maxParallel;
        set => _maxParallel = value > 0 ? value : DefaultParallel;
    }
    public int ExecutingCount { get; private set; }
    public int QueuedCount => _waiting.Count;

    internal void Request(BaseRequest request)
    {
        _waiting.Add(request);
        request.Prepare();
        Dispatch();
    }

    protected override void OnFrame() => Dispatch();

    void Dispatch()
    {
        for (var i = 0; i < _waiting.Count && ExecutingCount < MaxParallel; )
        {
            if (!_waiting[i].CanExecute)
            {
                i++;
                continue;
            }
            var request = _waiting[i];
            _waiting.RemoveAt(i);
            ExecutingCount++;
            Run(Execute(request));
        }
    }

    async Routine Execute(BaseRequest request)
    {
        try
        {
            await request.Execute();
        }
        finally
        {
            ExecutingCount--;
        }
    }

    internal bool SetTopPriority(BaseRequest request) => SetTopPriority(_waiting.IndexOf(request));

    public bool SetTopPriority(string name) => SetTopPriority(_waiting.FindIndex(request => request.Name == name));

    bool SetTopPriority(int index)
    {
        if (index < 1)
            return false;
        var request = _waiting[index];
        _waiting.RemoveAt(index);
        _waiting.Insert(0, request);
        return true;
    }

    /// <summary>Bundles that are being opened come to their end.</summary>
    public void AbortAll()
    {
        BaseRequest[] waiting = [.. _waiting];
        _waiting.Clear();
        foreach (var request in waiting)
            request.Panic(new(LoadErrorCode.LoadCancel, "Load was cancelled with AbortAll"));
    }
}
