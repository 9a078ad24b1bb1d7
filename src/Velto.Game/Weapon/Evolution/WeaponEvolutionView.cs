/*
 * Draws the evolution screen and turns taps into commands on the view model. The commands are
 * answered through the model's properties: some are read right after a command, others arrive in
 * the Changed methods. Choosing a cell updates the weapon's panel, the price and the OK button.
 * AnimationData starts the show, and IsAnimationEnd ends it, redraws the list and empties the
 * panel.
 */
namespace Velto;

/// <summary>The chosen weapon and what its evolution costs, above all that can evolve. Plays the show after a success.</summary>
public class WeaponEvolutionView : WeaponEvolutionViewBase, ICultivationFooterDelegate
{
    const string DIRECTION = "WEAPON_EVOLUTION_SELECT_DIRECTION";

    [Scene]
    WeaponCultivationInformation _weaponInformation;

    [Scene]
    CultivationFooterView _footer;

    [Scene]
    CultivationConsumptionHolder _consumptionHolder;

    [Scene]
    WeaponEvolutionSelectBase _selectBase;

    [Scene]
    GrowthShow _show;

    [Scene]
    Sprite _evolutionLogo;

    [Scene]
    SceneObject _requiredGoldPanelAnchor,
        _uiContents;

    /// <summary>
    /// Created in OnLoadContentView; the methods that write the price need it to exist.
    /// </summary>
    LabeledNumber _requiredGoldPanel = null!;

    WeaponEvolutionViewModel Model => WeaponEvolution!;

    protected override async Routine OnLoadContentView()
    {
        // Not awaited, so the screen is built while the tutorial is still talking.
        Run(StartTutorial());
        _footer.Setup(this, Model.Sortkey);
        _footer.EnableFilterButton();
        _requiredGoldPanel = CommonUIFactory.Instance.CreateSmallLabeledNumber(
            _requiredGoldPanelAnchor,
            I18nHelper.Get("REQUIRED"),
            LabelType.GOLD
        );
        // Must precede SetWeaponPositionMap, which already asks for the lists through the delegate
        // given here.
        _selectBase.Init(
            GetDisplayWeaponList,
            cell => UpdateCellSelectedInfo(cell.WeaponData),
            cell => ExecuteWeaponEvolutionShowWeaponDetail(cell.WeaponData)
        );
        _selectBase.SetWeaponPositionMap(Model.Sortkey);
        // Starts from the empty state; a weapon that was chosen before the screen opened is then
        // marked on top of it.
        ClearSelectedInfo();
        if (Model.TargetWeaponData is { } target)
            UpdateCellSelectedInfo(target);
        await Wait.Frame;
    }

    static async Routine StartTutorial()
    {
        // Leaves when there is no tutorial view or when this part was seen before.
        if (TutorialView.Instance is not { } guide || !guide.IsFirstTime(TutorialProgress.EVOLUTION))
            return;
        await guide.Say("TUTORIAL_EVOLUTION_0", "TUTORIAL_EVOLUTION_1");
        // Recorded only after both lines were said, so a tutorial cut short isn't marked as
        // finished.
        guide.ExecuteFinishProgress(TutorialProgress.EVOLUTION);
    }

    // ---- the list

    List<IUserWeaponData> GetDisplayWeaponList(WeaponPosition position) =>
        position switch
        {
            WeaponPosition.ALL => Model.AllWeaponTargetCandidates,
            WeaponPosition.ATTACK => Model.AttackWeaponTargetCandidates,
            WeaponPosition.DEFENSE => Model.DefenceWeaponTargetCandidates,
            WeaponPosition.ACCESSORY => Model.AccessoryWeaponTargetCandidates,
            WeaponPosition.BIO => Model.BioWeaponTargetCandidates,
            _ => null,
        } ?? [];

    protected override void IsSortedChanged(bool value)
    {
        // Resetting the flag at the end is a change too; this check ignores it.
        if (!value)
            return;
        _selectBase.SetWeaponPositionMap(Model.Sortkey);
        _footer.ChangeSortButtonLabel(Model.Sortkey);
        Model.IsSorted = false;
    }

