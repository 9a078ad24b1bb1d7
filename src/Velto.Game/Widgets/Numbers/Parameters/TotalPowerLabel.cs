namespace Velto;

/// <summary>The total power, counting to its new value.</summary>
public class TotalPowerLabel : CommonUIBase
{
    [Scene]
    Label _totalPowerLabelText;
    Tween? _tween;
    bool _isText;

    /// <summary>The number that is shown.</summary>
    public readonly ObservableProperty<int> totalPower = new("TotalPower");

    public Label ValueText => _totalPowerLabelText;

    protected override void OnWake() => totalPower.Bind(ShowNumber).EndWith(this);

    // The first number comes when it wakes, and must not replace a text that stands there already.
    void ShowNumber(int value)
    {
        if (!_isText)
            _totalPowerLabelText.Write(value);
    }

    public string _totalPowerLabelString
    {
        get => _totalPowerLabelText.Text;
        set => _totalPowerLabelText.Text = value;
    }

    public void UpdateValue(int totalPower)
    {
        Stop();
        _isText = false;
        ShowNumber(this.totalPower.Value); // a text may stand there, and an equal value is not told
        _tween = Tween.Count(this.totalPower.Value, totalPower, 0.5f, value => this.totalPower.Value = value, Ease.Linear);
    }

    public void UpdateValue(string str)
    {
        Stop();
        _isText = true;
        _totalPowerLabelString = str;
    }

    public void Stop() => _tween?.Stop();

    protected override void OnDestroyed() => Stop();
}
