namespace Velto;

/// <summary>What somebody says, in a balloon whose tail points to them.</summary>
[Spare]
public class BalloonTextField : CommonUIBase
{
    public enum BalloonDirection
    {
        LEFT,
        RIGHT,
    }

    public enum BalloonColor
    {
        WHITE,
        YELLOW,
    }

    static readonly Color[] COLORS = [Color.White, Color.Bytes(255, 203, 64)];
    static readonly Color YellowRim = Color.Bytes(90, 30, 0);

    [Scene]
    Image _background;

    [Scene]
    Label _text;
    BalloonDirection _direction;
    BalloonColor _color;

    protected override void OnWake() => Draw();

    public BalloonTextField Setup(BalloonDirection direction, BalloonColor color)
    {
        _direction = direction;
        _color = color;
        Draw();
        return this;
    }

    public BalloonTextField ChangeDirection(BalloonDirection direction) => Setup(direction, _color);

    public BalloonTextField ChangeColor(BalloonColor color) => Setup(_direction, color);

    public void SetText(string text) => _text.Text = text;

    public void Draw()
    {
        _background.Color = COLORS[(int)_color];
        _background.Look = _color == BalloonColor.WHITE ? Look.Plain : Look.Duotone(YellowRim); // or its teal rim would turn green
        _background.Object.Scale = _background.Object.Scale with { X = _direction == BalloonDirection.RIGHT ? -1 : 1 };
    }
}