    // ---- the chosen weapon and its price

    void UpdateCellSelectedInfo(IUserWeaponData weapon)
    {
        // Must run first: the controller answers by writing the preview, price and gold that the
        // lines below read.
        ExecuteWeaponEvolutionBaseCellSelect(weapon);
        _weaponInformation.SetParam(weapon);
        if (Model.ExpectedWeaponData is { } expected)
            _weaponInformation.UpdateParamBox(expected, weapon);
        // Three cases: no preview means no evolution, a preview with CanEvolution means ready, and
        // a preview without it means something is short.
        Describe(
            Model.ExpectedWeaponData is null ? "NOT_EVOLUTION"
            : weapon.CanEvolution ? "WEAPON_GROWTH_READY"
            : "WEAPON_GROWTH_SHORT"
        );
        _requiredGoldPanel.SetNumber(Model.RequiredEnd);
        // Red only when the gold falls short: 500 against a price of 800 is red, 800 against 800
        // stays white.
        _requiredGoldPanel.SetNumTextColor(Model.CurrentEnd < Model.RequiredEnd ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White);
        _selectBase.CurrentSelectedCellID = weapon.UserWeaponId;
        UpdateOKButton();
    }

    void ClearSelectedInfo()
    {
        _weaponInformation.UpdateEmpty();
        Describe(DIRECTION);
        _requiredGoldPanel.SetNumber(0);
        _requiredGoldPanel.SetNumTextColor(Color.White);
        // Null matches no cell, so the mark disappears from the list.
        _selectBase.CurrentSelectedCellID = null;
        UpdateOKButton();
    }

    void Describe(string key) => _weaponInformation.UpdateDescription(I18nHelper.Get(key));

    void UpdateOKButton()
    {
        // False for a missing target as well as for one that can't evolve now, so both disable the
        // button.
        if (Model.TargetWeaponData is { CanEvolution: true })
            _footer.EnableOKButton();
        else
            _footer.DisableOKButton();
    }

    protected override void ConsumptionItemsChanged(List<IUserItemData>? value)
    {
        // Emptied first, so that the items of the previous weapon don't remain beside the new
        // ones.
        _consumptionHolder.SetConsumptionItemsEmpty();
        _consumptionHolder.SetConsumptionItems(value, ExecuteWeaponEvolutionShowItemDetail);
        _consumptionHolder.Centre();
    }

    // ---- the buttons

    public void OnOKButtonClick() => ExecuteWeaponEvolutionShowConfirmPopup();

    public void OnFilterButtonClick() => ExecuteWeaponEvolutionShowSortPopup();

    public void OnBackButtonClick() => ExecuteWeaponEvolutionBackToMenu();

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        // Reset before acting, so that the next press is a change again. A press during the show
        // is used up here without leaving the screen.
        Model.IsBackButtonPressed = false;
        if (!_show.IsPlaying)
            OnBackButtonClick();
    }

    // ---- the show

    protected override void AnimationDataChanged(CultivationAnimationData? value)
    {
        // Clearing the data starts nothing.
        if (value is not null)
            Run(PlayShow(value));
    }

    async Routine PlayShow(CultivationAnimationData data)
    {
        // The start command is handed to the show, which closes the loading screen through it. The
        // logo waits for the show, and the end command, which opens the result popup, waits for
        // the logo.
        await _show.Play(data, _uiContents, ExecuteWeaponEvolutionAnimationStart);
        await _show.ShowLogo(_evolutionLogo, SEAudioDefine.ENHANCE_SUCCESS);
        ExecuteWeaponEvolutionAnimationEnd();
    }

    protected override void IsAnimationEndChanged(bool value)
    {
        if (!value)
            return;
        // Runs once the result popup is closed. The list is drawn again because the evolution
        // changed the candidates, and the panel is emptied after it.
        _show.End();
        _selectBase.SetWeaponPositionMap(Model.Sortkey);
        ClearSelectedInfo();
        Model.IsAnimationEnd = false;
    }
}
