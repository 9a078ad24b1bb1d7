namespace Velto;

/// <summary>A page of phrases.</summary>
public class PhraseSelectPanel : Component
{
    public const int BUTTON_LENGTH = 6;

    readonly List<PhraseSelectButton> _buttons = [];
    IChatAction? _action;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateData(List<IUserPhraseData> list)
    {
        foreach (var button in _buttons)
        {
            button.Object.Active = false;
            button.Object.Destroy();
        }
        _buttons.Clear();
        foreach (var item in list)
        {
            var button = Object.AddChild<PhraseSelectButton>();
            button.Setup(_action);
            button.UpdateText(item.Text);
            _buttons.Add(button);
        }
        // It may be filled before it is first shown, when nobody arranges it.
        Object.Get<Grid>()?.Arrange();
    }
}
