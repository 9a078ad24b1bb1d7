namespace Velto;

/// <summary>A volume or a strength between nothing and all.</summary>
public class CommonSlider : Component
{
    [Scene]
    Slider _slider;

    /// <summary>Beside the slider, because a press goes no further than to the nearest object that takes it.</summary>
    [Scene]
    PressTrigger _touch;

    Action<float>? _onChange,
        _onComplete;

    protected override void OnWake()
    {
        _slider.Changed += value => _onChange?.Invoke(value);
        _touch.Released = () => _onComplete?.Invoke(_slider.Value);
    }

    public void SetUp(float initialValue, Action<float>? onChange, Action<float>? onComplete)
    {
        UpdateValue(initialValue);
        _onChange = onChange;
        _onComplete = onComplete;
    }

    public void UpdateValue(float value) => _slider.Value = Math.Clamp(value, 0, 1);
}
