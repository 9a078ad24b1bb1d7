namespace Velto;

/// <summary>Two fingers that move together: their middle, their distance and their angle.</summary>
public class TwoPointerEventData
{
    Vector2 _initialTwoPointerMidpoint,
        _lastTwoPointerMidpoint,
        _twoPointerMidpoint;
    float _initialTwoPointerDistance,
        _twoPointerDistance,
        _initialTwoPointerRadian,
        _lastTwoPointerRadian,
        _twoPointerRadian;

    public Vector2 InitialTwoPointerMidpoint
    {
        get => _initialTwoPointerMidpoint;
        set => _initialTwoPointerMidpoint = _lastTwoPointerMidpoint = _twoPointerMidpoint = value;
    }
    public Vector2 TwoPointerMidpoint
    {
        get => _twoPointerMidpoint;
        set
        {
            _lastTwoPointerMidpoint = _twoPointerMidpoint;
            _twoPointerMidpoint = value;
        }
    }
    public float InitialTwoPointerDistance
    {
        get => _initialTwoPointerDistance;
        set => _initialTwoPointerDistance = _twoPointerDistance = value;
    }
    public float TwoPointerDistance
    {
        get => _twoPointerDistance;
        set => _twoPointerDistance = value;
    }

    /// <summary>In degrees: 0 when the second finger is straight above the first; it grows clockwise.</summary>
    public float InitialTwoPointerRadian
    {
        get => _initialTwoPointerRadian;
        set => _initialTwoPointerRadian = _lastTwoPointerRadian = _twoPointerRadian = value;
    }
    public float TwoPointerRadian
    {
        get => _twoPointerRadian;
        set
        {
            _lastTwoPointerRadian = _twoPointerRadian;
            _twoPointerRadian = value;
        }
    }

    public float PinchScale => _twoPointerDistance / _initialTwoPointerDistance;
    public Vector2 TwoPointerMidpointDelta => _twoPointerMidpoint - _lastTwoPointerMidpoint;
    public float TwoPointerRadianDelta => _twoPointerRadian - _lastTwoPointerRadian;
}
