namespace Velto;

/// <summary>Leads a hunt. The players meet in a lobby, and it begins for all of them at once; who falls gets up again by himself.</summary>
public class BattleHuntController : BaseBattleController
{
    public BattleHuntWork BattleHuntWork => BattleHuntWork.Instance!;
    public override IBattleWork BattleWork => BattleHuntWork;
    public override BattleViewModelHelper VMHelper => _vmHelper = _vmHelper.Live ?? Object.GetOrAdd<BattleHuntViewModelHelper>();
    public BattleHuntViewModelHelper HuntVMHelper => (BattleHuntViewModelHelper)VMHelper;
    public override InGameType InGameType => InGameType.HUNT;
    protected override string RetireConfirmKey => "HUNT_BATTLE_RETIRE_CONFIRM";
    protected override bool IsContinueFree => true;
    protected override TipsCategory ExitTips => TipsCategory.HUNT;

    /// <summary>The lobby is open in place of the loading screen.</summary>
    public bool IsLobby { get; set; }

    protected override void AttachRules()
    {
        Object.GetOrAdd<BattlePalloCommandManager>();
        Object.GetOrAdd<BattleHuntAi>();
        Object.GetOrAdd<BattleHuntWork>();
    }

    protected override BaseBattleAssetLoadHelper GetBattleAssetLoadHelper() => new BattleHuntAssetLoadHelper();

    protected override BattleHuntCommandHandler GetICommandHandler() => Object.GetOrAdd<BattleHuntCommandHandler>();

    protected override void SetupCommandHandlers()
    {
        base.SetupCommandHandlers();
        Handle<HuntContinueCommand>(CommandType.HUNT_CONTINUE, GetICommandHandler().OnHuntContinue);
        Handle<HuntInitCompleteEventCommand>(CommandType.HUNT_INIT_COMPLETE, GetICommandHandler().OnHuntInitCompleteEvent);
    }

    public override void InGameStartEventHandler(InGameStartEvent data)
    {
        VMHelper.BattleLogVM.IsEnabled = false;
        HuntVMHelper.HuntMyScoreVM.IsActive = true;
        base.InGameStartEventHandler(data);
    }

    protected override Routine GatherCompany(AutoMatchingType autoMatchingType)
    {
        OpenChat();
        Run(SetupHuntLoadingChat());
        HuntVMHelper.HuntLoadingVM.LoadingVM = VMHelper.LoadingVM;
        return Routine.Done;
    }

    /// <summary>Who comes to a hunt under way has nobody to wait for.</summary>
    protected override void OfferCompany()
    {
        if (!IsLobby && BattleWork.BattleProgressState == BattleProgressState.SETUP)
            OpenLobby();
    }

    protected override bool IsJoining(StartBattleResult result) => !IsLobby || BattleWork.BattleProgressState == BattleProgressState.BATTLE;

    protected override async Routine BeginWaves(StartBattleResult result)
    {
        HuntVMHelper.HuntMyScoreVM.BattleUser = VMHelper.MyBattleUserVM;
        HuntVMHelper.SyncHuntScore();
        BattleHuntWork.HuntInitComplete(null);
        StartExecuteCommandLoop();
        SetLoadProgress(0.99f, "Wait BattleStart");
        await Wait.Until(CanStartBattle);
        CallWave();
        await Wait.Until(() => HasBegun);
        if (IsLobby)
            await CloseLobby();
        else
            EndLoading();
    }

    /// <summary>Nobody hunts before all are there, or before those who are have waited long enough. Meanwhile a guest may become the host.</summary>
    public bool CanStartBattle()
    {
        if (HasBegun || !BattleWork.IsHost)
            return HasBegun;
        return BattleWork.BattleProgressState is not (BattleProgressState.SETUP or BattleProgressState.BATTLE_READY)
            || BattleHuntWork.IsAllUserInitComplete
            || BattleDateTime.CompareSec(BattleHuntWork.GetHuntEntryTime()) > 0;
    }

    // ---- the lobby

    void OpenLobby()
    {
        HuntVMHelper.SetupHuntLoadingVM();
        HuntVMHelper.HuntLoadingVM.HuntLoadingSendPhrase.Subscribe(send => SendBattlePhrase(send.Argument)).EndWith(this);
        IsLobby = true;
    }

    Routine CloseLobby()
    {
        IsLobby = false;
        return HuntVMHelper.FinishHuntLoadingVM();
    }

    /// <summary>The phrases that can be said there, as soon as the chat knows them.</summary>
    public async Routine SetupHuntLoadingChat()
    {
        var chat = InGameChatWork;
        await Wait.Until(() => chat.IsInitialized);
        HuntVMHelper.HuntLoadingVM.PhraseDataList = [.. chat.PhraseData];
    }

    public override void OnPublishChat(ChatMessageData data)
    {
        base.OnPublishChat(data);
        if (!IsLobby)
            return;
        var heard = HuntVMHelper.HuntLoadingVM.OnPublishMessageData;
        heard.Add(data);
        heard.Remove(data);
    }

    // ---- the end

    public override async Routine ClearBattle(bool isDirectResult)
    {
        // The others have won while he was still coming in.
        if (IsLobby)
            await CloseLobby();
        if (isDirectResult && InGameView.HasInstance)
            InGameView.UI.OverlayScreenFromTo(Color.Black, Color.Black with { A = 0 }, duration: 0);
        await base.ClearBattle(isDirectResult);
    }

    /// <summary>Nobody can be called for help.</summary>
    public override void OpenBattleOptionPopupview(bool isPreRescue) =>
        PublishPopup<BattleHuntOptionPopupViewModel>(
            (popup, data) =>
            {
                data.Title = QuestTitle;
                popup.Id = "BattleHuntOptionPopupView";
                popup.OptionRetirePopup.Subscribe(_ => OpenBattleRetirePopup()).EndWith(this);
                popup.OptionAutoChanged.Subscribe(changed => ChooseAuto(changed.Argument)).EndWith(this);
                popup.IsAuto = _isAutoMode;
            }
        );
}
