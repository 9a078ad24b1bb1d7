namespace Velto;

/// <summary>What something is called, below its picture.</summary>
public class GachaDrawnName : Component
{
    [Scene]
    Label _text;

    public void Show(string name) => _text.Text = name;
}
