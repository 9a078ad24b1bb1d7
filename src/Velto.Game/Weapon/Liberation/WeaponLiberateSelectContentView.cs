namespace Velto;

/// <summary>The chosen weapon and the price of its freedom, above all that have grown as far as they can.</summary>
public class WeaponLiberateSelectContentView : Component
{
    const string SORT_BUTTON_PREFIX = "WEAPON_CHARA_SORT_";

    [Scene]
    WeaponCultivationInformation _weaponInformation;

    [Scene]
    CultivationConsumptionHolder _consumptionHolder;

    [Scene]
    WeaponPager _weaponTab;

    [Scene]
    GrowthShow _show;

    [Scene]
    Template<WeaponLiberateResultAnimation> _resultAnimationTemplate;

    [Scene]
    SceneObject _uiContents,
        _requiredGoldPanelAnchor,
        _confirmButtonContainer,
        _sortButtonContainer,
        _resultAnimationContainer;

    [Scene]
    VeltoButtonBase _backButton;

    IWeaponLiberateSelectDelegate _delegate = null!;
    LabeledNumber? _requiredGoldPanel;
    MainButton _confirmButton = null!;
    HexaButton? _sortButton;
    bool _isListNew;

    public async Routine Init(IWeaponLiberateSelectDelegate delegateView)
    {
        _delegate = delegateView;
        InitCommonView();
        _weaponTab.Setup<WeaponLiberateGirdListView>(FillGrid, _delegate.OnTapCell, _delegate.OnLongTapCell, _delegate.GetLiberatableCount);
        _weaponTab.Refresh();
        _isListNew = false;
        _delegate.FinishLoadContentView();
        await Wait.Frame;
    }

    void InitCommonView()
    {
        if (_requiredGoldPanel.Live is not null)
            return;
        var factory = CommonUIFactory.Instance;
        _requiredGoldPanel = factory.CreateSmallLabeledNumber(_requiredGoldPanelAnchor, I18nHelper.Get("REQUIRED"), LabelType.GOLD);
        _confirmButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _confirmButtonContainer, I18nHelper.Get("OK"));
        _confirmButton.OnClickHandler = _delegate.OnTapMainButton;
        _backButton.OnClickHandler = _delegate.OnTapBackButton;
        _sortButton = factory.CreateHexaButton(_sortButtonContainer, HexaButton.ButtonWidth.WIDTH_240, "");
        _sortButton.SetIcon(Sprite.Named("glyph_sort"));
        _sortButton.OnClickHandler = _delegate.OnTapSortButton;
        UpdateSortButtonText();
        ClearSelectInfo();
    }

    public void UpdateSortButtonText() => _sortButton.Live?.SetLabel(I18nHelper.Get(SORT_BUTTON_PREFIX + _delegate.GetFilterSortKey()));

    // ---- the list

    void FillGrid(WeaponLiberateGirdListView grid, WeaponPosition position)
    {
        grid.NoContentText = I18nHelper.Get(_delegate.HasLiberatable(position) ? "LIST_NOTHING_MATCHES" : "WEAPON_LIBERATE_NOTHING");
        grid.SetupWeaponList(
            _delegate.GetWeaponDataListByPosition(position),
            WeaponCellView.WeaponCellType.BASE_WEAPON,
            _delegate.GetFilterSortKey(),
            OnUpdateCell
        );
    }

    void OnUpdateCell(WeaponCellView cell)
    {
        var isSelected = _delegate.GetSelectWeaponData()?.UserWeaponId == cell.WeaponData.UserWeaponId;
        if (cell.IsSelected != isSelected)
            cell.IsSelected = isSelected;
    }

    /// <summary>The lists of all positions come together; they are shown once.</summary>
    public void UpdateWeaponGridListView() => _isListNew = true;

    protected override void OnFrame()
    {
        if (!_isListNew || _weaponTab.Grid.Live is null)
            return;
        _isListNew = false;
        _weaponTab.Refresh();
    }

    public void DeSelectCells() => _weaponTab.Grid.DeselectedCells();

    // ---- the chosen weapon and its price

    public void UpdateSelectInfo(IUserWeaponData weapon)
    {
        _weaponInformation.SetParam(weapon);
        var isReady = weapon.CanLiberation && weapon.Level == weapon.MaxLevel;
        _weaponInformation.UpdateDescription(I18nHelper.Get(isReady ? "WEAPON_GROWTH_READY" : "WEAPON_GROWTH_SHORT"));
        if (isReady)
            _confirmButton.EnableTap();
        else
            _confirmButton.DisableTap();
        _weaponTab.Grid.UpdateCells();
    }

    public void UpdateRequiredGoldPanel()
    {
        var required = _delegate.GetRequiredEnd();
        _requiredGoldPanel.Live?.SetNumber(required);
        _requiredGoldPanel.Live?.SetNumTextColor(_delegate.GetCurrentEnd() < required ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White);
    }

    public void UpdateConsumptionItems(List<IUserItemData> items)
    {
        _consumptionHolder.SetConsumptionItemsEmpty();
        _consumptionHolder.SetConsumptionItemsForLiberate(items, _delegate.OnTapMaterial);
        _consumptionHolder.Centre();
    }

    void ClearSelectInfo()
    {
        _weaponInformation.UpdateEmpty();
        _weaponInformation.UpdateDescription(I18nHelper.Get("WEAPON_LIBERATE_SELECT_DIRECTION"));
        _requiredGoldPanel.Live?.SetNumber(0);
        _requiredGoldPanel.Live?.SetNumTextColor(Color.White);
        _confirmButton.DisableTap();
        _consumptionHolder.SetConsumptionItemsEmpty();
    }

    // ---- the show

    public void StartAnimation(CultivationAnimationData data) => Run(PlayShow(data));

    async Routine PlayShow(CultivationAnimationData data)
    {
        await _show.Play(data, _uiContents, _delegate.StartedAnimation);
        StartLogoAnimation();
    }

    void StartLogoAnimation()
    {
        var logo = _resultAnimationTemplate.Create(_resultAnimationContainer);
        logo.ShowAnimation(() =>
        {
            _delegate.FinishedAnimation();
            logo.Object.Destroy();
        });
    }

    /// <summary>The result has been read: back to the lists, with nothing chosen.</summary>
    public void FinishedAnimationAfterTask()
    {
        _show.End();
        ClearSelectInfo();
    }

    public bool IsActiveUIContents() => _uiContents.Active && !_show.IsPlaying;
}
