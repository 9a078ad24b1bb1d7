namespace Velto;

/// <summary>One search box with its button, which waits for the first letter.</summary>
public class GuildSearchContainer : GuildSubContentBase
{
    [Scene]
    TextInput _inputField;

    [Scene]
    SceneObject _searchButtonContainer;

    GuildSearchType _searchType;
    IGuildSearchContainerDelegate? _target;
    VeltoButtonBase? _searchButton;

    public void Setup(GuildSearchType type, IGuildSearchContainerDelegate? target)
    {
        _searchType = type;
        _target = target;
        if (_searchButton == null)
        {
            _searchButton = CommonUIFactory.Instance.CreateMainButton(
                MainButton.ButtonType.ORANGE,
                _searchButtonContainer,
                I18nHelper.Get("SEARCH")
            );
            _searchButton.OnClickHandler = Search;
            _searchButton.DisableTap();
        }
        _inputField.Changed -= ValidateInput;
        _inputField.Changed += ValidateInput;
        _inputField.Ended -= ValidateInput;
        _inputField.Ended += ValidateInput;
    }

    void ValidateInput(string text) => SetActiveSearchButton(text.Length > 0);

    void SetActiveSearchButton(bool active)
    {
        if (active)
            _searchButton.Live?.EnableTap();
        else
            _searchButton.Live?.DisableTap();
    }

    void Search() => _target?.OnSearch(_searchType, _inputField.Text);
}
