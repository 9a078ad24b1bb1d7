namespace Velto;

/// <summary>The lower part of the popups that sort characters and weapons: by what, which way round, and the button that takes it.</summary>
public class SortOrderPanel : Component
{
    [Scene]
    SortToggleGroup _sortKeyGroup,
        _sortTypeGroup;

    [Scene]
    SceneObject _ascendingButtonContainer,
        _descendingButtonContainer,
        _okButtonAnchor;

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    /// <summary>The popup fills it with the keys of its list.</summary>
    public SortToggleGroup SortKeyGroup => _sortKeyGroup;

    public void SetupSortType(SortType chosen)
    {
        SetupSortTypeButton(Factory.CreateAscendingButton(_ascendingButtonContainer), chosen);
        SetupSortTypeButton(Factory.CreateDescendingButton(_descendingButtonContainer), chosen);
    }

    void SetupSortTypeButton(OrderToggleButton button, SortType chosen)
    {
        button.IsOn = button.SortType == chosen;
        _sortTypeGroup.AddToggleGroup(button);
    }

    public void SetupOKButton(Action<Sortkey, SortType> onChosen) =>
        Factory.CreateMainButton(MainButton.ButtonType.ORANGE, _okButtonAnchor, I18nHelper.Get("OK")).OnClickHandler = () =>
        {
            if (
                _sortKeyGroup.ActiveToggle() is WeaponOrCharaSortToggleButton key
                && _sortTypeGroup.ActiveToggle() is OrderToggleButton order
            )
            {
                onChosen(key.SortKey, order.SortType);
                Engine.Current.Kernel.Events.Publish(new ListOrderChosenEvent());
            }
            else
                Log.Error("SortKey or SortType is null");
        };
}
