namespace Velto;

/// <summary>A slider for trying out heights of the camera; the player never sees it.</summary>
public class SkillTreeScaler : Component
{
    [Scene]
    Slider _slider;

    float _beforeValue = -1;

    protected override void OnWake()
    {
        _slider.Min = SkillTreeCameraController.MIN_Y;
        _slider.Max = SkillTreeCameraController.MAX_Y;
    }

    protected override void OnEnabled() => _slider.Changed += ValueChanged;

    protected override void OnDisabled() => _slider.Changed -= ValueChanged;

    void ValueChanged(float value)
    {
        var camera = SkillTreeViewManager.Instance.CameraController.Live;
        var rate = 1 - (value - _slider.Min) / (_slider.Max - _slider.Min);
        if (value < _beforeValue)
            camera?.ZoomIn(rate, default);
        else
            camera?.ZoomOut(rate, default);
        _beforeValue = value;
    }
}
