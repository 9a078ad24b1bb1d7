namespace Velto;

/// <summary>Picks an hour: behind the last comes the first.</summary>
public class TimeCounter : Component
{
    public int LOW_SPEED_OFFSET = 1, REGULAR_OFFSET = 1, HIGH_SPEED_OFFSET = 1;
    [Scene] Image _minusImage, _plusImage;
    [Scene] PressTrigger _minus, _plus;
    [Scene] Label _digits;
    Action<int>? _onChangedCallback;
    int _quantity, _max = 24, _repeats;

    public void Setup(int initialQuantity, int max, Action<int>? onChanged)
    {
        (_max, _onChangedCallback) = (max, onChanged);
        _plus.Pressed = () => Press(_plusImage);
        _minus.Pressed = () => Press(_minusImage);
        _plus.Held = () => Step(1);
        _minus.Held = () => Step(-1);
        _plus.Released = _minus.Released = () => _repeats = 0;
        Change(Math.Min(initialQuantity, max));
    }

    static void Press(Image button)
    {
        Tween.Stop(button.Object);
        new Sequence().Then(button.Object.ScaleTo(1.4f, 0.2f, Ease.OutBack)).Then(button.Object.ScaleTo(1, 0.1f, Ease.InBack)).For(button.Object);
    }

    void Step(int direction) => ChangeQuantityValue(direction * _repeats++ switch { < 5 => LOW_SPEED_OFFSET, < 10 => REGULAR_OFFSET, _ => HIGH_SPEED_OFFSET });

    public void ChangeQuantityValue(int offset)
    {
        var value = _quantity + offset;
        Change(value < 0 ? _max - 1 : value >= _max ? 0 : value);
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.TAP_SELECT_SE, false);
    }

    void Change(int quantity)
    {
        _quantity = quantity;
        ConvertIntToSprite(quantity);
        _onChangedCallback.SafeInvoke(quantity);
    }

    public void ConvertIntToSprite(int x) => _digits.Text = x < 0 ? "" : $"{Math.Min(x, 99)}";
}
