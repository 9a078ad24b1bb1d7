namespace Velto;

/// <summary>A line of several pieces that is drawn up to a point on its way. The pieces are the images below it when it wakes.</summary>
public class LineImage : Component
{
    Image[] _lineList = [];
    float _totalLength,
        _progress = 1;

    /// <summary>Where the line ends now, in the space of its pieces.</summary>
    public Vector2 CurrentPosition { get; private set; }

    protected override void OnWake()
    {
        _lineList = [.. Object.AllBelow<Image>()];
        foreach (var line in _lineList)
            _totalLength += line.Object.Size.X;
    }

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = Math.Clamp(value, 0, 1);
            var left = _progress * _totalLength;
            foreach (var line in _lineList)
            {
                var length = line.Object.Size.X;
                line.Fill = length <= 0 ? 0 : left / length;
                if (left >= 0)
                    SetCurrentPosition(line);
                left -= length;
            }
        }
    }

    void SetCurrentPosition(Image line)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(line.Object.Angle));
        CurrentPosition = line.Object.Offset + new Vector2(cos, sin) * line.Object.Scale.X * line.Object.Size.X * line.Fill;
    }
}
