namespace Velto;

/// <summary>What somebody has before and after paying.</summary>
[Spare(typeof(DiffNumber))]
public class DiffParamNumber : DiffParamBase
{
    public int from,
        to;

    [Scene]
    protected Label _fromText,
        _toText;

    protected override void OnWake() => Setup();

    public virtual void Setup() => SetNumber(from, to);

    public void SetNumber(int fromNum, int toNum)
    {
        _toText.Color = DiffNumber.ColorOf(fromNum, toNum);
        _fromText.Text = $"{fromNum:N0}";
        _toText.Text = $"{toNum:N0}";
        SetLabel(label, _labelType);
    }
}
