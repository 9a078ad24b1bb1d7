namespace Velto;

/// <summary>Tints a character and makes it flash.</summary>
public class CharacterColorChanger : Component
{
    Model? _model;
    Color _modelColor = Color.White;
    float _bright;

    protected override void OnWake() => _model = Object.AllBelow<Model>().FirstOrDefault();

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
        _model.Live?.Set("_Color", color);
    }

    public void ApplyBright() => _model.Live?.Set("_VCValue", _bright);

    public void Reset() => ChangeColor(Color.White);
}
