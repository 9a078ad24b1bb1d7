/*
 * Lets the player pick the weapon to enhance from a pager with a tab for each position. Taps go
 * out as commands, and the answers come back through the Changed methods: a new list redraws the
 * tab if it is on screen, and a new target updates the marks, the information panel and the OK
 * button. SetParentContentComponent should come before Init, since Init already writes to the
 * panel. UpdateView runs again whenever the screen slides back to this step.
 */
namespace Velto;

/// <summary>All weapons that can still grow, on the tabs of their positions. One is chosen.</summary>
public class WeaponEnhanceSelectBaseView : WeaponEnhanceSelectBaseViewBase, ICultivationFooterDelegate
{
    [Scene]
    WeaponPager _pager;

    [Scene]
    CultivationFooterView _footer;

    /// <summary>
    /// Shared by two paths: TargetChanged tells it the chosen weapon, and the grid calls its Mark
    /// for the cells it updates.
    /// </summary>
    readonly WeaponSelection _selection = new();
    WeaponCultivationInformation? _cultivationInfo;

    WeaponEnhanceSelectBaseViewModel Model => WeaponEnhanceSelectBase!;

    public VeltoButtonBase? TutorialWeaponThumb => _pager.Grid.GetTutorialWeaponThumb();
    public VeltoButtonBase TutorialOKButton => _footer.OkButton;

    public void DisableScroll() => _pager.Grid.DisableScroll();

    /// <summary>The panel belongs to the screen, which shows it above both of its choices.</summary>
    public void SetParentContentComponent(WeaponCultivationInformation cultivationInfo) => _cultivationInfo = cultivationInfo;

    public void Init()
    {
        // The pager gets its callbacks first, because the reload in UpdateView may already lead to
        // a refresh of the grid.
        _pager.Setup<WeaponEnhanceBaseGridListView>(UpdateWeaponList, WeaponCellClicked, WeaponCellLongClicked);
        UpdateView();
    }

    public void UpdateView()
    {
        _cultivationInfo?.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
        // Comes before the footer, which is set up with the sort key that the reload writes.
        ExecuteWeaponEnhanceReloadCandidates();
        _footer.Setup(this, Model.Sortkey);
        _footer.EnableFilterButton();
    }

    // ---- the lists

    List<WeaponEnhanceBaseWeaponData>? ListOf(WeaponPosition position) =>
        position switch
        {
            WeaponPosition.ATTACK => Model.AttackWeaponTargetCandidates,
            WeaponPosition.DEFENSE => Model.DefenceWeaponTargetCandidates,
            WeaponPosition.ACCESSORY => Model.AccessoryWeaponTargetCandidates,
            WeaponPosition.BIO => Model.BioWeaponTargetCandidates,
            _ => Model.AllWeaponTargetCandidates,
        };

    void UpdateWeaponList(WeaponEnhanceBaseGridListView grid, WeaponPosition position)
    {
        // Tells two kinds of empty list apart, so that the player reads either that nothing
        // matches or that there is nothing to enhance.
        var isHidden = ServiceContainer.WorkManager.WeaponEnhanceWork.IsHidden(position);
        grid.NoContentText = I18nHelper.Get(isHidden ? "LIST_NOTHING_MATCHES" : "WEAPON_ENHANCE_NOTHING");
        grid.SetupWeaponList(ListOf(position), WeaponCellView.WeaponCellType.BASE_WEAPON, Model.Sortkey, _selection.Mark);
        _footer.ChangeSortButtonLabel(Model.Sortkey);
    }

    /// <summary>
    /// A reload writes five lists, but at most one belongs to the open tab. With the attack tab
    /// open, a changed accessory list is not drawn; ListOf picks it up once its tab is filled.
    /// Before a live grid exists there is nothing to refresh.
    /// </summary>
    void ShowWhenOnScreen(WeaponPosition position)
    {
        if (_pager.Grid.Live is not null && _pager.Position == position)
            _pager.Refresh();
    }

    protected override void AllWeaponTargetCandidatesChanged(List<WeaponEnhanceBaseWeaponData>? value) =>
        ShowWhenOnScreen(WeaponPosition.ALL);

    protected override void AttackWeaponTargetCandidatesChanged(List<WeaponEnhanceBaseWeaponData>? value) =>
        ShowWhenOnScreen(WeaponPosition.ATTACK);

    protected override void DefenceWeaponTargetCandidatesChanged(List<WeaponEnhanceBaseWeaponData>? value) =>
        ShowWhenOnScreen(WeaponPosition.DEFENSE);

    protected override void AccessoryWeaponTargetCandidatesChanged(List<WeaponEnhanceBaseWeaponData>? value) =>
        ShowWhenOnScreen(WeaponPosition.ACCESSORY);

    protected override void BioWeaponTargetCandidatesChanged(List<WeaponEnhanceBaseWeaponData>? value) =>
        ShowWhenOnScreen(WeaponPosition.BIO);

    // ---- the choice

    void WeaponCellClicked(WeaponCellView cell) => ExecuteWeaponEnhanceSelectBaseCell(cell.WeaponData);

    void WeaponCellLongClicked(WeaponCellView cell)
    {
        // A forced tutorial keeps the details shut. With no tutorial at all the comparison is null
        // != true, so they open as usual.
        if (TutorialView.Instance?.IsForceTutorial() != true)
            ExecuteWeaponEnhanceShowBaseWeaponDetail(cell.WeaponData);
    }

    protected override void TargetChanged(IUserWeaponData? value)
    {
        // The selection learns the weapon before the cells are updated, as they take their marks
        // from it.
        _selection.Show(value);
        _pager.Grid.Live?.UpdateCells();
        // No target means an empty panel and a dead OK button; both come back together once a
        // weapon is set.
        if (value is null)
        {
            _cultivationInfo?.UpdateEmpty();
            _footer.DisableOKButton();
            return;
        }
        _cultivationInfo?.SetParam(value);
        _footer.EnableOKButton();
    }

    // ---- the buttons

    public void OnOKButtonClick() => ExecuteWeaponEnhanceBaseSelectEnd();

    public void OnFilterButtonClick() => ExecuteWeaponEnhanceShowBaseWeaponSortPopup();

    public void OnBackButtonClick() => ExecuteBackFromWeaponEnhance();
}
