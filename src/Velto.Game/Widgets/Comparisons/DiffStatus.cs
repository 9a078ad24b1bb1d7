namespace Velto;

/// <summary>One parameter before and after a change. The value after it climbs from the one before.</summary>
public class DiffStatus : Component
{
    const float CountTime = 0.15f;

    [Scene]
    Label _before,
        _after,
        _label;

    [Scene]
    Image _arrowImage;

    [Scene(Optional = true)]
    AfterValueFadeInAnimation? _afterValueAnimation;
    int? _beforeNumber;

    NumberEffect Count => _after.Object.GetOrAdd<NumberEffect>();

    protected override void OnWake() => _arrowImage.Enabled = false;

    public void SetLabel(string label) => _label.Text = label;

    public void SetStatus(int status)
    {
        _beforeNumber = status;
        _before.Text = $"{status:N0}";
    }

    public void SetStatus(double status)
    {
        _beforeNumber = Percent(status);
        _before.Text = $"{Percent(status)}%";
    }

    static int Percent(double rate) => (int)MathF.Round((float)(rate * 100));

    /// <param name="progress">How much of the change is shown, from 0 to 1.</param>
    public void SetAfterStatus(int afterStatus, float progress) => SetAfterStatus(afterStatus, progress, false);

    public void SetAfterStatus(double after, float progress) => SetAfterStatus(Percent(after), progress, true);

    void SetAfterStatus(int after, float progress, bool isCritical)
    {
        if (_beforeNumber is { } before && before != after)
            SetAfterStatus(after, before, progress, isCritical);
    }

    public void SetAfterStatus(int afterStatus, int beforeStatus, float progress, bool isCritical)
    {
        if (isCritical)
            Count.format = "{0}%";
        Count.UpdateNumber((int)(beforeStatus + (afterStatus - beforeStatus) * progress), CountTime);
        _arrowImage.Enabled = true;
        _after.Color = DiffNumber.ColorOf(beforeStatus, afterStatus);
        if (beforeStatus < afterStatus)
            _afterValueAnimation.Live?.ShowAnimation(null);
        else
            _after.Object.Alpha = 1;
    }
}
