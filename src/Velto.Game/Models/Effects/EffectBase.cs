namespace Velto;

/// <summary>One instance of an effect: idle, playing, paused or stopping. Each run ends exactly once.</summary>
/// <remarks>Its template names the driver: <see cref="MiddlewareEffectBase"/> plays one effect, <see cref="ParticleEffectBase"/> several that belong together.</remarks>
public abstract class EffectBase : Component
{
    bool _autoDestroy,
        _isOver = true;
    string? _id;
    List<EffectSEData>? _seDataList;
    bool _hasSE;
    protected float _rootScaleFactor,
        _duration,
        _frameRate;
    Color _colorScale;

    /// <summary>Called at the end of this run.</summary>
    public Action? complete;
    public event Action<EffectBase>? OnAfterDestroy;

    /// <summary>Also while it runs out after a stop, unless it was paused then.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }
    public bool IsStopped { get; private set; }
    public bool IsIdle => !IsPlaying && !IsPaused && !IsStopped;
    public bool IsPooled { get; private set; }
    public abstract bool HasLoop { get; }
    public bool HasSE => _hasSE;
    public bool AutoDestroy
    {
        set => _autoDestroy = value;
    }
    public string Id => string.IsNullOrEmpty(_id) ? _id = Object.Name : _id;

    public List<EffectSEData>? SEDataList
    {
        get
        {
            if (!_hasSE)
                return null;
            if (_seDataList is not [_, ..])
                _seDataList = [new()];
            foreach (var sound in _seDataList)
                if (sound.isGuessableSeId && string.IsNullOrEmpty(sound.seId))
                    sound.seId = EffectSEUtils.ResolveGessableSEId(Id) ?? "";
            return _seDataList;
        }
    }

    protected override void OnWake() => Init();

    /// <summary>As if nobody had ever asked for it; the pool and the sounds stay as they are.</summary>
    public void Init()
    {
        IsPlaying = IsPaused = IsStopped = false;
        _autoDestroy = true;
        complete = null;
        _rootScaleFactor = 1;
        _colorScale = Color.White;
        _duration = -1;
        _frameRate = 60;
    }

    public void SetUp(EffectData data)
    {
        _rootScaleFactor = data.scaleFactor;
        IsPooled = data.pooled;
        _colorScale = data.color;
        _duration = data.duration;
        _frameRate = data.frameRate;
        _autoDestroy = data.isAutoDestroy || !data.pooled;
        // Nothing of what the last user did to a pooled instance may show in this run.
        Object.Get<EffectFollowTarget>()?.IsFollow = false;
        Object.Parent = data.isInheritanceTransform ? Engine.Current.Root : data.parentTF;
        Object.Scale = Vector3.One;
        Object.Alpha = 1;
        Object.Index = int.MaxValue;
        if (data.isInheritanceTransform)
            Object.MoveUnder(data.parentTF!);
        if (data.isWorldPosition)
            Object.WorldPosition = data.position;
        else
            Object.Position = data.position;
        Object.Rotation = data.rotation;
    }

    public void Play()
    {
        if (IsPlaying || IsStopped || IsDestroyed)
            return;
        var resumes = IsPaused;
        IsPlaying = true;
        IsPaused = false;
        if (resumes)
        {
            OnResume();
            return;
        }
        _isOver = false;
        Object.Active = true;
        OnPlay();
    }

    public void Pause()
    {
        if (!IsPlaying || IsStopped)
            return;
        OnPause();
        IsPlaying = false;
        IsPaused = true;
    }

    public void Stop()
    {
        if (IsIdle || IsStopped || IsDestroyed)
            return;
        IsPaused = false;
        IsStopped = true;
        OnStop();
        if (!IsRunning)
            EndUnseen();
    }

    public void Scale(float val)
    {
        if (IsPlaying)
            OnScale(_rootScaleFactor = val);
    }

    public void Loop(bool val) => OnLoop(val);

    public void SetColor(Color colorScale)
    {
        if (IsPlaying)
            OnSetColor(colorScale);
    }

    /// <summary>The colour that was asked for at the start.</summary>
    public Color GetColor() => _colorScale;

    /// <summary>Only the colour goes: stop the effect afterwards. Calls back also when the run ends sooner, or when it can't fade.</summary>
    public void DoFadeOut(float duration, Action? complete) => OnDoFadeOut(duration, complete);

    protected abstract void OnPlay();
    protected abstract void OnResume();
    protected abstract void OnStop();
    protected abstract void OnPause();
    protected abstract void OnScale(float val);
    protected abstract void OnLoop(bool val);

    /// <summary>The run isn't over yet.</summary>
    protected abstract bool CheckPlaying();

    protected virtual void OnSetColor(Color colorScale) { }

    protected virtual void OnDoFadeOut(float duration, Action? complete) => complete?.Invoke();

    /// <summary>The run is over: the next one must find what this one has changed as it was.</summary>
    protected virtual void OnEnd() { }

    // ---- the end of a run

    protected override void OnFrame()
    {
        if (!_isOver && !IsPaused && !CheckPlaying())
            End();
    }

    // A hidden effect gets no frames. One that lasts goes on when it is shown again; all others are over, or somebody would wait for them for ever.
    protected override void OnDisabled()
    {
        if (IsStopped || !IsPaused && !HasLoop)
            EndUnseen();
    }

    // Not at once: the tree may be in the middle of being switched or destroyed.
    protected void EndUnseen()
    {
        if (!_isOver)
            Engine.Current.Post(() =>
            {
                if (!IsDestroyed && !_isOver)
                    End();
            });
    }

    void End()
    {
        _isOver = true;
        OnEnd();
        var completed = complete;
        complete = null;
        completed?.Invoke();
        // One that is about to go must not look idle to the pool for the rest of the frame.
        if (_autoDestroy)
            Object.Destroy();
        else
            IsPlaying = IsPaused = IsStopped = false;
        Object.Active = false;
    }

    protected override void OnDestroyed() => OnAfterDestroy?.Invoke(this);
}
