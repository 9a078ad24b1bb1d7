namespace Velto;

/// <summary>A page of stamps.</summary>
public class StampSelectPanel : Component
{
    public const int STAMP_MAX_LENGTH = 8;

    readonly List<StampSelectButton> _buttons = [];
    IChatAction? _action;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateData(List<string> list)
    {
        foreach (var button in _buttons)
        {
            button.Object.Active = false;
            button.Object.Destroy();
        }
        _buttons.Clear();
        foreach (var item in list)
        {
            var button = Object.AddChild<StampSelectButton>();
            button.Setup(_action);
            button.UpdateStamp(item);
            _buttons.Add(button);
        }
        // It may be filled before it is first shown, when nobody arranges it.
        Object.Get<Grid>()?.Arrange();
    }
}
