namespace Velto;

/// <summary>Passes every change on to the body of the screen, and its taps to the controller.</summary>
public class WeaponLiberateSelectView : WeaponLiberateSelectViewBase, IWeaponLiberateSelectDelegate
{
    [Scene]
    WeaponLiberateSelectContentView _contentView;

    WeaponLiberateSelectViewModel Model => WeaponLiberateSelect!;

    protected override Routine OnLoadContentView() => _contentView.Init(this);

    // ---- what the body asks

    public void FinishLoadContentView() => ExecuteFinishLoadContentView();

    public int GetCurrentEnd() => Model.CurrentEnd;

    public int GetRequiredEnd() => Model.RequiredEnd;

    public int GetLiberatableCount(WeaponPosition position) =>
        GetWeaponDataListByPosition(position).Count(static weapon => weapon.CanLiberation);

    public bool HasLiberatable(WeaponPosition position) =>
        Model.LiberatableList?.Exists(weapon => position == WeaponPosition.ALL || weapon.Position == position) is true;

    public Sortkey GetFilterSortKey() => Model.SortFilter!.SortKey;

    public IUserWeaponData? GetSelectWeaponData() => Model.SelectedWeapon;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    // ---- what happens on it

    public void OnTapMainButton() => ExecuteOpenLiberateConfirmPopup();

    public void OnTapBackButton() => ExecuteMoveToHome();

    public void OnTapSortButton() => ExecuteOpenWeaponSortPopup();

    public void OnTapCell(WeaponCellView cell)
    {
        _contentView.DeSelectCells();
        cell.IsSelected = true;
        ExecuteSelectLiberationWeapon(cell.WeaponData);
    }

    public void OnLongTapCell(WeaponCellView cell) => ExecuteOpenDetailPopupForWeapon(cell.WeaponData);

    public void OnTapMaterial(IUserItemData item) => ExecuteOpenDetailPopupForMaterial(item);

    public void StartedAnimation() => ExecuteHideLoading();

    public void FinishedAnimation() => ExecuteOpenLiberateResultPopup();

    // ---- what has changed

    protected override void MaterialItemListChanged(List<IUserItemData>? value)
    {
        if (value is not null)
            _contentView.UpdateConsumptionItems(value);
    }

    protected override void WeaponAllDataListChanged(List<IUserWeaponData>? value) => _contentView.UpdateWeaponGridListView();

    protected override void WeaponAttackDataListChanged(List<IUserWeaponData>? value) => _contentView.UpdateWeaponGridListView();

    protected override void WeaponDefenseDataListChanged(List<IUserWeaponData>? value) => _contentView.UpdateWeaponGridListView();

    protected override void WeaponAccessoryDataListChanged(List<IUserWeaponData>? value) => _contentView.UpdateWeaponGridListView();

    protected override void WeaponBioDataListChanged(List<IUserWeaponData>? value) => _contentView.UpdateWeaponGridListView();

    protected override void SelectedWeaponChanged(IUserWeaponData? value)
    {
        if (value is not null)
            _contentView.UpdateSelectInfo(value);
    }

    protected override void SortFilterChanged(WeaponFilter? value)
    {
        if (value is not null)
            _contentView.UpdateSortButtonText();
    }

    protected override void RequiredEndChanged(int value)
    {
        if (value != 0)
            _contentView.UpdateRequiredGoldPanel();
    }

    protected override void AnimationDataChanged(CultivationAnimationData? value)
    {
        if (value is not null)
            _contentView.StartAnimation(value);
    }

    protected override void IsAnimationEndChanged(bool value)
    {
        if (!value)
            return;
        _contentView.FinishedAnimationAfterTask();
        Model.IsAnimationEnd = false;
    }

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        Model.IsBackButtonPressed = false;
        if (_contentView.IsActiveUIContents())
            ExecuteMoveToHome();
    }
}
