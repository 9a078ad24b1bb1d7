namespace Velto;

/// <summary>The name of the world or region that is shown.</summary>
public class MapLocation : MapSlidingPart
{
    [Scene]
    Label _text;

    public void Setup() => Park(100);

    public void UpdateName(string name) => _text.Text = name;

    public void Hide()
    {
        Vanish();
        Object.MoveXTo(_hidePosition.X, SLIDE);
    }
}
