namespace Velto;

/// <summary>One toggle for each order, two for its direction, and the button that takes the choice.</summary>
public class FriendSortPopupContentView : Component
{
    [Scene]
    SortToggleGroup _sortKeyGroup,
        _sortTypeGroup;

    [Scene]
    SceneObject _okButtonContainer,
        _ascendingButtonContainer,
        _descendingButtonContainer;

    FriendSortKey _key;
    SortType _type;
    IFriendSortPopupContentAction? _action;

    public void Init(IFriendSortPopupContentAction action, FriendSortKey key, SortType type)
    {
        _action = action;
        _key = key;
        _type = type;
        CommonUIFactory.Instance.CreateMainButton(MainButton.ButtonType.ORANGE, _okButtonContainer, I18nHelper.Get("OK")).OnClickHandler =
            OnClickOK;
        SetupSortKey();
        SetupSortType();
    }

    void SetupSortKey() => _sortKeyGroup.InitFriendSortGroup(_key);

    void SetupSortType()
    {
        SetupSortTypeButton(CommonUIFactory.Instance.CreateAscendingButton(_ascendingButtonContainer));
        SetupSortTypeButton(CommonUIFactory.Instance.CreateDescendingButton(_descendingButtonContainer));
    }

    void SetupSortTypeButton(OrderToggleButton button)
    {
        button.IsOn = button.SortType == _type;
        _sortTypeGroup.AddToggleGroup(button);
    }

    void OnClickOK()
    {
        if (_sortKeyGroup.ActiveToggle() is FriendSortButton key && _sortTypeGroup.ActiveToggle() is OrderToggleButton order)
            _action?.OnExecute(key.SortKey, order.SortType);
    }
}
