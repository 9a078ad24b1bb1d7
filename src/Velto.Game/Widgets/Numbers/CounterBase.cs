namespace Velto;

/// <summary>Base of the pickers with a minus and a plus button: a tap steps by one, a held button ever faster.</summary>
public abstract class CounterBase : Component
{
    public int LOW_SPEED_OFFSET = 1, REGULAR_OFFSET = 1, HIGH_SPEED_OFFSET = 1;
    [Scene] protected Image _minusImage, _plusImage;
    [Scene] protected PressTrigger _minus, _plus;
    [Scene] Label _digits;
    protected Action<int>? _onChangedCallback;
    protected int _quantity;
    int _repeats;

    protected abstract int Largest { get; }

    protected override void OnWake()
    {
        _plus.Pressed = () => Press(_plusImage);
        _minus.Pressed = () => Press(_minusImage);
        _plus.Held = () => Step(1);
        _minus.Held = () => Step(-1);
        _plus.Released = _minus.Released = () => _repeats = 0;
    }

    static void Press(Image button)
    {
        Tween.Stop(button.Object);
        new Sequence().Then(button.Object.ScaleTo(1.4f, 0.2f, Ease.OutBack)).Then(button.Object.ScaleTo(1, 0.1f, Ease.InBack)).For(button.Object);
    }

    void Step(int direction) => ChangeQuantityValue(direction * _repeats++ switch { < 5 => LOW_SPEED_OFFSET, < 10 => REGULAR_OFFSET, _ => HIGH_SPEED_OFFSET });

    public void ChangeQuantityValue(int offset)
    {
        Change(offset);
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.TAP_SELECT_SE, false);
    }

    protected abstract void Change(int offset);

    protected void Report()
    {
        ConvertIntToSprite(_quantity);
        _onChangedCallback.SafeInvoke(_quantity);
    }

    public void ConvertIntToSprite(int x) => _digits.Text = x < 0 ? "" : $"{Math.Min(x, Largest)}";
}
