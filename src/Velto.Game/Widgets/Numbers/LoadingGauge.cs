using System.Globalization;

namespace Velto;

/// <summary>The progress of loading, as a bar and in percent.</summary>
public class LoadingGauge : Component
{
    const float FullWidth = 535;

    [Scene]
    SceneObject _gauge;

    [Scene]
    Label _text;
    float _progress;
    Tween? _tween;

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = value;
            _gauge.Size = _gauge.Size with { X = value * FullWidth };
            var parts = (value * 100).ToString("F1", CultureInfo.InvariantCulture).Split('.');
            _text.Text = $"<size=42>{parts[0]}</size><size=36>.{parts[1]}</size><size=30>%</size>";
        }
    }

    /// <summary>Forwards it moves, backwards it jumps.</summary>
    public void UpdateGauge(float percentage)
    {
        if (percentage == _progress)
            return;
        _tween?.Stop();
        if (percentage < _progress)
            Progress = percentage;
        else
            _tween = Tween.Value(_progress, percentage, 0.1f, value => Progress = value);
    }
}
