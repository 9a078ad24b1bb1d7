namespace Velto;

/// <summary>Slides between the choice of a weapon and that of the copies it uses up. Plays the show after a success.</summary>
public class WeaponLimitBreakView : WeaponLimitbreakViewBase
{
    [Scene]
    RoutingSlider _slider;

    [Scene]
    WeaponCultivationInformation _weaponInformation;

    [Scene]
    WeaponLimitBreakSelectBase _selectBase;

    [Scene]
    WeaponLimitBreakSelectMaterial _selectMaterial;

    [Scene]
    GrowthShow _show;

    [Scene]
    SceneObject _uiContents;

    [Scene]
    Sprite _limitBreakLogo;

    WeaponLimitbreakViewModel Model => WeaponLimitbreak!;

    protected override async Routine OnLoadContentView()
    {
        Run(StartTutorial());
        _selectMaterial.SetActive(false);
        _weaponInformation.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
        _selectBase.Init(GetDisplayWeaponList, BaseCellSelected, CellLongTapped, BaseWeaponCellUpdateCallback);
        _selectBase.SetWeaponPositionMap(Model.BaseSortkey);
        _selectBase.SetFooterDelegate(FinishSelectBase, ExecuteWeaponLimitBreakShowBaseSortPopup, ExecuteWeaponLimitBreakBackToMenu);
        _selectBase.EnableFilterButton();
        ShowTarget();
        await Wait.Frame;
    }

    static async Routine StartTutorial()
    {
        if (TutorialView.Instance is not { } guide || !guide.IsFirstTime(TutorialProgress.WEAPON_LIMITBREAK))
            return;
        await guide.Say("TUTORIAL_WEAPON_LIMITBREAK_0", "TUTORIAL_WEAPON_LIMITBREAK_1");
        guide.ExecuteFinishProgress(TutorialProgress.WEAPON_LIMITBREAK);
    }

    // ---- the weapon

    List<IUserWeaponData> GetDisplayWeaponList(WeaponPosition position) =>
        position switch
        {
            WeaponPosition.ALL => [.. Model.AllWeaponTargetCandidates],
            WeaponPosition.ATTACK => [.. Model.AttackWeaponTargetCandidates],
            WeaponPosition.DEFENSE => [.. Model.DefenceWeaponTargetCandidates],
            WeaponPosition.ACCESSORY => [.. Model.AccessoryWeaponTargetCandidates],
            WeaponPosition.BIO => [.. Model.BioWeaponTargetCandidates],
            _ => [],
        };

    void BaseCellSelected(WeaponCellView cell)
    {
        _selectBase.DeselectCells();
        cell.IsSelected = true;
        ExecuteWeaponLimitBreakBaseCellSelect(cell.WeaponData);
        ShowTarget();
    }

    void ShowTarget()
    {
        if (Model.TargetWeaponData is { } target)
        {
            _weaponInformation.SetParam(target);
            _selectBase.EnableFooterOKButton();
        }
        else
        {
            _weaponInformation.UpdateEmpty();
            _selectBase.DisableFooterOKButton();
        }
    }

    void BaseWeaponCellUpdateCallback(WeaponCellView cell)
    {
        var isSelected =
            Model.TargetWeaponData is { UserWeaponId.Length: > 0 } target && target.UserWeaponId == cell.WeaponData.UserWeaponId;
        if (isSelected || cell.IsSelected)
            cell.IsSelected = isSelected;
    }

    void CellLongTapped(WeaponCellView cell) => ExecuteWeaponLImitBreakShowWeaponDetail(cell.WeaponData);

    protected override void IsBaseSortedChanged(bool value)
    {
        if (!value)
            return;
        _selectBase.SetWeaponPositionMap(Model.BaseSortkey);
        Model.IsBaseSorted = false;
    }

    // ---- its copies

    int GetSelectedMaterialCount() => Model.SelectedMaterialWeapons.Count;

    int CalculateSelectableMaterialCount() => VeltoCommonSetting.weapon.MAX_LIMIT_BREAK - (Model.TargetWeaponData?.LimitBreak ?? 0);

    void FinishSelectBase()
    {
        ExecuteWeaponLimitBreakSelectBaseEnd();
        _selectMaterial.SetActive(true);
        _selectMaterial.Init(
            [.. Model.MaterialCandidateWeapons],
            [.. Model.SelectedMaterialWeapons],
            Model.MaterialSortkey,
            MaterialCellSelected,
            CellLongTapped,
            MaterialWeaponCellUpdateCallback
        );
        _selectMaterial.SetFooterDelegate(
            ExecuteWeaponLimitBreakShowConfirmPopup,
            ExecuteWeaponLimitBreakShowMaterialSortPopup,
            BackToSelectBaseFromMaterial
        );
        _selectMaterial.UpdateGoldDisplay(Model.RequiredGold, Model.CurrentGold);
        Run(_slider.ChangeSlideContent(_selectBase.Object, _selectMaterial.Object, MoveToLeft: true, _selectMaterial.Show));
        UpdateSelectedMaterialInformation();
    }

