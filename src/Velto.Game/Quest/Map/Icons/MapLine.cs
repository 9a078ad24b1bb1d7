namespace Velto;

/// <summary>The route from one town to the next: dim until that one opens, then lit dot by dot.</summary>
public class MapLine : Component
{
    // In its own units; it is stretched to reach.
    const float LENGTH = 100,
        WIDTH = 30;
    const float DOT_GAP = 42;

    [Scene]
    SceneObject _activeLine,
        _deactiveLine,
        _current,
        _dotContainer;

    [Scene]
    Template<MapLineDot> _dotTemplate;

    readonly List<MapLineDot> _dots = [];
    SceneObject _from = null!,
        _to = null!;
    float _progress;

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = value;
            _activeLine.Size = new(value * LENGTH, WIDTH);
            _current.Position = new(value * LENGTH, 0, 0);
            _activeLine.Active = value >= 0.01f;
            _deactiveLine.Active = value < 1;
            foreach (var dot in _dots)
                if (dot.Object.Position.X <= value * LENGTH)
                    dot.ToEnable();
        }
    }

    public void Setup(SceneObject from, SceneObject to, bool isActive)
    {
        _from = from;
        _to = to;
        Progress = isActive ? 1 : 0;
        var count = (int)(Vector3.Distance(from.Position, to.Position) / DOT_GAP);
        for (var i = 1; i < count; i++)
        {
            var dot = _dotTemplate.Create(_dotContainer);
            dot.Object.Position = new(LENGTH * i / count, 0, 0);
            dot.SetUp(isActive);
            _dots.Add(dot);
        }
        _current.Active = false;
        UpdateSync();
    }

    public void UpdateSync()
    {
        var way = (_to.Position - _from.Position).AsVector2();
        var stretch = way.Length() / LENGTH;
        Object.Position = _from.Position;
        Object.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        Object.Scale = new(stretch, 1, 1);
        // What is round stays round.
        _current.Scale = new(1 / Math.Max(stretch, 0.01f), 1, 1);
        foreach (var dot in _dots)
            dot.Object.Scale = _current.Scale;
    }

    public async Routine Play()
    {
        MapCues.Play(SEAudioDefine.MAP_LINE);
        _current.Active = true;
        await Tween.Property(this, static line => line.Progress, static (line, v) => line.Progress = v, 1f, 0.5f, Ease.Linear, float.Lerp);
        _current.Active = false;
    }
}
