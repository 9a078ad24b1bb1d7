namespace Velto;

/// <summary>A small hexagon with a player's initial.</summary>
public class SidePlayerIcon : Component
{
    [Scene]
    Label _nameText;

    [Scene]
    Hexagon _main;

    public int Index { get; private set; }

    public void Setup(int index) => Index = index;

    public void SetName(string s) => _nameText.Text = s;

    public void SetColor(Color color)
    {
        _main.graphicColor = color;
        _main.Redraw();
    }

    public void Show() => Object.Active = true;

    public void Hide(bool isInstant) => Object.Active = false;
}
