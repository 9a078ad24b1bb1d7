using Marlo;
using Vessa;
using static Velto.GameState;

namespace Velto.App;

/// <summary>Brings the player from the first tap into the game: login, the game's content, what must be downloaded, and the place where the player left off.</summary>
/// <remarks>What can go wrong: TitleController.Popups.cs. The buttons beside the start: TitleController.Menu.cs and TitleController.Migration.cs.</remarks>
public partial class TitleController : BaseController
{
    TitleViewModel? Title => GetViewModel<TitleViewModel>();

    protected override void OnLoadedTitleScene(TitleSceneSettings? settings)
    {
        PublishConnectingEndEvent();
        PublishLoadingEndEvent();
        PublishEnableInteractableEvent(); // a failure may have ended the last scene in the middle of anything
        if (Title is not { } title)
            return;
        title.LoadNextScene.Subscribe(_ => Run(LoadNextScene())).EndWith(this);
        title.ClearCache.Subscribe(_ => Run(ClearCache())).EndWith(this);
        title.OpenPassCodePopup.Subscribe(_ => Run(StartMigrationProcess())).EndWith(this);
        title.OpenInquiry.Subscribe(_ => Run(OpenHelp())).EndWith(this);
        Pointer.Back += OnBackButtonPressed;
        title.Loaded = true;
        title.State = TitleState.INIT;
        if (settings is { isDLAll: true })
            ShowDownloadAllAssetsConfirmPopup();
    }

    protected override void OnDestroyed() => Pointer.Back -= OnBackButtonPressed;

    async Routine LoadNextScene()
    {
        await Cover(TipsCategory.NONE);
        try
        {
            await StartUp();
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Log.Error("The start-up failed", fault);
            ServiceContainer.VeltoMasterDataManager.DeleteMasterData(); // stored tables that make no sense would fail every start
            Fail(() => OpenError(I18nHelper.Get("UNSPECIFIED_ERROR"), PopupFooterButtonType.CLOSE));
        }
    }

    async Routine StartUp()
    {
        if (await ServiceKeeper.Trouble() is { } trouble)
        {
            Fail(() => OpenError(trouble, PopupFooterButtonType.CLOSE));
            return;
        }
        var (mainteInfo, checkMaintenanceError) = await Answer.Of<(MaintenanceResponseDto?, ErrorData?)>(answered =>
            Works.StartUpWork.Maintenance((response, error) => answered((response, error)))
        );
        if (checkMaintenanceError is not null)
        {
            Fail(() => OpenAPIErrorPopup(checkMaintenanceError));
            return;
        }
        if (mainteInfo?.maintenance is not null)
        {
            Fail(() => OpenMaintenancePopup(mainteInfo));
            return;
        }

        LocalDataClearByAppVerDiff();
        ErrorData? loginError = null;
        await Works.StartUpWork.Init(error => loginError = error, null);
        if (loginError is not null)
        {
            Fail(() => OpenLoginErrorPopup(loginError));
            return;
        }
        if (QVX.LostProgress.IsNoticed)
        {
            Fail(AskToBeginAnew);
            return;
        }
        Publish(new SetTutorialProgressEvent());

        if (
            await Answer.Of<DownloadError?>(static answered => VeltoAssetManager.Instance.StartVessaDbUpdate(answered, reset: true)) is
            { } vessaError
        )
        {
            Fail(() => OpenUpdateVessaDbErrorPopup(vessaError, RetryUnless));
            return;
        }
        Screen.KeepAwake = true;
        Say(I18nHelper.Get("LOADING_PREDOWNLOAD"));
        await PreDownloadHomeTips();
        Publish(new LoadingTipsCangeEvent(TipsCategory.HOME));

        var tutorial = GetViewModel<TutorialViewModel>();
        if (TutorialDebugView.Instance is { ShouldSkipTutorial: true } && tutorial is { Progress: <= TutorialProgress.END_HOME })
            tutorial.ExecuteFinishProgress(TutorialProgress.END_HOME); // the last step counts for all before it
        if (tutorial is { Progress: < TutorialProgress.END_HOME })
        {
            tutorial.ExecuteSwitchTutorialAfterTitle(); // it goes on from here, still behind the loading screen
            return;
        }
        await GoOn();
    }

