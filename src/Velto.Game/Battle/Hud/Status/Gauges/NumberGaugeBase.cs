namespace Velto;

/// <summary>A gauge with a number that counts along.</summary>
public class NumberGaugeBase : GaugeBase
{
    [Scene]
    protected Label _valueHpText;

    float _numberValue;

    public float NumberValue
    {
        get => _numberValue;
        set
        {
            _numberValue = value;
            _valueHpText.Write((int)value);
        }
    }

    Glide Counting => field ??= CreateCounting();

    public void SetActiveNumber(bool enabled) => _valueHpText.Enabled = enabled;

    public override void OnChangeUpValue(float goal, float total) => CountTo(goal, total);

    public override void OnChangeDownValue(float goal, float total) => CountTo(goal, total);

    void CountTo(float goal, float total)
    {
        OnChangeGaugeLength(goal / total);
        Counting.To(goal, CHANGE_DURATION);
    }

    Glide CreateCounting() => new(this, () => NumberValue, value => NumberValue = value, Ease.OutSine);
}
