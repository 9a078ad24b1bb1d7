namespace Velto;

/// <summary>The player's own ID, to copy, and a field for that of another one.</summary>
public class FriendSearchView : FriendSlideContentView
{
    const int MostDigits = 9; // more would not fit into the number that is sent

    [Scene]
    Label _mySearchUserId;

    [Scene]
    TextInput _searchUserId;

    [Scene]
    SceneObject _searchButtonContainer,
        copyButtonContainer;

    VeltoButtonBase _searchButton = null!;
    ISearchViewDelegate? _target;

    public void Setup(int userId, ISearchViewDelegate target)
    {
        _target = target;
        UpdateUserSearchId(userId);
        if (target is ISlideFlickDelegate pages)
            SetSlideFlickDelegate(pages);
        _searchUserId.Limit = MostDigits;
        _searchUserId.Filter = static letter => char.IsAsciiDigit(letter) ? letter : '\0';
        _searchUserId.Hint = I18nHelper.Get("FRIEND_SEARCH_HINT");
        _searchUserId.Changed += _ => OnValueChange();
        _searchUserId.Ended += _ => OnEditEnd();

        var factory = CommonUIFactory.Instance;
        _searchButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _searchButtonContainer, I18nHelper.Get("SEARCH"));
        _searchButton.OnClickHandler = OnSearch;
        DisableSearchButton();
        factory
            .CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                copyButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("COPY")
            )
            .OnClickHandler = OnCopy;
    }

    void OnValueChange() => ValidateSearchInput();

    void OnEditEnd() => ValidateSearchInput();

    void ValidateSearchInput()
    {
        if (_searchUserId.Text == "")
            DisableSearchButton();
        else
            EnableSearchButton();
    }

    void DisableSearchButton() => _searchButton.DisableTap();

    void EnableSearchButton() => _searchButton.EnableTap();

    void OnSearch()
    {
        if (int.TryParse(_searchUserId.Text, out var userId))
            _target?.OnSearch(userId);
    }

    void OnCopy()
    {
        Screen.Clipboard = _mySearchUserId.Text;
        _target?.OnCopy();
    }

    public void UpdateUserSearchId(int userId) => _mySearchUserId.Text = $"{userId}";
}
