namespace Velto;

/// <summary>Joins the player's weapons with the page on which some are chosen to be taken apart.</summary>
public class WeaponDissolveSelectView : WeaponDissolveSelectViewBase, IWeaponDissolveSelectDelegate, ICultivationFooterDelegate
{
    const int SELECT_MAX_COUNT = 10;

    [Scene]
    WeaponDissolveSelectContentView _contentView;

    WeaponDissolveSelectViewModel Model => WeaponDissolveSelect!;

    protected override async Routine OnLoadContentView() => await _contentView.Init(this);

    // ---- what the page asks and tells

    public void FinishLoadContentView() => ExecuteFinishLoadContentView();

    public int GetExpectedEnd() => Model.ExpectedEnd;

    public int GetSelectCapacity() => SELECT_MAX_COUNT;

    public Sortkey GetFilterSortKey() => Model.SortFilter?.SortKey ?? Sortkey.LEVEL;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    public List<IUserWeaponData> GetSelectedWeapon() => Model.SelectedWeapons ?? [];

    public void OnTapCell(WeaponCellView cell) => _contentView.Toggle(cell, ExecuteSelectDissolveWeapon, ExecuteDeSelectDissolveWeapon);

    public void OnLongTapCell(WeaponCellView cell) => ExecuteOpenDetailPopupForDissolveWeapon(cell.WeaponData);

    public void OnOKButtonClick() => ExecuteOpenDissolveConfirmPopup();

    public void OnFilterButtonClick() => ExecuteOpenWeaponSortPopup();

    public void OnBackButtonClick() => ExecuteMoveToCultivationMenu();

    // ---- what has changed

    protected override void ExpectedEndChanged(int value) => UpdateSelectView();

    void UpdateSelectView() => _contentView.UpdateSelection();

    protected override void SortFilterChanged(WeaponFilter? value) => _contentView.UpdateSortButtonText();

    protected override void WeaponAllDataListChanged(List<IUserWeaponData>? value) =>
        _contentView.UpdateWeaponGridListView(WeaponPosition.ALL);

    protected override void WeaponAttackDataListChanged(List<IUserWeaponData>? value) =>
        _contentView.UpdateWeaponGridListView(WeaponPosition.ATTACK);

    protected override void WeaponDefenseDataListChanged(List<IUserWeaponData>? value) =>
        _contentView.UpdateWeaponGridListView(WeaponPosition.DEFENSE);

    protected override void WeaponAccessoryDataListChanged(List<IUserWeaponData>? value) =>
        _contentView.UpdateWeaponGridListView(WeaponPosition.ACCESSORY);

    protected override void WeaponBioDataListChanged(List<IUserWeaponData>? value) =>
        _contentView.UpdateWeaponGridListView(WeaponPosition.BIO);
}
