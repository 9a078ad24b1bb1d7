namespace Velto;

/// <summary>Keeps an effect on something that moves, such as a bone.</summary>
public class EffectFollowTarget : Component
{
    SceneObject? _targetTF;
    Vector3 _offset;
    bool _isWithoutY;

    public bool IsFollow { get; set; }

    public void Setup(SceneObject? tr, Vector3 offset, bool isWithoutY)
    {
        _targetTF = tr;
        _offset = offset;
        _isWithoutY = isWithoutY;
        IsFollow = true;
        OnLateFrame();
    }

    // Late, when the bones have moved.
    protected override void OnLateFrame()
    {
        if (!IsFollow || _targetTF == null)
            return;
        Object.WorldPosition = _targetTF.WorldPosition;
        if (_isWithoutY)
            Object.SetPositionY(0);
        Object.Position += _offset;
    }
}
