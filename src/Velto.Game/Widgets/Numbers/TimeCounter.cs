namespace Velto;

/// <summary>Picks an hour: behind the last comes the first.</summary>
public class TimeCounter : CounterBase
{
    public enum TimeCounterDigit
    {
        DIGIT_1,
        DIGIT_10,
    }

    int _max = 24;

    public TimeCounter()
    {
        LOW_SPEED_FRAME = 12;
        REGULAR_FRAME = 9;
        HIGH_SPEED_FRAME = 6;
    }

    protected override int Largest => 99;

    public void Setup(int initialQuantity, int max, Action<int>? onChanged)
    {
        _max = max;
        _onChangedCallback = onChanged;
        _quantity = Math.Min(initialQuantity, max);
        Report();
    }

    public Sprite GetSprite(int x, TimeCounterDigit d) => SpriteOf(x, (int)d);

    protected override void Change(int offset)
    {
        var value = _quantity + offset;
        _quantity =
            value < 0 ? _max - 1
            : value >= _max ? 0
            : value;
        Report();
    }
}
