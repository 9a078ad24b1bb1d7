namespace Velto;

/// <summary>A graphic that takes the colour of the time of day; a colour of its own that is not white goes first.</summary>
public class ChangeColorInTimeChild : Component
{
    /// <summary>One for each <see cref="TimePeriod"/>.</summary>
    public Color[] _colors = [Color.White, Color.White, Color.White, Color.White];

    /// <summary>Something else colours the graphic anew every frame.</summary>
    public bool isAnimationTarget;
    Color _color = Color.White;

    Graphic? Graphic => Object.Get<Graphic>();

    // Some come, or are switched on, when the others have their colour.
    protected override void OnWake() => Object.GetAbove<ChangeColorInTime>()?.UpdateColor(this);

    public void UpdateColor(Color color, TimePeriod type)
    {
        var own = (int)type < _colors.Length ? _colors[(int)type] : Color.White;
        _color = own != Color.White ? own : color;
        Graphic?.Color = _color;
    }

    protected override void OnLateFrame()
    {
        if (isAnimationTarget)
            Graphic?.Color *= _color;
    }
}
