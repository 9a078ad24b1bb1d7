namespace Velto;

/// <summary>Picks an hour: behind the last comes the first.</summary>
public class TimeCounter : CounterBase
{
    int _max = 24;

    protected override int Largest => 99;

    public void Setup(int initialQuantity, int max, Action<int>? onChanged)
    {
        (_max, _onChangedCallback, _quantity) = (max, onChanged, Math.Min(initialQuantity, max));
        Report();
    }

    protected override void Change(int offset)
    {
        var value = _quantity + offset;
        _quantity = value < 0 ? _max - 1 : value >= _max ? 0 : value;
        Report();
    }
}
