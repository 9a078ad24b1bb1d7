namespace Velto;

/// <summary>Tints a whole stage and makes it darker or brighter.</summary>
public class StageColorChanger : Component
{
    Model[]? _models;
    Color _color = Color.White;
    float _bright;

    Model[] Models => _models ??= [.. Object.AllBelow<Model>(inactive: true)];

    public Color CustomColor
    {
        get => _color;
        set
        {
            if (value == _color)
                return;
            _color = value;
            foreach (var model in Models)
                model.Set("_Color", value);
        }
    }

    /// <summary>0 as it was made, below that darker.</summary>
    public float Bright
    {
        get => _bright;
        set
        {
            _bright = value;
            foreach (var model in Models)
                model.Set("_VCValue", value);
        }
    }
}
