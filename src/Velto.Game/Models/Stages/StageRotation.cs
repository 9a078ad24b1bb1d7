namespace Velto;

/// <summary>Turns clouds or the sky slowly around the stage.</summary>
public class StageRotation : Component
{
    float _angle,
        _speed = 1.4f;

    /// <param name="speed">Degrees in a second.</param>
    public void ChangeSpeed(float speed) => _speed = speed;

    protected override void OnFrame()
    {
        Object.Rotation = Turn.Degrees(0, _angle, 0);
        _angle = (_angle + _speed * Clock.Delta) % 360;
    }
}
