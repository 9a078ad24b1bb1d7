namespace Velto;

/// <summary>One letter or digit of a floating text, coloured from top to bottom.</summary>
public class InGameEffectCharImage : Component
{
    Gradient? _gra;
    Image? _img;

    public Gradient Gra => _gra = _gra.Live ?? Object.GetOrAdd<Gradient>();
    public Image Img => _img = _img.Live ?? Object.GetOrAdd<Image>();

    public void UpdateGradient(Color[] colors) => Gra.UpdateGradient(Gradient.DIRECTION.VERTICAL, colors);
}