    void MaterialCellSelected(WeaponCellView cell)
    {
        if (cell.IsDisabled)
            return;
        if (cell.IsSelected)
        {
            cell.IsSelected = false;
            ExecuteWeaponLimitBreakMaterialCellDeselect(cell.WeaponData);
        }
        else if (GetSelectedMaterialCount() < CalculateSelectableMaterialCount())
        {
            cell.IsSelected = true;
            ExecuteWeaponLimitBreakMaterialCellSelect(cell.WeaponData);
        }
        else
            return;
        UpdateSelectedMaterialInformation();
    }

    void MaterialWeaponCellUpdateCallback(WeaponCellView cell)
    {
        cell.IsSelected = IsChosen(cell.WeaponData);
        var isFull = GetSelectedMaterialCount() >= CalculateSelectableMaterialCount();
        cell.IsDisabled = cell.WeaponData.IsLock || (isFull && !cell.IsSelected);
    }

    bool IsChosen(IUserWeaponData weapon)
    {
        var chosen = Model.SelectedMaterialWeapons;
        for (var i = 0; i < chosen.Count; i++)
            if (chosen[i].UserWeaponId == weapon.UserWeaponId)
                return true;
        return false;
    }

    void UpdateSelectedMaterialInformation()
    {
        if (Model.TargetWeaponData is not { } target)
            return;
        var chosen = GetSelectedMaterialCount();
        var possible = CalculateSelectableMaterialCount();
        _selectMaterial.GrayoutWeaponList(chosen >= possible);
        if (chosen == 0)
        {
            _weaponInformation.UpdateDescription(I18nHelper.Get("WEAPON_MATERIAL_SELECT_DIRECTION"));
            _selectMaterial.DisableFooterOKButton();
            _selectMaterial.UpdateGoldDisplay(0, Model.CurrentGold);
            _weaponInformation.UpdateLevelContainer(target, (IUserWeaponData?)null);
            return;
        }
        _weaponInformation.UpdateDescription(
            $"{I18nHelper.Get("WEAPON_SELECT_INFORMATION")} [<color=#ff9c00>{chosen}</color> / {possible}]"
        );
        _selectMaterial.UpdateGoldDisplay(Model.RequiredGold, Model.CurrentGold);
        if (Model.CurrentGold < Model.RequiredGold)
        {
            _weaponInformation.UpdateDescription(I18nHelper.Get("MATERIAL_GOLD_IS_DEFICIENT"));
            _selectMaterial.DisableFooterOKButton();
        }
        else
            _selectMaterial.EnableFooterOKButton();
        _weaponInformation.UpdateLevelContainer(target, Model.ExpectedWeaponData);
    }

    protected override void IsMaterialSortedChanged(bool value)
    {
        if (!value)
            return;
        _selectMaterial.UpdateWeaponList([.. Model.MaterialCandidateWeapons], [.. Model.SelectedMaterialWeapons], Model.MaterialSortkey);
        Model.IsMaterialSorted = false;
    }

    void BackToSelectBaseFromMaterial()
    {
        _weaponInformation.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
        ShowTarget();
        _selectBase.SetActive(true);
        Run(_slider.ChangeSlideContent(_selectMaterial.Object, _selectBase.Object, MoveToLeft: false, null));
    }

    // While one page slides in for the other, both are there, and the key does nothing.
    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        Model.IsBackButtonPressed = false;
        if (_show.IsPlaying || _selectBase.Object.Active == _selectMaterial.Object.Active)
            return;
        if (_selectBase.Object.Active)
            _selectBase.OnBackButtonClick();
        else
            _selectMaterial.OnBackButtonClick();
    }

    // ---- the show

    protected override void AnimationDataChanged(CultivationAnimationData? value)
    {
        if (value is not null)
            Run(StartAnimation(value));
    }

    async Routine StartAnimation(CultivationAnimationData data)
    {
        await _show.Play(data, _uiContents, ExecuteWeaponLimitBreakAnimationStart);
        await _show.ShowLogo(_limitBreakLogo, SEAudioDefine.ENHANCE_SUCCESS);
        ExecuteWeaponLimitBreakAnimationEnd();
    }

    protected override void IsAnimationEndChanged(bool value)
    {
        if (!value)
            return;
        _show.End();
        _selectBase.SetWeaponPositionMap(Model.BaseSortkey);
        BackToSelectBaseFromMaterial();
        Model.IsAnimationEnd = false;
    }
}
