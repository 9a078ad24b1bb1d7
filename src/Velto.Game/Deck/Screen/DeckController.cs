namespace Velto;

/// <summary>Turns the pages of the player's decks, and saves, copies and recommends them.</summary>
/// <remarks>Changes to one slot: DeckController.Editing.cs. The deck that is shown when the player leaves is saved by the shell.</remarks>
public partial class DeckController : DeckControllerBase
{
    const int DECK_IN_USE = -1;

    static DeckEditWork Work => WorkManager.DeckEditWork;

    public DeckViewModel? Deck => DeckViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<DeckSaveEvent>().Subscribe(DeckSaveEventHandler);
    }

    protected override Routine OnLoadContent()
    {
        Work.Init(DECK_IN_USE);
        Work.SetDeckCurrentCharacterSlot(0);
        if (Deck is { } deck)
        {
            deck.DeckType = DeckType.Top;
            Show(deck, DeckType.Top);
        }
        return Routine.Done;
    }

    protected override void SetCurrentDeckIndex(DeckViewModel viewModel, int arg) => ShowStoredDeck(viewModel, arg);

    /// <summary>Drops what was not saved.</summary>
    static void ShowStoredDeck(DeckViewModel deck, int index)
    {
        Work.ChangeNextDeck(index);
        Show(deck, deck.DeckType);
    }

    static void RefreshTopCharacter(DeckViewModel deck)
    {
        ShowStoredDeck(deck, Work.DeckIndex);
        deck.IsRefreshDeckTopCharacter = true;
    }

    protected override void CreateBgTexture(DeckViewModel viewModel, Action<Texture> arg) =>
        Publish(new BlurBgCreateRequestEvent { callback = arg });

    protected override void ContentBack(ContentViewModel viewModel)
    {
        if (Deck is { DeckType: not DeckType.Top } deck)
            deck.BackContent = true;
        else
            BackToHome();
    }

    // ---- saving

    protected override void SaveCurrentDeck(DeckViewModel viewModel) =>
        ExecuteSaveCurrentDeck(() => viewModel.IsSavedCurrentDeck = true, isCopy: false);

    void DeckSaveEventHandler(DeckSaveEvent request)
    {
        if (GetViewModel<OutGameViewModel>() is { CurrentContentsType: OutGameContentsType.Deck })
            ExecuteSaveCurrentDeck(request.onComplete, isCopy: false);
        else
            request.onComplete?.Invoke();
    }

    /// <param name="onComplete">Only after success. After a failure the changes stay, and the next save sends them again.</param>
    public void ExecuteSaveCurrentDeck(Action? onComplete, bool isCopy)
    {
        StartRoutine(SaveAndGoOn());

        async Routine SaveAndGoOn()
        {
            if (await Save(isCopy))
                onComplete?.Invoke();
        }
    }

    async Routine<bool> Save(bool isCopy)
    {
        if (!Work.HasMembers)
            return true;
        if (!await Call((done, fail) => Work.ExecuteSaveDeck(Work.CurrentDeck, done, fail, OnMissionComplete, isCopy)))
            return false;
        if (Deck is { } deck)
            Show(deck, deck.DeckType);
        return true;
    }

    /// <summary>On the top, where nobody sees what is still to be saved, a change that is refused is taken back.</summary>
    async Routine<bool> SaveOrTakeBack(DeckViewModel deck, bool isCopy)
    {
        var isSaved = await Save(isCopy);
        if (!isSaved)
            ShowStoredDeck(deck, Work.DeckIndex);
        return isSaved;
    }

    protected override void ChangeLeader(DeckViewModel viewModel, int arg) => StartRoutine(Lead(viewModel, arg));

    async Routine Lead(DeckViewModel deck, int slot)
    {
        Work.ChangeLeader(slot);
        await SaveOrTakeBack(deck, isCopy: false);
        deck.IsRefreshDeckTopCharacter = true;
    }

    protected override void CopyDeck(DeckViewModel viewModel, int arg)
    {
        var body = I18nHelper.Get("PARTY_OVERWRITE_BODY", DeckNames.Of(arg), DeckNames.Of(viewModel.CurrentDeckIndex));
        ShowSimplePopup(
            I18nHelper.Get("PARTY_OVERWRITE_TITLE"),
            body,
            SimplePopupType.SIMPLE_TITLE,
            PopupFooterButtonType.CONFIRM_OK,
            () => StartRoutine(Copy(viewModel, arg))
        );
    }

    async Routine Copy(DeckViewModel deck, int source)
    {
        if (!Work.CopyDeck(source) || !Work.HasMembers)
        {
            ShowStoredDeck(deck, Work.DeckIndex);
            ShowCaution("PARTY_POPUP_BODY_ONE_UNIT_REQUIRED");
            return;
        }
        if (!await SaveOrTakeBack(deck, isCopy: true))
            return;
        var result = I18nHelper.Get("PARTY_OVERWRITE_RESULT");
        ShowSimplePopup("", result, SimplePopupType.SIMPLE_NO_TITLE, PopupFooterButtonType.CLOSE, null);
        deck.IsSavedCurrentDeck = true;
    }

    // ---- recommendations

    protected override void ShowRecommendPopup(DeckViewModel viewModel, Dictionary<DeckSettingTarget, bool> arg) =>
        PopupRequests.PublishPopup<DeckRecommendPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "DeckRecommendPopup";
                popup.TargetDic = arg;
                popup.DeckRecommend.Subscribe(_ =>
                    StartRoutine(ExecuteRecommend(popup.TargetDic, popup.ImportantPoint, popup.Attribute, popup.IsFixCharacter))
                );
            }
        );

    /// <summary>The page that is shown decides what is recommended, not the targets.</summary>
    public async Routine ExecuteRecommend(
        Dictionary<DeckSettingTarget, bool>? targetDic,
        DeckImportantPoint point,
        Attribute attr,
        bool isFixCharacter
    )
    {
        if (Deck is { DeckType: DeckType.Top } deck)
            await RecommendDeck(deck, point, attr, isFixCharacter);
        else if (
            Deck is { DeckType: DeckType.WeaponEdit } edited
            && await Call((done, fail) => Work.ExecuteWeaponRecommend(point, attr, done, fail, OnMissionComplete))
        )
            ShowWeapons(edited);
    }

    async Routine RecommendDeck(DeckViewModel deck, DeckImportantPoint point, Attribute attr, bool isFixCharacter)
    {
        var hasCandidates = true;
        var stays = true;
        var isSaved = await Call(Recommend, Fail);
        if (!hasCandidates)
        {
            await Wait.Until(() => GetViewModel<DeckRecommendPopupViewModel>() is null);
            ShowCaution("PARTY_POPUP_BODY_ONE_UNIT_REQUIRED");
        }
        else if (isSaved)
        {
            Show(deck, DeckType.Top);
            deck.IsRefreshRecommendDeckTop = true;
        }
        else if (TutorialVM is { Progress: TutorialProgress.DECK_EDIT } tutorial)
        {
            // The guide keeps all taps away until the page loads again, and then begins anew.
            tutorial.ExecuteSetDeckProgress(TutorialDeckProgress.START);
            if (stays)
                deck.IsRefreshRecommendDeckTop = true;
        }

        void Recommend(Action done, OnFail fail)
        {
            hasCandidates = Work.ExecuteDeckRecommend(point, attr, isFixCharacter, done, fail, OnMissionComplete);
            if (!hasCandidates)
                done();
        }

        void Fail(ErrorData error)
        {
            stays = ApiErrorUtility.GetErrorHandlingData(error) is null or { ErrorActionType: ErrorActionType.DO_ANY_PROCESSING };
            OnApiError(error);
        }
    }

    // ---- popups

    protected override void ShowCharacterDetailPopup(DeckViewModel viewModel, IUserCharacterData arg) => this.ShowCharacterDetailPopup(arg);

    protected override void ShowWeaponDetailPopup(DeckViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: true, closeWithLock: () => OnLockChanged(viewModel, arg));

    void OnLockChanged(DeckViewModel deck, IUserWeaponData weapon)
    {
        if (deck.DeckType == DeckType.Top)
            RefreshTopCharacter(deck);
        else if (deck.DeckType == DeckType.WeaponEdit)
        {
            Work.UpdateCurrentCharacterWeaponSlotFromMaster(weapon);
            RefreshVMCurrentCharacterWeaponData();
            deck.IsRefreshWeaponList = true;
        }
    }

    /// <param name="onPopupClosed">Not when it was cancelled.</param>
    public void ShowSimplePopup(
        string title,
        string body,
        SimplePopupType type,
        PopupFooterButtonType buttonType,
        Action? onPopupClosed,
        bool disableCloseButton = false
    ) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = title;
                data.BodyText = body;
                data.SimplePopupType = type;
                data.ButtonType = buttonType;
                data.DisableCloseButton = disableCloseButton;
            },
            onClose: canceled =>
            {
                if (!canceled)
                    onPopupClosed?.Invoke();
            }
        );

    /// <param name="onAccepted">Makes it a question.</param>
    void ShowCaution(string bodyKey, Action? onAccepted = null) =>
        ShowSimplePopup(
            "",
            I18nHelper.Get(bodyKey),
            SimplePopupType.SIMPLE_CAUTION,
            onAccepted is null ? PopupFooterButtonType.OK : PopupFooterButtonType.CONFIRM_OK,
            onAccepted,
            disableCloseButton: true
        );
}
