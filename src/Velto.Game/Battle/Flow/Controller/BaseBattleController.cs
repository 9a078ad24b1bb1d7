namespace Velto;

/// <summary>Leads one battle from the wish to fight to the way out. It writes view models and waits for their answers, so it runs with a picture or without.</summary>
/// <remarks>
/// Here: what belongs to it. Startup and SetUp: up to the first blow. Commands: one after the other. Operations: the player's hands.
/// End: winning, losing, leaving. Popups: errors and notices. Menu: the menu and the back key. Chat: stamps and phrases. Rescue: calls for help.
/// </remarks>
public abstract partial class BaseBattleController : BaseController
{
    protected BattleViewModelHelper? _vmHelper;
    protected string? _questId;
    protected string? _deckId;
    protected string? _battleId;
    protected AutoMatchingType _autoMatchingType;

    public virtual IBattleWork BattleWork => Velto.BattleWork.Instance!;
    public virtual BattleViewModelHelper VMHelper => _vmHelper = _vmHelper.Live ?? Object.GetOrAdd<BattleViewModelHelper>();
    public virtual InGameType InGameType => InGameType.NORMAL;

    public BaseBattleAssetLoadHelper AssetHelper
    {
        get;
        set
        {
            field = value;
            field.VMHelper = VMHelper;
        }
    } = null!;

    /// <summary>The text that asks whether to return to an unfinished battle.</summary>
    protected virtual string RetireConfirmKey => "BATTLE_RETIRE_CONFIRM";

    protected override void AfterAwake()
    {
        base.AfterAwake();
        Object.GetOrAdd<BattleDateTime>();
        Object.GetOrAdd<BattleLocalCommandManager>();
        AttachRules();
        AssetHelper = GetBattleAssetLoadHelper();
        OnEvent<InGameStartEvent>().Subscribe(InGameStartEventHandler).EndWith(this);
        SetupCommandHandlers();
    }

    /// <summary>Only one Work can live at a time, so each mode brings its own.</summary>
    protected virtual void AttachRules()
    {
        Object.GetOrAdd<BattlePalloCommandManager>();
        Object.GetOrAdd<BattleAi>();
        Object.GetOrAdd<BattleWork>();
    }

    protected virtual BaseBattleAssetLoadHelper GetBattleAssetLoadHelper() => new();

    protected override void OnDisabled()
    {
        _removeChatEvent?.Invoke();
        _isShowableErrorPopup = false;
        CloseMenuOverLoading();
    }

    public virtual void InGameStartEventHandler(InGameStartEvent data)
    {
        if (data.IsRetireConfirm)
            AskWhetherToReturn(data);
        else
            _startup = Run(Startup(data, data.BattleId));
    }

    protected virtual Routine Startup(InGameStartEvent data, string? battleId) =>
        Startup(data.QuestId, data.DeckId, data.AutoMatchingType, data.HelpGroupId, data.JoinType, battleId, data.EventScheduleId);

    // The server finds his battle by itself; with an id it would take him for somebody who comes to help.
    void AskWhetherToReturn(InGameStartEvent data) =>
        Ask(RetireConfirmKey, yes: () => _startup = Run(Startup(data, null)), no: () => AskWhetherToRetire(data));

    void AskWhetherToRetire(InGameStartEvent data) =>
        Ask(
            "BATTLE_RETIRE_CONFIRM2",
            yes: () =>
            {
                // Giving up is a call, and may fail like any other.
                InitBattleWork(data.QuestId, data.DeckId, data.AutoMatchingType, data.BattleId);
                Run(RetireBattle(data.BattleId!));
            },
            no: () => AskWhetherToReturn(data)
        );

    void Ask(string key, Action yes, Action no) =>
        ShowErrorPopup(
            I18nHelper.Get(key),
            PopupFooterButtonType.CONFIRM_OK,
            DynamicBgType.BLUR_AND_BLACK,
            isCanceled => (isCanceled ? no : yes)()
        );
}
