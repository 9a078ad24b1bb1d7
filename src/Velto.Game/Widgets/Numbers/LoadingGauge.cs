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
    float _progress,
        _goal;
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
        // It is told every frame, and must not set out anew each time.
        if (percentage == (_tween is { IsRunning: true } ? _goal : _progress))
            return;
        _tween?.Stop();
        _goal = percentage;
        if (percentage < _progress)
            Progress = percentage;
        else
            _tween = Tween.Value(_progress, percentage, 0.1f, value => Progress = value);
    }
}
