namespace Velto;

/// <summary>Puts its object at a part of the canvas's width and height, measured from where its parent is.</summary>
public class UIAnchor : Component
{
    Vector2 _ratio;

    public Vector2 Ratio
    {
        get => _ratio;
        set
        {
            _ratio = value;
            UpdatePosition();
        }
    }

    public void UpdatePosition() => Object.Position = new(_ratio * Screen.Size, 0);
}
