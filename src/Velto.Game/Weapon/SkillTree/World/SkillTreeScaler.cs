namespace Velto;

/// <summary>A slider for trying out heights of the camera; the player never sees it.</summary>
public class SkillTreeScaler : Component
{
    [Scene]
    Slider _slider;

    SkillTreeCameraController? _cameraController;
    float _beforeValue = -1;

    public void SetCameraController(SkillTreeCameraController camera)
    {
        _cameraController = camera;
        (_slider.Min, _slider.Max, _slider.Value) = (camera.MinY, camera.MaxY, camera.MinY);
    }

    protected override void OnEnabled() => _slider.Changed += ValueChanged;

    protected override void OnDisabled() => _slider.Changed -= ValueChanged;

    void ValueChanged(float value)
    {
        var rate = 1 - (value - _slider.Min) / (_slider.Max - _slider.Min);
        if (value < _beforeValue)
            _cameraController?.ZoomIn(rate, default);
        else
            _cameraController?.ZoomOut(rate, default);
        _beforeValue = value;
    }
}
