namespace Velto;

/// <summary>Tints a character and makes it flash.</summary>
public class CharacterColorChanger : Component
{
    Model[] _models = [];
    Color _modelColor = Color.White;
    float _bright;

    // The body, and the weapons in its hands.
    protected override void OnWake() => _models = [.. Object.AllBelow<Model>(inactive: true)];

    public Color ModelColor
    {
        get => _modelColor;
        set => ChangeColor(value);
    }
    public float Bright
    {
        get => _bright;
        set
        {
            _bright = value;
            ApplyBright();
        }
    }

    public void ChangeColor(Color color)
    {
        _modelColor = color;
        foreach (var model in _models)
            model.Live?.Set("_Color", color);
    }

    public void ApplyBright()
    {
        foreach (var model in _models)
            model.Live?.Set("_VCValue", _bright);
    }

    public void Reset() => ChangeColor(Color.White);
}
