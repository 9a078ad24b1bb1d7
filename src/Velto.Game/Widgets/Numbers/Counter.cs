namespace Velto;

/// <summary>Picks a quantity between two limits.</summary>
public class Counter : CounterBase
{
    public enum CounterDigit
    {
        DIGIT_1,
        DIGIT_10,
        DIGIT_100,
        DIGIT_1000,
        DIGIT_10000,
    }

    const float DimAlpha = 0.3f;
    int _max = 999,
        _min;

    public Counter()
    {
        LOW_SPEED_FRAME = 5;
        REGULAR_FRAME = 5;
        HIGH_SPEED_FRAME = 4;
        REGULAR_OFFSET = 5;
        HIGH_SPEED_OFFSET = 20;
    }

    protected override int Largest => 99999;

    public void Setup(int initialQuantity, int max, Action<int>? onChanged, int min)
    {
        _max = max;
        _min = min;
        _onChangedCallback = onChanged;
        Show();
        Set(Math.Min(initialQuantity, max));
    }

    protected override void Change(int offset) => Set(Math.Max(_min, Math.Min(_max, _quantity + offset)));

    void Set(int quantity)
    {
        if (quantity == _quantity)
            return;
        _quantity = quantity;
        Show();
    }

    void Show()
    {
        Report();
        _plusImage.Alpha = _quantity >= _max ? DimAlpha : 1;
        _minusImage.Alpha = _quantity <= _min ? DimAlpha : 1;
    }

    public Sprite GetSprite(int x, CounterDigit d) => SpriteOf(x, (int)d);

    public void DisableTap()
    {
        if (!_plus.Enabled)
            return;
        foreach (var graphic in Object.AllBelow<Graphic>(inactive: true))
            graphic.Color *= new Color(0.46f, 0.46f, 0.46f);
        _minus.Enabled = _plus.Enabled = false;
    }
}
