namespace Velto;

public abstract partial class BaseBattleController
{
    PopupViewModel? _menuOverLoading;

    /// <summary>The quest, as the menus of all modes name it.</summary>
    protected string QuestTitle =>
        BattleWork.QuestData is { QuestMetaNumber: { Length: > 0 } number } quest ? $"{number} {quest.Title}" : BattleWork.QuestData.Title;

    /// <param name="isPreRescue">Before the battle, only to call for help.</param>
    public virtual void OpenBattleOptionPopupview(bool isPreRescue)
    {
        var canCallFriends = IsAvailableFriendRescueRequest();
        var canCallGroup = IsAvailableGroupRescueRequest();
        var canCallGuild = IsAvailableGuildRescueRequest();
        if (_isEnding || isPreRescue && !canCallFriends && !canCallGroup && !canCallGuild)
            return;
        PublishPopup<BattleOptionPopupViewModel>(
            (popup, data) =>
            {
                data.Title = QuestTitle;
                popup.Id = "BattleOptionPopupView";
                if (BattleWork.QuestData.Difficulty is not QuestDifficulty.NONE and var difficulty)
                    popup.DifficultyTitle = I18nHelper.Get($"QUEST_DIFFICULTY_{difficulty}");
                popup.IsAvailableFriendRescueRequest = canCallFriends;
                popup.IsAvailableGroupRescueRequest = canCallGroup;
                popup.IsAvailableGuildRescueRequest = canCallGuild;
                popup.IsSoloPlayMode = BattleWork.IsSoloMode;
                popup.IsSoloQuest = BattleWork.QuestData.Matching() == QuestMatching.ALONE;
                popup.IsCapacityFull = !HasRoomForRescue;
                popup.IsPreRescue = isPreRescue;
                popup.IsAuto = _isAutoMode;
                popup.IsLastWave = BattleWork.IsLastWave();
                popup.OptionAutoChanged.Subscribe(changed => ChooseAuto(changed.Argument)).EndWith(this);
                popup.OptionRetirePopup.Subscribe(_ => OpenBattleRetirePopup()).EndWith(this);
                popup.OptionFriendRescuePopup.Subscribe(_ => ExecuteFriendRescue(isPreRescue)).EndWith(this);
                popup.OptionGroupRescueSelectPopup.Subscribe(_ => ShowGroupResucueSelectPopup(isPreRescue)).EndWith(this);
                popup.OptionGuildRescuePopup.Subscribe(_ => ExecuteGuildRescue(isPreRescue)).EndWith(this);
                KeepAboveLoading(popup);
                if (_lacksCircles && !BattleWork.IsSoloMode)
                    Run(FindMissingCircles(popup));
                if (CanRescue())
                    Run(WithdrawLateCalls(popup));
            }
        );
    }

    /// <summary>Only alerts lie above the loading screen. They wait for each other, but these take each other's place as other popups do.</summary>
    void KeepAboveLoading(PopupViewModel popup)
    {
        CloseMenuOverLoading();
        popup.IsAlert = VMHelper.LoadingVM is { LoadingDisplayData: not null };
        if (popup.IsAlert)
            _menuOverLoading = popup;
    }

    /// <summary>One that gives way to whatever comes next: the battle, or news of it.</summary>
    void ShowPassingPopup(string key, PopupFooterButtonType buttons, DynamicBgType background, Action<bool> onClosed) =>
        PublishSimplePopup(
            (popup, data) =>
            {
                data.BodyText = I18nHelper.Get(key);
                data.ButtonType = buttons;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.DynamicBgType = background;
                KeepAboveLoading(popup);
            },
            onClose: onClosed
        );

    void CloseMenuOverLoading()
    {
        if (_menuOverLoading is { WillClose: false } open)
            open.ExecuteClosePopup();
        _menuOverLoading = null;
    }

    protected void ChooseAuto(bool isAuto)
    {
        VMHelper.AutoVM.IsAuto = isAuto;
        if (isAuto != _isAutoMode)
            OnMyChangeAuto();
    }

    public virtual void OpenBattleRetirePopup() =>
        PublishPopup<BattleRetirePopupViewModel>(
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("RETIRE");
                popup.Id = "BattleRetirePopup";
                popup.FireRetireFromRetirePopup.Subscribe(_ => Run(RetireBattle())).EndWith(this);
            }
        );

    /// <summary>Makes it what is seen blurred behind popups.</summary>
    public void BlurBgTargetSourceChange(SceneObject? blurBg)
    {
        if (blurBg.Live is { } source)
            Publish(new BlurBgTargetSourceChangeEvent { targetSourceRoots = [source] });
    }

    // ---- the back key

    public virtual Routine SetupAndroidBack()
    {
        var keys = AndroidKeyDetector.Instance;
        keys.onPressedBack += OnAndroidBackButtonPressed;
        // He may have left while the battle was still starting; the next scene has its own ideas of the key by then.
        R3.Disposable.Create(() => keys.onPressedBack -= OnAndroidBackButtonPressed).EndWith(this);
        return Routine.Done;
    }

    public void OnAndroidBackButtonPressed()
    {
        if (Controller.IsProcessing || VMHelper.BlockVM is { IsBlocking: true })
            return;
        if (VMHelper.PopupManagerVM?.CurrentPopup is { } popup)
            popup.ExecutePopupBack();
        else if (_isEnding)
            return;
        else if (IsLoading)
            AskWhetherToLeave();
        // The menu would take the place of the question that is about to come.
        else if (!IsContinueWait && BattleWork.BattleProgressState is BattleProgressState.BATTLE or BattleProgressState.START_WAVE)
            OpenBattleOptionPopupview(false);
    }

    void AskWhetherToLeave() =>
        ShowPassingPopup(
            "BATTLE_RETIRE_QUESTION",
            PopupFooterButtonType.CONFIRM_OK,
            DynamicBgType.BLUR_AND_BLACK,
            isCanceled =>
            {
                if (isCanceled)
                    ReturnToCompany();
                else
                    Run(IsLoading ? LeaveLoading() : RetireBattle());
            }
        );

    /// <summary>Who stays finds the calls for help again. Not when it was the beginning of the fight, or an error, that closed the popup.</summary>
    void ReturnToCompany()
    {
        if (IsLoading && _isShowableErrorPopup && !_isExitBattle && !IsDestroyed)
            OfferCompany();
    }
}
