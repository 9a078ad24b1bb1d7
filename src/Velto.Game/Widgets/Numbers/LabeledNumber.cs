namespace Velto;

/// <summary>A number with its caption.</summary>
public class LabeledNumber : LabeledNumberBase
{
    [Scene]
    Label _numText;

    public void Setup(string labelText, LabelType type, LoadAssetBundleInfo? abInfo) => SetLabel(labelText, type, abInfo);

    public void SetNumber(int num) => _numText.Text = $"{num:N0}";

    public void SetNumTextColor(Color color) => _numText.Color = color;
}
