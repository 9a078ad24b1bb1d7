namespace Velto;

/// <summary>Decides which of the ways to grow a weapon are offered.</summary>
public class WeaponDetailPopupView : WeaponDetailPopupViewBase
{
    [Scene]
    WeaponDetailPopup _detailPopup;

    [Scene]
    Template<LiberatableCheckPopup> _liberatableCheckPopupTemplate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (WeaponDetailPopup is { UserWeapon: { } weapon } popup)
        {
            SetupTitle(WeaponCategoryUtil.GetCategoryString(weapon.Category) ?? weapon.Name);
            _detailPopup.Setup();
            _detailPopup.UpdateData(weapon);
            SetupButtons(popup, weapon);
        }
        return base.CreatePopup(data);
    }

    void SetupButtons(WeaponDetailPopupViewModel popup, IUserWeaponData weapon)
    {
        var canGrow = popup is { IsUserWeapon: true, IsWarehouse: false };
        Offer(_detailPopup.EnhanceButton, OutGameContentsType.WeaponEnhance, canGrow && popup.CanEnhance);
        Offer(_detailPopup.LimitBreakButton, OutGameContentsType.WeaponLimitBreak, canGrow && popup.CanLimitBreak);
        Offer(_detailPopup.EvolutionButton, OutGameContentsType.WeaponEvolution, canGrow && popup.CanEvolution);
        Offer(_detailPopup.EvolveTreeButton, OutGameContentsType.SkillTree, true).Active =
            canGrow && SkillTreeNodeUtils.HasTree(weapon.Rarity);
        Offer(_detailPopup.DissolveButton, OutGameContentsType.WeaponDissolve, true).Active = !popup.IsWarehouse;
        _detailPopup.lockIcon.SetButtonAction(ExecuteWeaponDetailLock);
        _detailPopup.lockIcon.Object.Active = popup.HasLockIcon;

        var isLiberated = !popup.CanLiberate && weapon.Liberation == VeltoCommonSetting.weapon.MAX_LIBERATION;
        _detailPopup.LiberationButton.OnClickHandler = popup.CanLiberate ? ExecuteWeaponDetailLiberateButtonClicked : ExplainLiberation;
        _detailPopup.LiberationButton.Object.Active = canGrow && popup.IsSetLiberate && !isLiberated;
        _detailPopup.LiberatedIcon.Active = canGrow && popup.IsSetLiberate && isLiberated;
        _detailPopup.SetActiveFooter(popup.IsUserWeapon);
        _detailPopup.SetActiveCaution(popup.IsLvMaxParameter);
        if (!popup.IsUserWeapon)
            SetSize(_bg.Object.Size - new Vector2(0, 110));
    }

    SceneObject Offer(VeltoButtonBase button, OutGameContentsType content, bool isEnabled)
    {
        button.OnClickHandler = () => ExecuteWeaponDetailFooterButtonClicked(content);
        if (!isEnabled)
            button.DisableTap();
        return button.Object;
    }

    void ExplainLiberation()
    {
        var note = _liberatableCheckPopupTemplate.Create(_detailPopup.LiberatableCheckPopupContainer);
        note.Setup();
        note.Show();
    }

    protected override void IsLockChanged(bool isLock)
    {
        if (WeaponDetailPopup is not { IsUserWeapon: true })
            return;
        _detailPopup.lockIcon.UpdateData(isLock);
        _detailPopup.lockIcon.EnableSwitch();
        if (isLock)
            _detailPopup.DissolveButton.DisableTap();
        else
            _detailPopup.DissolveButton.EnableTap();
    }

    protected override void OnStartPopup() => _detailPopup.LoadImages();
}
