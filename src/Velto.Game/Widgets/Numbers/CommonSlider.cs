namespace Velto;

/// <summary>A volume or a strength between nothing and all.</summary>
public class CommonSlider : Component, IPress
{
    [Scene] Slider _slider;
    Action<float>? _onChange, _onComplete;

    protected override void OnWake() => _slider.Changed += value => _onChange.SafeInvoke(value);

    public void SetUp(float initialValue, Action<float>? onChange, Action<float>? onComplete)
    {
        UpdateValue(initialValue);
        (_onChange, _onComplete) = (onChange, onComplete);
    }

    public void UpdateValue(float value) => _slider.Value = Math.Clamp(value, 0, 1);
    public void OnPointerDown(PointerEvent e) { }
    public void OnPointerUp(PointerEvent e) => _onComplete.SafeInvoke(_slider.Value);
}
