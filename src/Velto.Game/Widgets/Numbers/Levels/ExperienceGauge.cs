namespace Velto;

/// <summary>Shows the experience that is there and, behind it, what would be gained.</summary>
public class ExperienceGauge : CommonUIBase
{
    public enum SIZE
    {
        SIZE_290 = 290,
        SIZE_372 = 372,
        SIZE_460 = 460,
        SIZE_570 = 570,
        SIZE_840 = 840,
        SIZE_940 = 940,
        SIZE_950 = 950,
        SIZE_960 = 960,
    }

    const int Rim = 6;

    [Scene]
    SlicedGauge _currentBar,
        _expectBar;

    [Scene(Optional = true)]
    SceneObject? _gaugeBase;
    SIZE _gaugeWidth = SIZE.SIZE_372;

    protected override void OnWake() => Resize();

    public void Resize()
    {
        Object.Size = Object.Size with { X = (int)_gaugeWidth };
        _currentBar.maxGaugeWidth = _expectBar.maxGaugeWidth = (int)_gaugeWidth - Rim;
        // It may have been filled before it woke.
        _currentBar.UpdateGauge(CurrentProgress);
        _expectBar.UpdateGauge(ExpectProgress);
        if (_gaugeBase.Live is { } frame)
            frame.Size = frame.Size with { X = (int)_gaugeWidth };
    }

    public float CurrentProgress
    {
        get => _currentBar.Progress;
        set => _currentBar.Progress = value;
    }
    public float ExpectProgress
    {
        get => _expectBar.Progress;
        set => _expectBar.Progress = value;
    }
}
