namespace Velto;

/// <summary>A line of several pieces that is drawn up to a point on its way. The pieces are the images below it when it wakes.</summary>
public class LineImage : Component
{
    /// <summary>One piece with its whole length.</summary>
    public sealed record ImageLineInfo(SceneObject rect, float length, Image image);

    ImageLineInfo[] _lineInfoList = [];
    float _totalLength,
        _progress = 1;

    /// <summary>Where the line ends now, in the space of its pieces.</summary>
    public Vector2 CurrentPosition { get; private set; }

    protected override void OnWake()
    {
        _lineInfoList = [.. Object.AllBelow<Image>().Select(static image => new ImageLineInfo(image.Object, image.Object.Size.X, image))];
        _totalLength = _lineInfoList.Sum(static line => line.length);
    }

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = Math.Clamp(value, 0, 1);
            var left = _progress * _totalLength;
            foreach (var line in _lineInfoList)
            {
                line.image.Fill = line.length <= 0 ? 0 : left / line.length;
                if (left >= 0)
                    SetCurrentPosition(line);
                left -= line.length;
            }
        }
    }

    /// <summary>The line ends where this piece is drawn up to.</summary>
    public void SetCurrentPosition(ImageLineInfo line)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(line.rect.Angle));
        CurrentPosition = line.rect.Offset + new Vector2(cos, sin) * line.rect.Scale.X * line.length * line.image.Fill;
    }
}
