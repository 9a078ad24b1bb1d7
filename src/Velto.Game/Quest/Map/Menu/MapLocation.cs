namespace Velto;

/// <summary>The name of the world or region that is shown.</summary>
public class MapLocation : MapSlidingPart
{
    [Scene]
    Label _text;

    protected override Vector2 Start => new(100, 0);

    public void UpdateName(string name) => _text.Text = name;
}
