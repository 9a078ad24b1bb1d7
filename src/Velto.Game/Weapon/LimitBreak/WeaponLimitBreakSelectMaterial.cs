namespace Velto;

/// <summary>The copies of the chosen weapon, and what those that are ticked cost.</summary>
public class WeaponLimitBreakSelectMaterial : Component, ICultivationFooterDelegate
{
    const float FADE = 0.25f,
        DELAY = 0.05f;

    [Scene]
    WeaponGridListView _weaponGrid;

    [Scene]
    SceneObject _goldDisplayAnchor;

    [Scene]
    CultivationFooterView _footer;

    LabeledNumber _goldDisplay = null!;
    Action<WeaponCellView>? _onCellUpdated;
    Action? _onOkButtonClick,
        _onFilterButtonClick,
        _onBackButtonClick;
    Sortkey _sortkey;

    protected override void OnWake()
    {
        _goldDisplay = CommonUIFactory.Instance.CreateSmallLabeledNumber(_goldDisplayAnchor, I18nHelper.Get("REQUIRED"), LabelType.GOLD);
        Hide();
    }

    public void Init(
        List<IUserWeaponData> weaponList,
        List<IUserWeaponData> selectedMaterials,
        Sortkey sortkey,
        Action<WeaponCellView> cellClicked,
        Action<WeaponCellView> cellLongClicked,
        Action<WeaponCellView> cellUpdated
    )
    {
        _sortkey = sortkey;
        _onCellUpdated = cellUpdated;
        _weaponGrid.SetupCellTappedDelegate(cellClicked, cellLongClicked);
        _weaponGrid.NoContentText = I18nHelper.Get("WEAPON_LIMITBREAK_NO_COPY");
        UpdateWeaponList(weaponList, selectedMaterials, sortkey);
    }

    /// <param name="selectedMaterials">The screen marks them when a cell is filled.</param>
    public void UpdateWeaponList(List<IUserWeaponData> weaponList, List<IUserWeaponData> selectedMaterials, Sortkey sortkey)
    {
        _weaponGrid.SetupWeaponList(weaponList, WeaponCellView.WeaponCellType.MULTI_SELECTABLE, sortkey, _onCellUpdated);
        _footer.ChangeSortButtonLabel(sortkey);
    }

    public void UpdateGoldDisplay(int required, int current)
    {
        _goldDisplay.SetNumber(required);
        _goldDisplay.SetNumTextColor(current < required ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White);
    }

    public void GrayoutWeaponList(bool flg) => _weaponGrid.GrayoutCells(flg);

    public void Show() => Object.FadeTo(1, FADE).Delay(DELAY);

    public void Hide() => Object.FadeTo(0, 0);

    // ---- the buttons

    public void SetFooterDelegate(Action onOk, Action onFilter, Action onBack)
    {
        _onOkButtonClick = onOk;
        _onFilterButtonClick = onFilter;
        _onBackButtonClick = onBack;
        _footer.Setup(this, _sortkey);
    }

    public void EnableFooterOKButton() => _footer.EnableOKButton();

    public void DisableFooterOKButton() => _footer.DisableOKButton();

    public virtual void OnOKButtonClick() => _onOkButtonClick?.Invoke();

    public virtual void OnFilterButtonClick() => _onFilterButtonClick?.Invoke();

    public virtual void OnBackButtonClick() => _onBackButtonClick?.Invoke();
}
