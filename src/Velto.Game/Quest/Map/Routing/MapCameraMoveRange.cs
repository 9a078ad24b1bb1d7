namespace Velto;

/// <summary>How far the camera may go over a level.</summary>
public class MapCameraMoveRange : Component
{
    public float _baseThresholdX,
        _minY,
        _maxY,
        _baseRatio = 1.7777778f;

    float _ratio => Screen.Size.Y / Screen.Size.X;
    float _thresholdX => _ratio * _baseThresholdX / _baseRatio;

    public Vector2 Clamp(float x, float y) => new(Math.Clamp(x, -_thresholdX, _thresholdX), Math.Clamp(y, _minY, _maxY));
}
