namespace Velto;

/// <summary>The one or two buttons at the foot of a small popup.</summary>
public class MiniPopupButtonTemplate : Component
{
    const float Space = 500;

    [Scene(Optional = true)]
    SceneObject? _buttonContainer;

    // It stands beside the popup on one object, so no layout may have placed its buttons.
    SceneObject Container =>
        _buttonContainer.Live
        ?? (
            _buttonContainer = new("Buttons", Object)
            {
                Anchor = Anchor.BottomCentre,
                Pivot = new(0.5f, 0),
                Offset = new(0, 40),
                Size = new(1000, 132),
            }
        );

    public Dictionary<string, MainButton?> AddFooterButton(MainButtonData[] list, bool adjustLayout)
    {
        var made = new Dictionary<string, MainButton?>();
        if (list.Length is not (1 or 2))
            Log.Error($"Invalid Button Count : {list.Length}");
        for (var i = 0; i < list.Length; i++)
            made[list[i].label] = list.Length is 1 or 2 ? list[i].Create(Container, list.Length == 2 ? Space * i - Space / 2 : 0) : null;
        if (adjustLayout)
        {
            Container.Pivot = new(0.5f, 0);
            Container.Size = Container.Size with { Y = 132 };
            Container.Offset = new(0, 40);
        }
        return made;
    }
}
