namespace Velto;

/// <summary>Base of pairs of numbers with a caption that the layout or the screen gives.</summary>
[Spare]
public abstract class DiffParamBase : CommonUIBase
{
    public string label = "";

    [Scene]
    protected DiffParamCaption _caption;
    protected DiffParamLabelType _labelType;

    public void SetLabel(string labelText, DiffParamLabelType type) => _caption.Setup(labelText, type);
}
