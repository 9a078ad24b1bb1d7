namespace Velto;

/// <summary>Waves that run across the water without end.</summary>
public class TitleWave1 : Component
{
    Vector2 _speed; // in parts of the picture for each second
    Image _image = null!;

    protected override void OnWake()
    {
        _image = Object.Get<Image>()!;
        _image.Sprite = TitleShapes.Waves();
    }

    protected override void OnFrame() => _image.Scroll = _speed * (float)Clock.Now;
}
