namespace Velto;

/// <summary>Darkens the cards after a change of character, sinks until the next is allowed, and flashes then.</summary>
public class MyCharaChangable : Component
{
    const float FLASH_DURATION = 0.4f;
    static readonly Color COOLING_COLOR = Color.Bytes(0, 0, 0, 174);

    [Scene]
    Graphic _gra;

    /// <summary>On the cover's upper edge, where the time that is left can be read.</summary>
    [Scene]
    Image _edge;

    public bool AlreadyChanging { get; private set; }

    protected override void OnWake()
    {
        _gra.Enabled = false;
        _edge.Enabled = false;
    }

    public void StartChangeCharaInterval()
    {
        AlreadyChanging = true;
        Tween.Stop(_gra);
        _gra.Enabled = true;
        _gra.Color = COOLING_COLOR;
        _edge.Enabled = true;
    }

    public void CooldownParcentage(float value)
    {
        if (!AlreadyChanging)
            return;
        _gra.Object.Scale = new(1, value, 1);
        _edge.Object.Offset = new(0, value * _gra.Object.Size.Y);
    }

    public void CompleteChangeCharaInterval()
    {
        AlreadyChanging = false;
        _edge.Enabled = false;
        Tween.Stop(_gra);
        _gra.Object.Scale = Vector3.One;
        _gra.Color = Color.White;
        _gra.FadeTo(0, FLASH_DURATION, Ease.OutSine).OnDone(() => _gra.Enabled = false);
    }
}
