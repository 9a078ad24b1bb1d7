namespace Velto;

/// <summary>Picks a quantity: a tap steps by one, a held button ever faster.</summary>
public class Counter : Component
{
    public enum CounterDigit { DIGIT_1, DIGIT_10, DIGIT_100, DIGIT_1000, DIGIT_10000 }
    const int Largest = 99999;
    const float DimAlpha = 0.3f;

    public int LOW_SPEED_OFFSET = 1, REGULAR_OFFSET = 5, HIGH_SPEED_OFFSET = 20;

    [Scene] Image _minusImage, _plusImage;
    [Scene] PressTrigger _minus, _plus;
    [Scene] Label _digits;
    Action<int>? _onChangedCallback;
    int _quantity, _max = 999, _min, _repeats;

    public void Setup(int initialQuantity, int max, Action<int>? onChanged, int min)
    {
        (_max, _min, _onChangedCallback, _repeats) = (max, min, onChanged, 0);
        _plus.Pressed = () => Press(_plusImage);
        _minus.Pressed = () => Press(_minusImage);
        _plus.Held = () => Step(1);
        _minus.Held = () => Step(-1);
        _plus.Released = _minus.Released = () => _repeats = 0;
        Report();
        Change(Math.Min(initialQuantity, max));
    }

    static void Press(Image button)
    {
        Tween.Stop(button.Object);
        new Sequence().Then(button.Object.ScaleTo(1.4f, 0.2f, Ease.OutBack)).Then(button.Object.ScaleTo(1, 0.1f, Ease.InBack)).For(button.Object);
    }

    void Step(int direction)
    {
        var offset = _repeats++ switch { < 5 => LOW_SPEED_OFFSET, < 10 => REGULAR_OFFSET, _ => HIGH_SPEED_OFFSET };
        ChangeQuantityValue(offset * direction);
    }

    public void ChangeQuantityValue(int offset)
    {
        Change(Math.Max(_min, Math.Min(_max, _quantity + offset)));
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.TAP_SELECT_SE, false);
    }

    void Change(int quantity)
    {
        if (quantity == _quantity) return;
        _quantity = quantity;
        Report();
    }

    void Report()
    {
        ConvertIntToSprite(_quantity);
        _onChangedCallback.SafeInvoke(_quantity);
        _plusImage.Alpha = _quantity >= _max ? DimAlpha : 1;
        _minusImage.Alpha = _quantity <= _min ? DimAlpha : 1;
    }

    public void ConvertIntToSprite(int x) => _digits.Text = x < 0 ? "" : $"{Math.Min(x, Largest)}";

    public void DisableTap()
    {
        foreach (var graphic in Object.AllBelow<Graphic>()) graphic.Color *= new Color(0.46f, 0.46f, 0.46f);
        _minus.Enabled = _plus.Enabled = false;
    }
}
