/*
 * Drives the first day as a chain of stories, battles and content screens, with a name popup and a
 * film between them. After the title, SwitchTutorialAfterTitle picks the entry from Progress.
 * Stories go on through the action given to StartStory, battles through ExitBattleTutorialEvent,
 * and content steps through the events subscribed in Setup or the overrides. Finish reports a step
 * and sets Progress to the following one; the Start method that comes next usually sets it again
 * to its own step. TutorialVM must therefore exist before a step is started.
 */
using Vessa;
using static Velto.GameState;
using static Velto.TutorialProgress;

namespace Velto;

/// <summary>Leads a new player through the first day: starts each step, tells the server of its end, and finds the place again after a restart.</summary>
/// <remarks>The last popups and the download of everything else: TutorialController.End.cs.</remarks>
public partial class TutorialController : TutorialControllerBase
{
    const string HELP_CONTENT_URL = "/help_list",
        HELP_GROUP_URL = "/help-terms1";

    static TutorialWork Work => WorkManager.TutorialWork;
    TutorialViewModel Tutorial => TutorialVM!;

    public override void Setup()
    {
        base.Setup();
        // With no view model the assignment is skipped and GetNextForcedTutorialProgress isn't
        // called at all, so the event changes nothing here.
        OnEvent<SetTutorialProgressEvent>().Subscribe(_ => TutorialVM?.Progress = Work.GetNextForcedTutorialProgress());
        OnEvent<ExitBattleTutorialEvent>().Subscribe(OnExitBattleTutorial);
        OnEvent<FinishTutorialProgressEvent>().Subscribe(finished => Finish(finished.progress));
    }

    // ---- where the player stands

    // A battle begins again with the story that leads to it, the name with the story that asks for it, the first quest with its party.
    protected override void SwitchTutorialAfterTitle(TutorialViewModel viewModel)
    {
        // The first matching case wins, so the ranges depend on both the numeric order of
        // TutorialProgress and the order of the cases: BATTLE2 passes the earlier cases, is taken
        // by "<= BATTLE2" and begins again at DECK_EDIT. A new step has to fit in both orders.
        switch (Tutorial.Progress)
        {
            case <= NONE:
                // ShowTermsPopup doesn't lift the loading cover itself, so it is done here;
                // StartPV lifts it on its own.
                this.PublishLoadingEndEvent();
                ShowTermsPopup(Tutorial);
                break;
            case <= BATTLE0:
                StartAdv0();
                break;
            case <= NAME_EDIT:
                StartAdv1();
                break;
            case PV:
                StartPV();
                break;
            case <= BATTLE1:
                StartAdv2();
                break;
            case ADV3:
                StartAdv3();
                break;
            case ENHANCE:
                StartEnhance();
                break;
            case EVOLVE_TREE:
                StartEvolveTree();
                break;
            case <= BATTLE2:
                StartDeckEdit();
                break;
            case ADV4:
                StartAdv4();
                break;
            case MISSION_GET:
                StartMissionGet();
                break;
            case END_HOME:
                StartEndHome();
                break;
            default:
                Log.Error("[tutorial] tutorial is end.");
                break;
        }
    }

    protected override void FinishProgress(TutorialViewModel viewModel, TutorialProgress arg) => Finish(arg);

    protected override void SetDeckProgress(TutorialViewModel viewModel, TutorialDeckProgress arg) => Tutorial.DeckProgress = arg;

    protected override void SetEnhanceProgress(TutorialViewModel viewModel, TutorialEnhanceProgress arg) => Tutorial.EnhanceProgress = arg;

    protected override void IsFirstTime(TutorialViewModel viewModel, TutorialFirstTimeCheckData arg) =>
        arg.onValidate?.Invoke(Work.IsFirstTimeAditionalTutorial(arg.progress));

    // Nobody waits for the answer: the next step that arrives makes up for one that is lost.
    void Finish(TutorialProgress step)
    {
        Work.ExecuteUpdateTutorialProgress(step, IgnoreApiError, OnMissionComplete);
        // Set without regard to the request's outcome. A Start method called after Finish
        // overwrites it with its own step, so Finish must come first.
        Tutorial.Progress = Work.GetNextProgress(step);
    }

