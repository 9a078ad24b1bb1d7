namespace Velto;

/// <summary>A number before and after a change.</summary>
public class DiffNumber : LabeledNumberBase
{
    [Scene]
    Label _fromText,
        _toText;

    public virtual void Setup(string labelText, LabelType type, LoadAssetBundleInfo? abInfo) => SetLabel(labelText, type, abInfo);

    public void SetNumber(int fromNum, int toNum)
    {
        _toText.Color = ColorOf(fromNum, toNum);
        _fromText.Text = $"{fromNum:N0}";
        _toText.Text = $"{toNum:N0}";
    }

    /// <summary>What is gained, lost or unchanged.</summary>
    internal static Color ColorOf(int from, int to) =>
        to > from ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR
        : to < from ? VeltoConfig.MINUS_BLUE_TEXT_COLOR
        : Color.White;
}
