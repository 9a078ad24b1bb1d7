namespace Velto;

/// <summary>A page of groups.</summary>
public class GroupSelectPanel : Component
{
    public const int BUTTON_MAX_LENGTH = 6;

    readonly List<GroupSelectButton> _buttons = [];
    IChatAction? _action;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateList(List<UserChatGroupData> list)
    {
        foreach (var button in _buttons)
        {
            button.Object.Active = false;
            button.Object.Destroy();
        }
        _buttons.Clear();
        foreach (var item in list)
        {
            var button = Object.AddChild<GroupSelectButton>();
            button.Setup(_action);
            button.UpdateData(item);
            _buttons.Add(button);
        }
        // It may be filled before it is first shown, when nobody arranges it.
        Object.Get<Grid>()?.Arrange();
    }
}
