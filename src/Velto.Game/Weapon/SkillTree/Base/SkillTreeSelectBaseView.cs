namespace Velto;

/// <summary>The player's weapons in five positions; the chosen one stands in the panel above them.</summary>
public class SkillTreeSelectBaseView : SkillTreeSelectBaseViewBase, ICultivationFooterDelegate
{
    [Scene]
    WeaponPager _pager;

    [Scene]
    CultivationFooterView _footer;

    readonly WeaponSelection _selection = new();
    WeaponCultivationInformation _cultivationInfo = null!;
    Action? _onBackButtonPressed;

    SkillTreeSelectBaseViewModel Model => SkillTreeSelectBase!;

    public VeltoButtonBase? TutorialWeaponThumb => _pager.Grid.GetTutorialWeaponThumb();
    public VeltoButtonBase TutorialOKButton => _footer.OkButton;

    public void SetParentContentComponent(WeaponCultivationInformation cultivationInfo) => _cultivationInfo = cultivationInfo;

    /// <param name="onBackButtonPressed">None keeps the one from before.</param>
    public void Init(Action? onBackButtonPressed)
    {
        _selection.Show(Model.Target);
        _pager.Setup<SkillTreeGridListView>(FillGrid, WeaponCellClicked, WeaponCellLongClicked);
        SetupFooter(onBackButtonPressed);
        UpdateCurrentList();
        if (Model.Target is { } target)
            SetTargetWeapon(target);
        else
            _cultivationInfo.UpdateEmpty();
    }

    void SetupFooter(Action? onBackButtonPressed)
    {
        _onBackButtonPressed = onBackButtonPressed ?? _onBackButtonPressed;
        _footer.Setup(this, Model.Sortkey);
        _footer.EnableFilterButton();
        if (Model.Target is null)
            _footer.DisableOKButton();
        else
            _footer.EnableOKButton();
    }

    // ---- the list

    void UpdateCurrentList()
    {
        _pager.Refresh();
        _footer.ChangeSortButtonLabel(Model.Sortkey);
    }

    // The Work follows the position that is shown.
    void FillGrid(SkillTreeGridListView grid, WeaponPosition position)
    {
        ExecuteSkillTreeBaseChangeCategory(position);
        grid.SetupWeaponList([.. Model.Weapons], WeaponCellView.WeaponCellType.BASE_WEAPON, Model.Sortkey, _selection.Mark);
    }

    protected override void IsReloadedChanged(bool value)
    {
        if (!value)
            return;
        Model.IsReloaded = false;
        UpdateCurrentList();
    }

    public void DisableScroll() => _pager.Grid.DisableScroll();

    // ---- the choice

    void WeaponCellClicked(WeaponCellView cell)
    {
        ExecuteSkillTreeSelectBaseCell(cell.WeaponData);
        SetTargetWeapon(cell.WeaponData);
    }

    void SetTargetWeapon(IUserWeaponData weapon)
    {
        _selection.Show(weapon);
        _pager.Grid.UpdateCells();
        _cultivationInfo.SetParam(weapon);
        _footer.EnableOKButton();
    }

    void WeaponCellLongClicked(WeaponCellView cell)
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
            ExecuteSkillTreeShowWeaponDetail(cell.WeaponData);
    }

    // ---- the buttons at the foot

    public void OnOKButtonClick() => ExecuteSkillTreeBaseSelectEnd();

    public void OnFilterButtonClick() => ExecuteSkillTreeShowBaseWeaponSortPopup();

    public void OnBackButtonClick() => _onBackButtonPressed?.Invoke();
}
