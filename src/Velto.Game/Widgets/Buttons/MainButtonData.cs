namespace Velto;

/// <summary>A footer button of a popup, before it is made.</summary>
public class MainButtonData(MainButton.ButtonType type, string label, Action? onClick)
{
    public MainButton.ButtonType type = type;
    public string label = label;
    public Action? onClick = onClick;

    /// <summary>Without an action it can't be tapped.</summary>
    public MainButton Create(SceneObject parent, float x)
    {
        var button = CommonUIFactory.Instance.CreateMainButton(type, parent, label);
        button.Object.Offset = new(x, 0);
        button.OnClickHandler = onClick;
        if (onClick is null)
            button.DisableTap();
        return button;
    }
}
