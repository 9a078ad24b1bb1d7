namespace Velto;

/// <summary>A dot of a route, which flashes as it lights up.</summary>
public class MapLineDot : Component
{
    public static readonly Color ENABLE_COLOR = Color.White,
        DISABLE_COLOR = new(0.4f, 0.4f, 0.4f);

    [Scene]
    Image _dot,
        _effect;
    bool _enable;

    public void SetUp(bool enable)
    {
        _effect.Color = Color.Clear;
        _enable = enable;
        _dot.Color = enable ? ENABLE_COLOR : DISABLE_COLOR;
    }

    public void ToEnable()
    {
        if (_enable)
            return;
        _enable = true;
        _dot.ColorTo(ENABLE_COLOR, 0.5f);
        new Sequence().For(this).Then(_effect.FadeTo(1, 0.01f)).Then(_effect.FadeTo(0, 0.5f)).Then(() => _effect.SetActive(false));
    }
}
