namespace Velto;

/// <summary>One page of many.</summary>
public class VeltoDot : Component
{
    [Scene]
    Image _image;

    public bool IsOn
    {
        set => _image.Color = value ? Color.Named("accent") : Color.White with { A = 0.55f };
    }
}
