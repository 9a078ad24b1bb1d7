namespace Velto;

/// <summary>Joins the player's weapons with the page on which some are chosen to be sold.</summary>
public class WeaponSellSelectView : WeaponSellSelectViewBase, IWeaponDissolveSelectDelegate, ICultivationFooterDelegate
{
    const int SELECT_MAX_COUNT = 10;

    [Scene]
    WeaponDissolveSelectContentView _contentView;

    WeaponSellSelectViewModel Model => WeaponSellSelect!;

    protected override void IsLoadedChanged(bool value)
    {
        if (value)
            Run(_contentView.Init(this));
    }

    // ---- what the page asks and tells

    public void FinishLoadContentView() { }

    public int GetExpectedEnd() => Model.VirtualSellingPrice;

    public int GetSelectCapacity() => SELECT_MAX_COUNT;

    public Sortkey GetFilterSortKey() => Model.Sortkey;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position)
    {
        if (position != Model.CurrentWeapon)
            ExecuteWeaponSellChangeDisplayWeapon(position);
        return Model.CurrentDisplayWeapons ?? [];
    }

    public List<IUserWeaponData> GetSelectedWeapon() => Model.SelectedWeapons ?? [];

    public void OnTapCell(WeaponCellView cell) =>
        _contentView.Toggle(cell, ExecuteWeaponSellSelectWeaponCell, ExecuteWeaponSellDeselectWeaponCell);

    public void OnLongTapCell(WeaponCellView cell) => ExecuteWeaponSellShowWeaponDetail(cell.WeaponData);

    public void OnOKButtonClick() => ExecuteWeaponSellShowConfirmPopup();

    public void OnFilterButtonClick() => ExecuteWeaponSellShowSortPopup();

    public void OnBackButtonClick() => ExecuteBackFromWeaponSell();

    // ---- what has changed

    // The price came before it.
    protected override void SelectedWeaponsChanged(List<IUserWeaponData>? value) => _contentView.UpdateSelection();

    protected override void IsSortedChanged(bool value)
    {
        if (!value)
            return;
        UpdateCurrentList();
        Model.IsSorted = false;
    }

    protected override void IsWeaponSellExecutedChanged(bool value)
    {
        if (!value)
            return;
        UpdateCurrentList();
        ExecuteWeaponSellShowEndPopup();
        Model.IsWeaponSellExecuted = false;
    }

    void UpdateCurrentList()
    {
        _contentView.UpdateWeaponGridListView(Model.CurrentWeapon);
        _contentView.UpdateSortButtonText();
    }
}
