namespace Velto;

/// <summary>One page of phrases.</summary>
public class PhraseSelectPanel : Component
{
    public static readonly int BUTTON_LENGTH = 6;

    [Scene]
    Template<PhraseSelectButton> _template;
    List<PhraseSelectButton> _buttons = [];
    IChatAction? _action;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateData(List<IUserPhraseData> list)
    {
        Object.DestroyChildren();
        _buttons = [];
        foreach (var phrase in list)
        {
            var button = _template.Create(Object);
            button.Setup(_action);
            button.UpdateText(phrase.Text);
            _buttons.Add(button);
        }
    }
}