    /// <summary>
    /// Only logs, so a failed report doesn't stop the player: the error code if there is one, else
    /// the message.
    /// </summary>
    static void IgnoreApiError(ErrorData? error) =>
        Log.Error("[tutorial] tutorial progress send error: " + (error?.ErrorResponse?.code ?? error?.ErrorMessage));

    /// <param name="stay">Runs when the player has read it, unless the failure has a way on of its own.</param>
    internal void ShowErrorAndStay(ErrorData? error, Action stay)
    {
        // A null error, or one without handling data, gives null and so passes stay on. For the
        // four kinds below stay is dropped: a DO_RETRY from the name request, for instance,
        // doesn't also reopen the name popup.
        var way = error is null ? null : ApiErrorUtility.GetErrorHandlingData(error)?.ErrorActionType;
        this.ShowApiError(
            error,
            way is ErrorActionType.DO_RETRY or ErrorActionType.TO_TITLE or ErrorActionType.TO_APP_STORE or ErrorActionType.RELOAD_CONTENT
                ? null
                : stay
        );
    }

    // ---- the terms, and what must be there for the first steps

    protected override void ShowTermsPopup(TutorialViewModel viewModel) =>
        PopupRequests.PublishPopup<TermsPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.OnClickTakeOver = ShowCodeInputPopup;
                popup.OnClickTermsWeb = ShowTermsWeb;
            },
            onClose: (_, _) => StartRoutine(StartPreDownLoad())
        );

    /// <summary>
    /// Closing this popup shows the terms again, as ShowTermsWeb does, so neither detour leads on;
    /// the download starts when the terms popup itself closes.
    /// </summary>
    void ShowCodeInputPopup() =>
        PopupRequests.PublishPopup<OptionPassCodeInputPopupViewModel>(
            Kernel,
            static (popup, _) => popup.Id = "PassCodeInputPopup",
            onClose: (_, _) => ShowTermsPopup(Tutorial)
        );

    void ShowTermsWeb() =>
        this.ShowSimpleWebViewPopup(
            VeltoUrlConfig.PAGE_URL + HELP_CONTENT_URL + HELP_GROUP_URL,
            I18nHelper.Get("TERMS_POPUP_TITLE"),
            () => ShowTermsPopup(Tutorial)
        );

    async Routine StartPreDownLoad()
    {
        VeltoActionLogUtil.TutorialPartialDLPackageLog(false);
        await Answer.To(shown =>
            this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.HOME, shown, I18nHelper.Get("LOADING_TUTORIAL_READY"))
        );
        List<string> names = [.. WorkManager.TitleWork.GetPreloadAssets().Union(WorkManager.TitleWork.GetPreloadTutorialAssets())];
        // The download takes out of its list what is here already, and those are in use too.
        var error = await Answer.Of<DownloadError?>(answered =>
            VeltoAssetManager.Instance.PreDownload([.. names], errors => answered(errors?.FirstOrDefault()), failure => answered(failure))
        );
        VeltoAssetManager.Instance.MarkAssetBundlesAsUsed(names);
        // Null means success: an absent or empty error list gives it too, and of several errors
        // just the first is kept.
        if (error is null)
        {
            VeltoActionLogUtil.TutorialPartialDLPackageLog(true);
            StartAdv0();
            return;
        }
        // The loading screen is ended before the error popup opens; a retry runs the routine from
        // its top and shows it again.
        this.PublishLoadingEndEvent();
        OpenAllAssetsDownloadErrorPopup(
            error,
            canceled =>
            {
                if (canceled)
                    GetViewModel<TitleViewModel>()?.State = TitleState.LOAD_NEXT_SCENE_PROCESS_ERROR;
                else
                    StartRoutine(StartPreDownLoad());
            }
        );
    }

    // ---- the steps, in their order

    void StartAdv0() => StartStory(ADV0, () => StartBattle0(Tutorial));

    protected override void StartBattle0(TutorialViewModel viewModel) => StartBattle(BATTLE0);

    void StartAdv1() => StartStory(ADV1, () => ShowNameInputPopup(Tutorial));

    protected override void ShowNameInputPopup(TutorialViewModel viewModel)
    {
        OutGameAudioManager.Instance.Live?.PlayBGM(OutGameAudioManager.OUTGAME_COMMON_BGM); // nothing else would before the film
        AskForName(null);
    }

    /// <summary>
    /// Takes the refused name to fill the field again, or null for the first try.
    /// </summary>
    void AskForName(string? refused) =>
        PopupRequests.PublishPopup<NameInputPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "NameInputPopup";
                popup.Name = refused;
            },
            onClose: (popup, _) =>
            {
                // Covers the screen while the request runs. StartPV lifts the cover on success and
                // OnNameError on failure, so a new way out of here must do it too.
                CoverScreen();
                WorkManager.ProfileWork.ExecuteChangeName(
                    popup.Name ?? "",
                    () =>
                    {
                        Finish(NAME_EDIT);
                        StartPV();
                    },
                    error => OnNameError(error, popup.Name),
                    OnMissionComplete
                );
            }
        );

    // The story is over and the popup closed: only asking again leads on.
    void OnNameError(ErrorData? error, string? name)
    {
        this.PublishLoadingEndEvent();
        ShowErrorAndStay(error, () => AskForName(name));
    }

    void StartPV()
    {
        Tutorial.Progress = PV;
        this.PublishLoadingEndEvent();
        TutorialView.Instance?.ShowMovie(
            TutorialMovieDefine.PV_PATH,
            () =>
            {
                CoverScreen();
                Finish(PV);
                StartAdv2();
            }
        );
    }

    void StartAdv2() => StartStory(ADV2, () => StartBattle1(Tutorial));

    protected override void StartBattle1(TutorialViewModel viewModel) => StartBattle(BATTLE1);

    void StartAdv3() => StartStory(ADV3, StartEnhance);

    void StartEnhance() => StartContent(ENHANCE, OutGameContentsType.CultivationMenu);

    void StartEvolveTree() => StartContent(EVOLVE_TREE, OutGameContentsType.SkillTree);

    void StartDeckEdit()
    {
        // Set before the screen loads, so a restart at BATTLE2, which leads here too, also begins
        // the party lesson at START.
        Tutorial.DeckProgress = TutorialDeckProgress.START;
        StartContent(DECK_EDIT, OutGameContentsType.Deck);
    }

    protected override void StartBattle2(TutorialViewModel viewModel) => StartBattle(BATTLE2);

    void StartAdv4() => StartStory(ADV4, StartMissionGet);

    void StartMissionGet() => StartContent(MISSION_GET, OutGameContentsType.Home);

    void StartEndHome() => StartContent(END_HOME, OutGameContentsType.Home);

    void OnExitBattleTutorial(ExitBattleTutorialEvent exit)
    {
        // Chosen before Finish, so a progress that is no battle throws before anything is
        // reported. BATTLE1, for example, gives StartAdv3.
        Action next = exit.progress switch
        {
            BATTLE0 => StartAdv1,
            BATTLE1 => StartAdv3,
            BATTLE2 => StartAdv4,
            _ => throw new ArgumentOutOfRangeException(nameof(exit), exit.progress, "This is no battle of the first day."),
        };
        Finish(exit.progress);
        // The tutorial battles are set to SOLO; OPEN is saved only once the last of them is over.
        if (exit.progress == BATTLE2)
            WorkManager.QuestWork.SaveAutoMatchingState(AutoMatchingType.OPEN);
        next();
    }

    // ---- the three kinds of step

    void StartStory(TutorialProgress step, Action next)
    {
        Tutorial.Progress = step;
        LoadADV(
            Tutorial,
            new()
            {
                advId = Work.GetQuestIdByProgress(step),
                onADVComplete = () =>
                {
                    // Comes before next: for ADV0, Finish sets the step after it and next then
                    // sets BATTLE0. In the other order Finish would write over the step just
                    // begun. After ADV1 next sets none, so Finish's value stays.
                    Finish(step);
                    next();
                },
            }
        );
    }

    protected override void LoadADV(TutorialViewModel viewModel, ADVInitSubContentData arg)
    {
        var story = new ContentChangeEvent { content = OutGameContentsType.ADV, nextSubContentData = arg };
        // Inside the menu scene an event is enough to open the story. From any other scene, such
        // as a battle, the menus must be loaded first, and the same event travels along as their
        // first content change.
        if (VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.OUTGAME_SCENE_NAME)
            Publish(story);
        else
            LoadMenus(story);
    }

    void StartBattle(TutorialProgress step)
    {
        Tutorial.Progress = step;
        var settings = new InGameSceneSettings
        {
            QuestId = Work.GetQuestIdByProgress(step),
            DeckId = Works.UserDeckDataManager.GetCurrentDeckData()?.DeckId,
            InGameType = InGameType.TUTORIAL,
            TutorialProgress = step,
            MatchingType = AutoMatchingType.SOLO,
        };
        ShowLoading(() => VeltoSceneManager.LoadInGameScene(settings));
    }

    /// <summary>
    /// Takes no next action, unlike StartStory: the step ends when a FinishTutorialProgressEvent, a
    /// SetTutorialProgressEvent or a call to an override such as FinishProgress moves Progress on.
    /// </summary>
    void StartContent(TutorialProgress step, OutGameContentsType content)
    {
        Tutorial.Progress = step;
        LoadMenus(new() { content = content });
    }

    void LoadMenus(ContentChangeEvent first) => ShowLoading(() => LoadOutGameScene(new() { firstContentChangeEvent = first }));

    /// <summary>
    /// The scene load given here runs as onTransitionCompleted, not at once, so nothing put after
    /// the call may rely on the new scene.
    /// </summary>
    void ShowLoading(Action onTransitionCompleted) =>
        Publish(
            new LoadingEvent
            {
                type = LoadingType.DOWNLOAD,
                withTips = true,
                tipsCategory = TipsCategory.OTHER,
                isGenericProgress = true,
                messageText = I18nHelper.Get("INGAME_READY_BATTLE"),
                onTransitionCompleted = onTransitionCompleted,
            }
        );

    /// <summary>
    /// Passes no callback and an empty text, so callers go on without waiting for the cover, unlike
    /// StartPreDownLoad.
    /// </summary>
    void CoverScreen() => this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.OTHER, null, "");

    // ---- what the guide asks for

    protected override void ShowLoader(TutorialViewModel viewModel) => this.PublishConnectingStartEvent();

    protected override void HideLoader(TutorialViewModel viewModel) => this.PublishConnectingEndEvent();

    /// <summary>
    /// Hands on the canceled flag unchanged, so arg gets true when the player decided against
    /// skipping.
    /// </summary>
    protected override void ShowMovieSkipPopup(TutorialViewModel viewModel, Action<bool> arg) =>
        PopupRequests.PublishPopup<LandscapePopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "SimplePopup";
                popup.PopupData = new SimplePopupData
                {
                    SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE,
                    ButtonType = PopupFooterButtonType.CONFIRM_OK,
                    BodyText = I18nHelper.Get("MOVIE_POPUP_SKIP_MESSAGE"),
                };
            },
            onClose: (_, canceled) => arg(canceled)
        );

    protected override void ShowTutorialTipsPopup(TutorialViewModel viewModel, TutorialTipsPoupData arg) =>
        PopupRequests.PublishPopup<TutorialTipsPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "TutorialTipsPopup";
                popup.Title = arg.title;
                // Each path serves twice, as the asset and, in upper case, as the text key:
                // "deck_1" looks up "DECK_1". The invariant form keeps the key the same in every
                // culture; a Turkish one would turn i into a dotted capital.
                popup.BannerDatas =
                [
                    .. arg.imagePaths.Select(static path => new BannerData
                    {
                        AssetId = path,
                        Title = I18nHelper.Get(path.ToUpperInvariant()),
                    }),
                ];
            },
            onClose: (_, _) => arg.onClose?.Invoke()
        );
}
