namespace Velto;

/// <summary>A page of buttons, one for each item.</summary>
public abstract class SelectPanel<TButton, TItem> : Component
    where TButton : Component
{
    readonly List<TButton> _buttons = [];
    protected IChatAction? _action;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateData(List<TItem> list)
    {
        foreach (var button in _buttons)
        {
            button.Object.Active = false;
            button.Object.Destroy();
        }
        _buttons.Clear();
        foreach (var item in list)
        {
            var button = Object.AddChild<TButton>();
            Fill(button, item);
            _buttons.Add(button);
        }
        // It may be filled before it is first shown, when nobody arranges it.
        Object.Get<Grid>()?.Arrange();
    }

    protected abstract void Fill(TButton button, TItem item);
}
