namespace Velto;

public enum MoveDirection
{
    Left,
    Up,
    Right,
    Down,
    None,
}

/// <summary>A quick stroke of one finger.</summary>
public class SwipePointerEventData
{
    /// <summary>Pixels a second.</summary>
    public float SwipeSpeed { get; set; }
    public float SwipeDistance { get; set; }

    /// <summary>In degrees: 0 to the right, 90 up.</summary>
    public float SwipeRadian { get; set; }
    public MoveDirection SwipeDirection { get; set; }
    public bool IsHorizontal { get; set; }
    public PointerEvent? UpPointerEventData { get; set; }
}
