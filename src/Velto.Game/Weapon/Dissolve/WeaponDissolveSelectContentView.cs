namespace Velto;

/// <summary>The page on which several weapons are chosen to be given up, and the gold that they bring. Selling uses it too.</summary>
public class WeaponDissolveSelectContentView : Component
{
    [Scene]
    PageTitle _title;

    [Scene]
    Label _description;

    [Scene]
    SceneObject _expectedEndPanelAnchor;

    [Scene]
    WeaponPager _pager;

    [Scene]
    CultivationFooterView _footer;

    readonly WeaponSelection _selection = new(int.MaxValue, keepsLocked: true);
    LabeledNumber _expectedEndPanel = null!;
    IWeaponDissolveSelectDelegate _delegate = null!;

    /// <summary>Texts of the title and of the gold.</summary>
    public string TitleKey = "WEAPON_DISSOLVE",
        GoldKey = "GET_END";

    bool IsReady => _delegate is not null;

    public Routine Init<T>(T delegateView)
        where T : IWeaponDissolveSelectDelegate, ICultivationFooterDelegate
    {
        _delegate = delegateView;
        _selection.Capacity = delegateView.GetSelectCapacity();
        _title.SetTitle(I18nHelper.Get(TitleKey));
        var gold = I18nHelper.Get(GoldKey);
        _expectedEndPanel = CommonUIFactory.Instance.CreateSmallLabeledNumber(_expectedEndPanelAnchor, gold, LabelType.GOLD);
        _footer.Setup(delegateView, delegateView.GetFilterSortKey());
        _pager.Setup<WeaponDissolveGridListView>(UpdateGrid, delegateView.OnTapCell, delegateView.OnLongTapCell);
        UpdateSelection();
        _pager.Refresh();
        delegateView.FinishLoadContentView();
        return Routine.Done;
    }

    void UpdateGrid(WeaponDissolveGridListView grid, WeaponPosition position) =>
        grid.SetupWeaponList(
            _delegate.GetWeaponDataListByPosition(position),
            WeaponCellView.WeaponCellType.MULTI_SELECTABLE,
            _delegate.GetFilterSortKey(),
            _selection.Mark
        );

    public void UpdateWeaponGridListView(WeaponPosition position)
    {
        if (IsReady && position == _pager.Position)
            _pager.Refresh();
    }

    public void UpdateSortButtonText()
    {
        if (IsReady)
            _footer.ChangeSortButtonLabel(_delegate.GetFilterSortKey());
    }

    /// <summary>Chooses the weapon or lets it go; nothing happens to a locked one, or when no more can be chosen.</summary>
    public void Toggle(WeaponCellView cell, Action<IUserWeaponData> choose, Action<IUserWeaponData> release) =>
        _selection.Tap(cell, choose, release);

    /// <summary>After the choice has changed.</summary>
    public void UpdateSelection()
    {
        if (!IsReady)
            return;
        _selection.Show(_delegate.GetSelectedWeapon());
        UpdateDescriptionText();
        UpdateExpectedEndPanel(_delegate.GetExpectedEnd());
        CheckCapacityExceed();
        if (_selection.Count > 0)
            EnableOKButton();
        else
            DisableOKButton();
    }

    public void UpdateDescriptionText() => _description.Text = _selection.Describe("WEAPON_BASE_SELECT_DIRECTION");

    public void UpdateExpectedEndPanel(int expectedEnd) => _expectedEndPanel.SetNumber(expectedEnd);

    /// <summary>Greys what can't be chosen any more.</summary>
    public void CheckCapacityExceed() => _pager.Grid.UpdateCells();

    public void EnableOKButton() => _footer.EnableOKButton();

    public void DisableOKButton() => _footer.DisableOKButton();
}
