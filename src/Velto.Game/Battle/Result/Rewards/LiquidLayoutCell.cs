namespace Velto;

/// <summary>Tells a <see cref="LiquidLayout"/> how much room its object takes.</summary>
public class LiquidLayoutCell : Component
{
    public SceneObject? _baseRect;
    public float _height;

    public float Height => _baseRect.Live?.Size.Y ?? _height;
}
