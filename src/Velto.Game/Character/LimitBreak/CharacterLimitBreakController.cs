namespace Velto;

/// <summary>Carries the Work's state to the screen, asks before the limit is broken, and tells the result.</summary>
public class CharacterLimitBreakController : CharacterLimitBreakControllerBase
{
    static CharacterLimitbreakWork Work => WorkManager.CharacterLimitBreakWork;

    public CharacterLimitBreakViewModel? CharacterLimitBreak => CharacterLimitBreakViewModelManager.Last;

    protected override Routine OnLoadContent()
    {
        WorkInit((CharacterLimitBreak?.InitSubContentData as CharacterLimitBreakSubcontentData)?.characterId ?? "");
        this.PublishHideHeaderEvent();
        return base.OnLoadContent();
    }

    void WorkInit(string charaId)
    {
        Work.Init(charaId);
        CharacterLimitBreak?.Sortkey = Work.CharacterListFilter.SortKey;
        RefleshViewModel();
    }

    void RefleshViewModel()
    {
        if (CharacterLimitBreak is not { } screen)
            return;
        ShowTarget(screen);
        screen.CharaLimitBreakCandidates = Work.TargetCandidateCharacterList;
        screen.CurrentGold = Work.GetCurrentGold();
    }

    static void ShowTarget(CharacterLimitBreakViewModel screen)
    {
        screen.ExpectedCharaData = Work.ExpectedCharaData; // first: the view reads it when the target changes
        screen.TargetCharaData = Work.TargetCharacter;
        screen.Consumptionitems = Work.MaterialItemList;
        screen.RequiredGold = Work.UseGold;
    }

    protected override void ContentBack(ContentViewModel viewModel) => CharacterLimitBreak?.IsBackButtonPressed = true;

    protected override void CharaLimitBreakBackToMenu(CharacterLimitBreakViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });

    // ---- choosing

    protected override void CharaLimitBreakBaseCellSelect(CharacterLimitBreakViewModel viewModel, CharacterLimitBreakCharacterData arg)
    {
        if (arg?.CharaData is not { CharacterId.Length: > 0 } character)
            return;
        Work.SetTargetCharacter(character.CharacterId);
        ShowTarget(viewModel);
    }

    protected override void CharaLimitBreakShowCharaDetail(CharacterLimitBreakViewModel viewModel, CharacterLimitBreakCharacterData arg) =>
        this.ShowCharacterDetailPopup(arg.CharaData);

    protected override void CharaLimitBreakShowItemDetail(CharacterLimitBreakViewModel viewModel, IUserItemData arg) =>
        this.ShowItemDetailPopup(arg, ItemDetailPopupType.MATERIAL);

    protected override void CharaLimitBreakShowSortPopup(CharacterLimitBreakViewModel viewModel) =>
        PopupRequests.PublishPopup<CharacterCommonSortPopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "CharacterCommonSortPopup";
                popup.FromContentType = CharacterCommonSortContentType.CHARACTER_LIMIT_BREAK;
                popup.Filter = new();
            },
            onClose: (popup, canceled) =>
            {
                if (canceled || popup.Filter is not { } filter)
                    return;
                Work.ExecuteTargetCandidateCharacterSort(filter.Attributes, filter.Skills, filter.SortKey, filter.SortType);
                viewModel.Sortkey = filter.SortKey;
                viewModel.CharaLimitBreakCandidates = Work.TargetCandidateCharacterList;
            }
        );

    // ---- breaking

    protected override void CharaLimitBreakShowConfirmPopup(CharacterLimitBreakViewModel viewModel) =>
        PopupRequests.PublishPopup<CharacterLimitBreakConfirmPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                popup.Id = "CharacterLimitBreakConfirmPopup";
                popup.ConsumptionItems = viewModel.Consumptionitems;
                popup.RequiredGold = viewModel.RequiredGold;
                popup.CurrentGold = Work.GetCurrentGold();
            },
            onClose: (_, canceled) =>
            {
                if (!canceled)
                    StartRoutine(APIExecuteAndAnimation());
            }
        );

    async Routine APIExecuteAndAnimation()
    {
        this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.BEFORE_CHARACTER_LIMIT_BREAK, msg: "");
        if (await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete)))
            APIExecutedAfterTask();
        else
            this.PublishLoadingEndEvent();
    }

    void APIExecutedAfterTask()
    {
        this.PublishLoadingEndEvent();
        if (CharacterLimitBreak is not { } screen)
            return;
        this.PublishConnectingStartEvent(); // keeps taps away until the show has taken over
        RefleshViewModel();
        screen.AfterApiCharacterData = Work.AfterCharaForAnimation;
        screen.BeforeApiCharacterData = Work.BeforeCharaForAnimation;
        screen.IsAPIExecuted = true;
    }

    protected override void ShowLoading(CharacterLimitBreakViewModel viewModel, Action arg) => this.PublishConnectingStartEvent(arg);

    protected override void HideLoading(CharacterLimitBreakViewModel viewModel, Action arg) => this.PublishConnectingEndEvent(arg);

    protected override void CharaLimitBreakAnimationEnd(CharacterLimitBreakViewModel viewModel)
    {
        this.PublishConnectingEndEvent();
        ShowResultPopup();
    }

    void ShowResultPopup() =>
        PopupRequests.PublishPopup<CharacterLimitBreakResultPopupViewModel>(
            Kernel,
            static (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "CharacterLimitBreakResultPopup";
                popup.AfterApiCharacterData = Work.AfterCharaForAnimation;
                popup.BeforeApiCharacterData = Work.BeforeCharaForAnimation;
            }
        );
}
