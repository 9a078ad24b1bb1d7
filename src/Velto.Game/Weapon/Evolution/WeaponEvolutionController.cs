/*
 * Links the evolution screen to the Work that holds its state: commands from the view change the
 * Work, and the results are copied to the view model, which the view reads. Loading and choosing a
 * weapon both end in ShowChoice. Evolving runs from the confirm popup through the call to
 * AnimationData, which starts the show. The view then reports the end of the show, the result
 * popup opens, and closing it sets the flag that lets the view clean up.
 */
namespace Velto;

/// <summary>Carries the state of the Work to the screen, asks before a weapon evolves, and tells the result.</summary>
public class WeaponEvolutionController : WeaponEvolutionControllerBase
{
    static WeaponEvolutionWork Work => WorkManager.WeaponEvolutionWork;

    /// <summary>
    /// Null when there is no such screen, so the methods that aren't handed a view model check it
    /// first.
    /// </summary>
    WeaponEvolutionViewModel? WeaponEvolution => WeaponEvolutionViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponSortPopupCloseEvent>().Subscribe(WeaponSortPopupCloseEventHandler);
    }

    protected override Routine OnLoadContent()
    {
        // Data of another type, or none at all, falls through the cast to an empty id.
        WorkInit((WeaponEvolution?.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId ?? "");
        this.PublishHideHeaderEvent();
        return base.OnLoadContent();
    }

    void WorkInit(string userWeaponId)
    {
        // The Work is set up even without a screen; only the copying needs one.
        Work.Init(userWeaponId);
        if (WeaponEvolution is not { } screen)
            return;
        screen.Sortkey = Work.TargetWeaponFilter.SortKey;
        ReloadWeaponPositionMap(screen);
        ShowChoice(screen);
    }

    /// <summary>
    /// Copies weapon, items, price, gold and preview in one go, so that the screen doesn't mix the
    /// price of one weapon with the preview of another.
    /// </summary>
    static void ShowChoice(WeaponEvolutionViewModel screen)
    {
        screen.TargetWeaponData = Work.TargetWeapon;
        screen.ConsumptionItems = Work.MaterialItemList;
        screen.RequiredEnd = Work.RequiredGold;
        screen.CurrentEnd = Work.GetCurrentGold();
        screen.ExpectedWeaponData = Work.ExpectedWeaponData;
    }

    static void ReloadWeaponPositionMap(WeaponEvolutionViewModel screen)
    {
        screen.AllWeaponTargetCandidates = Work.AllWeaponTargetCandidates;
        screen.AttackWeaponTargetCandidates = Work.AttackWeaponTargetCandidates;
        screen.DefenceWeaponTargetCandidates = Work.DefenceWeaponTargetCandidates;
        screen.AccessoryWeaponTargetCandidates = Work.AccessoryWeaponTargetCandidates;
        screen.BioWeaponTargetCandidates = Work.BioWeaponTargetCandidates;
    }

    /// <summary>
    /// Only raises a flag, because the view knows whether the show is playing and ignores the
    /// button while it is.
    /// </summary>
    protected override void ContentBack(ContentViewModel viewModel) => WeaponEvolution?.IsBackButtonPressed = true;

    protected override void WeaponEvolutionBackToMenu(WeaponEvolutionViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });

    // ---- choosing

    protected override void WeaponEvolutionBaseCellSelect(WeaponEvolutionViewModel viewModel, IUserWeaponData arg)
    {
        // Rejects a null weapon as well as one whose id is null or empty.
        if (arg is not { UserWeaponId.Length: > 0 })
            return;
        // The Work must change first, since ShowChoice reads the new price and preview from it.
        Work.SetTargetWeapon(arg.UserWeaponId);
        ShowChoice(viewModel);
    }

    protected override void WeaponEvolutionShowWeaponDetail(WeaponEvolutionViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    protected override void WeaponEvolutionShowItemDetail(WeaponEvolutionViewModel viewModel, IUserItemData arg) =>
        this.ShowItemDetailPopup(arg, ItemDetailPopupType.MATERIAL);

    protected override void WeaponEvolutionShowSortPopup(WeaponEvolutionViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "WeaponSortPopup";
                popup.FromContentType = WeaponSortContentType.WEAPON_EVOLUTION;
            }
        );

    void WeaponSortPopupCloseEventHandler(WeaponSortPopupCloseEvent chosen)
    {
        // Sort events that belong to another kind of weapon list are ignored.
        if (chosen.contentType != WeaponSortContentType.WEAPON_EVOLUTION || WeaponEvolution is not { } screen)
            return;
        Work.ExecuteTargetCandidateSort(chosen.attrList, chosen.sortKey, chosen.sortType);
        screen.Sortkey = chosen.sortKey;
        ReloadWeaponPositionMap(screen);
        // Set last: it makes the view redraw at once from the sort key and lists written above.
        screen.IsSorted = true;
    }

    // ---- evolving

    protected override void WeaponEvolutionShowConfirmPopup(WeaponEvolutionViewModel viewModel) => StartRoutine(Evolve(viewModel));

    async Routine Evolve(WeaponEvolutionViewModel screen)
    {
        // Without consent nothing is sent and the screen stays as it is.
        if (await this.Agree<WeaponEvolutionConfirmPopupViewModel>(Describe, static () => Work.WarningList))
            await APIExecuteAndAnimation(screen);

        void Describe(WeaponEvolutionConfirmPopupViewModel popup, GenericPopupData frame)
        {
            frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            popup.Id = "WeaponEvolutionConfirmPopup";
            // Items and price are those on the screen, while the gold is asked of the Work again
            // when the popup is described.
            popup.MaterialItems = screen.ConsumptionItems;
            popup.RequiredEnd = screen.RequiredEnd;
            popup.CurrentEnd = Work.GetCurrentGold();
        }
    }

    async Routine APIExecuteAndAnimation(WeaponEvolutionViewModel screen)
    {
        // On failure the loading screen is closed here. On success it stays until
        // WeaponEvolutionAnimationStart, so that it covers the gap before the show.
        this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.BEFORE_WEAPON_EVOLUTION, msg: "");
        if (await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete)))
            APIExecuteAfterTask(screen);
        else
            this.PublishLoadingEndEvent();
    }

    static void APIExecuteAfterTask(WeaponEvolutionViewModel screen)
    {
        ShowChoice(screen);
        ReloadWeaponPositionMap(screen);
        // Comes last because it starts the show; choice and lists already hold the new state by
        // then.
        screen.AnimationData = Work.AnimationData;
    }

    protected override void WeaponEvolutionAnimationStart(WeaponEvolutionViewModel viewModel)
    {
        this.PublishLoadingEndEvent();
        this.PublishHideFooterEvent();
    }

    protected override void WeaponEvolutionAnimationEnd(WeaponEvolutionViewModel viewModel)
    {
        // Undoes the hiding done when the show began, before the popup opens.
        this.PublishShowFooterEvent();
        ShowResultPopup(viewModel);
    }

    /// <summary>
    /// Both weapons come from the Work's AnimationData, since the screen's target has already been
    /// replaced. Closing the popup sets IsAnimationEnd, on which the view ends the show.
    /// </summary>
    void ShowResultPopup(WeaponEvolutionViewModel screen) =>
        PopupRequests.PublishPopup<WeaponEvolutionResultPopupViewModel>(
            Kernel,
            static (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "WeaponEvolutionResultPopup";
                popup.AfterApiWeaponData = Work.AnimationData?.afterWeaponData;
                popup.BeforeApiWeaponData = Work.AnimationData?.beforeWeaponData;
            },
            onClose: (_, _) => screen.IsAnimationEnd = true
        );
}