    /// <summary>Home, or back into a battle that is not over.</summary>
    async Routine GoOn()
    {
        var (battle, battleError) = await Answer.Of<(BattleResult?, ErrorData?)>(answered =>
            Calls.BattleCommonApiConnection.ExecuteUserGetBattle(found => answered((found, null)), error => answered((null, error)), null)
        );
        var isOver = battle is { Status: BattleStatus.WIN or BattleStatus.LOSE };
        if (battleError is null && isOver && battle!.MyBattlePalloStatus == BattleUserStatus.READY)
        {
            // Over before the player ever entered it.
            battleError = await Answer.Of<ErrorData?>(answered =>
                Calls.BattleApiConnection.ExecuteBattleRetire(battle.BattleId, null, _ => answered(null), error => answered(error), null)
            );
            battle = null;
        }
        if (battleError is not null)
        {
            Fail(() => OpenAPIErrorPopup(battleError));
            return;
        }

        var preDLList = Works.TitleWork.GetPreloadAssets();
        VeltoAssetManager.Instance.MarkAssetBundlesAsUsed(preDLList);
        var downloadError = await Download(preDLList);
        Say("");
        if (downloadError is not null)
        {
            Fail(() => OpenPredownloadErrorPopup(downloadError, RetryUnless));
            return;
        }

        Screen.KeepAwake = false;
        if (battle is not { Status: BattleStatus.READY or BattleStatus.PLAYING or BattleStatus.WIN or BattleStatus.LOSE })
        {
            LoadOutGameScene();
            return;
        }
        Publish(new LoadingTipsCangeEvent(TipsCategory.BEFORE_BATTLE));
        Say(I18nHelper.Get("INGAME_COME_BACK"));
        LoadInGameScene(
            new()
            {
                IsRetireConfirm = !isOver,
                BattleId = battle.BattleId,
                MatchingType = battle.MatchingType,
                InGameType = Utility.GetInGameType(battle.BattleType),
            }
        );
    }

    /// <returns>The first failure, which ends it.</returns>
    static Routine<DownloadError?> Download(List<string> files) =>
        Answer.Of<DownloadError?>(answered =>
            VeltoAssetManager.Instance.PreDownload(files, errors => answered(errors?.FirstOrDefault()), answered)
        );

    async Routine Cover(TipsCategory tips) =>
        await Answer.To(shown => PublishLoadingStartEvent(tipsCategory: tips, onCompleted: shown, msg: ""));

    void Say(string text) => GetViewModel<LoadingViewModel>()?.CurrentStatusMessage = text;

    /// <summary>Takes the loading screen away, says what happened and lets the player tap again.</summary>
    void Fail(Action openPopup)
    {
        Screen.KeepAwake = false;
        PublishLoadingEndEvent();
        openPopup();
        Title?.State = TitleState.LOAD_NEXT_SCENE_PROCESS_ERROR;
    }

    void RetryUnless(bool isCancel)
    {
        if (!isCancel)
            Run(LoadNextScene());
    }

    static async Routine PreDownloadHomeTips()
    {
        var list = Works.TitleWork.GetHomeCharaTipsAssets();
        await Answer.To(done => VeltoAssetManager.Instance.PreDownload(list, _ => done())); // tips without pictures will do
        VeltoAssetManager.Instance.MarkAssetBundlesAsUsed(list);
    }

    /// <summary>Another version of the game may read the stored tables differently.</summary>
    static void LocalDataClearByAppVerDiff()
    {
        var stored = VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.APPLICATION_VERSION);
        if (!string.IsNullOrEmpty(stored) && MajorMinor(stored) == MajorMinor(AppVersion.Version))
            return;
        ServiceContainer.VeltoMasterDataManager.DeleteMasterData();
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.APPLICATION_VERSION, AppVersion.Version);
    }

    static string MajorMinor(string version) => version.Split('.') is [var major, var minor, _] ? $"{major}.{minor}" : "";
}
