namespace Velto;

public abstract partial class BaseBattleController
{
    protected bool _isShowableErrorPopup = true;

    /// <summary>One at a time: what is asked for meanwhile is dropped, and the open one decides what comes next.</summary>
    public void ShowErrorPopup(string? message, PopupFooterButtonType type, DynamicBgType bgType, Action<bool> onClosed)
    {
        if (!_isShowableErrorPopup)
            return;
        _isShowableErrorPopup = false;
        CloseMenuOverLoading();
        PublishSimplePopup(
            (popup, data) =>
            {
                // Off the stack, where the battle closes what it finds: nobody would ever hear its answer.
                popup.IsAlert = true;
                data.BodyText = message;
                data.ButtonType = type;
                data.DynamicBgType = bgType;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.GradientColors = InGameDefine.POPUP_BG_COLOR;
            },
            onClose: isCanceled =>
            {
                _isShowableErrorPopup = true;
                onClosed(isCanceled);
            }
        );
    }

    public void ShowBattleLosePopup(Action? onClose) =>
        ShowErrorPopup(I18nHelper.Get("BATTLE_LOSE"), PopupFooterButtonType.CLOSE, DynamicBgType.GRADIENT, _ => onClose?.Invoke());

    public void ShowBattleWinPopup(Action? onClose) =>
        ShowErrorPopup(I18nHelper.Get("BATTLE_WIN"), PopupFooterButtonType.OK, DynamicBgType.NONE, _ => onClose?.Invoke());

    public void ShowCanNotJoinBattlePopup(BattleStartResponseType resType, Action? onClose) =>
        ShowErrorPopup(
            I18nHelper.Get("INGAME_BATTLE_HELP_" + resType) is { Length: > 0 } text ? text : "クエストに参加できません。",
            PopupFooterButtonType.CLOSE,
            DynamicBgType.GRADIENT,
            _ => onClose?.Invoke()
        );

    public void ShowInvalidUserTokenPopup(Action? onClose) =>
        ShowFailure(
            ApiErrorUtility.GetVeltoErrorCodeToI18Message(ApiErrorUtility.GetErrorHandlingData("network.not_reachable")),
            () => onClose?.Invoke()
        );

    void ShowFailure(string? message, Action onClose) =>
        ShowErrorPopup(message, PopupFooterButtonType.CLOSE, DynamicBgType.BLUR_AND_BLACK, _ => onClose());

    public virtual void CloseAllPopup()
    {
        CloseMenuOverLoading();
        Publish(new ClearPopupEvent());
    }

    // ---- what ends a battle before its time. It stops at once: the others need a host who answers.

    public virtual void TimeOutError(object? sender, EventArgs e)
    {
        if (_isExitBattle || IsDestroyed)
            return;
        ShowFailure(I18nHelper.Get("BATTLE_API_ERROR"), () => Run(RestartBattle(_questId, _deckId, _autoMatchingType, _battleId)));
        StopForFailure();
    }

    public void CriticalError(object? sender, CritEventArgs e) => OnApiError(e.ErrorData);

    protected override void OnApiError(ErrorData? errorData)
    {
        if (errorData is null || _isExitBattle)
            return;
        var row = ApiErrorUtility.GetErrorHandlingData(errorData.ErrorResponse?.code);
        // A start that was refused has cost nothing and left no battle behind, so the menus are as good as they were.
        // A lesson is taken up again only from the title.
        var isHarmless =
            InGameType != InGameType.TUTORIAL
            && BattleWork.GetBattleData() is null
            && row.ErrorActionType is ErrorActionType.RELOAD_CONTENT or ErrorActionType.DO_ANY_PROCESSING;
        ShowFailure(
            ApiErrorUtility.GetVeltoErrorCodeToCreateMessage(row, errorData.ErrorResponse),
            () => Run(isHarmless ? ExitBattle() : ExitToTitle())
        );
        StopForFailure();
    }

    void StopForFailure()
    {
        // The offer to get up must not run out behind the message, nor the menu outlive its battle.
        if (!_isEnding)
            StopWaitContinueBattle();
        BattleWork.BattleStop();
    }

    /// <summary>Whether the call never reached the server, or its answer never came.</summary>
    public static bool IsRetryApiError(ErrorData? errorData) =>
        errorData is { IsInternetReachable: false } or { IsTimeout: true } or { StatusCode: 0 };
}
