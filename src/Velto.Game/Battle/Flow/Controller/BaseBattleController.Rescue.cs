namespace Velto;

// A call for help goes two ways at once: to the server, which then recommends the battle, and to each of those who are called.
public abstract partial class BaseBattleController
{
    // The last helper stays, so it takes two of them to make room for somebody.
    const int HELPERS_FOR_RESCUE = 2;
    const float RESCUE_RETRY_SECONDS = 5;

    protected List<IFriendData>? _friends;
    protected List<UserChatGroupData>? _groups;
    protected IGuildData? _guild;
    readonly HashSet<string> _sendGroupRescue = [];
    bool _lacksCircles;
    bool _sendFriendRescue;
    bool _sendGuildRescue;

    // ---- whom he can call

    public Routine LoadFriendDataList(Action<List<IFriendData>?> callback) =>
        InGameChatWork.ExecuteGetFriendList(OrNothing(callback), OnMissionComplete);

    public Routine LoadUserChatGroupData(Action<List<UserChatGroupData>?> callback) =>
        InGameChatWork.ExecuteGetGroupList(OrNothing(callback), OnMissionComplete);

    public Routine LoadUserGuildData(Action<IGuildData?> callback) =>
        InGameChatWork.ExecuteGetUserGuild(OrNothing(callback), OnMissionComplete);

    // A circle that can't be had leaves its button grey, and is asked for again with the next menu.
    Action<T, ErrorData?> OrNothing<T>(Action<T> callback) =>
        (result, error) =>
        {
            _lacksCircles |= error is not null;
            callback?.Invoke(result);
        };

    async Routine FindMissingCircles(BattleOptionPopupViewModel menu)
    {
        await InitRescue();
        OfferCalls(menu);
    }

    /// <summary>The last wave may begin, or the last seat be taken, while he has the menu open.</summary>
    async Routine WithdrawLateCalls(BattleOptionPopupViewModel menu)
    {
        await Wait.Until(() => menu.WillClose || !CanRescue());
        OfferCalls(menu);
    }

    /// <inheritdoc cref="WithdrawLateCalls"/>
    async Routine CloseWhenTooLate(GroupRescueSelectPopupViewModel groups)
    {
        await Wait.Until(() => groups.WillClose || !CanRescue());
        if (!groups.WillClose)
            groups.ExecuteClosePopup();
    }

    void OfferCalls(BattleOptionPopupViewModel menu)
    {
        menu.IsAvailableFriendRescueRequest = IsAvailableFriendRescueRequest();
        menu.IsAvailableGroupRescueRequest = IsAvailableGroupRescueRequest();
        menu.IsAvailableGuildRescueRequest = IsAvailableGuildRescueRequest();
    }

    bool HasRoomForRescue => BattleWork.PlayerParty.GetHelperUsers().Count() >= HELPERS_FOR_RESCUE;

    public bool CanRescue() => !BattleWork.IsSoloMode && !BattleWork.IsLastWave() && HasRoomForRescue;

    public bool IsJoinGuild() => _guild is { GuildId.Length: > 0 };

    public bool IsAvailableFriendRescueRequest() =>
        !_sendFriendRescue && _friends is { Count: > 0 } && !BattleWork.QuestData.IsXBoostQuest && CanRescue();

    public bool IsAvailableGroupRescueRequest() =>
        _groups?.Count > _sendGroupRescue.Count && !BattleWork.QuestData.IsXBoostQuest && CanRescue();

    public bool IsAvailableGuildRescueRequest() => !_sendGuildRescue && IsJoinGuild() && CanRescue();

    // ---- calling

    public void ExecuteFriendRescue(bool isPreRescue)
    {
        Run(SendHelpToFriends(BattleWork.QuestId!));
        CallRescue(BattleJoinType.RECOMMEND_FRIEND, null);
        ConfirmRescue("BATTLE_MENU_FRIEND_RESCUE_REQUEST", isPreRescue);
        _sendFriendRescue = true;
    }

    public void ExecuteGuildRescue(bool isPreRescue)
    {
        Run(SendHelpToGuild(BattleWork.QuestId!));
        CallRescue(BattleJoinType.RECOMMEND_GUILD, null);
        ConfirmRescue("BATTLE_MENU_GUILD_RESCUE_REQUEST", isPreRescue);
        _sendGuildRescue = true;
    }

    public void ExecuteGroupRescue(GroupRescueSelectedCellInfo cellInfo)
    {
        Run(SendHelpToGroup(cellInfo.SelectedGroupId, BattleWork.QuestId!));
        CallRescue(BattleJoinType.RECOMMEND_GROUP, cellInfo.SelectedGroupId);
        _sendGroupRescue.Add(cellInfo.SelectedGroupId);
    }

    public void ShowGroupResucueSelectPopup(bool isPreRescue)
    {
        var groups = _groups ?? [];
        groups.ForEach(ShowMyLeaderIn);
        PublishPopup<GroupRescueSelectPopupViewModel>(
            (popup, _) =>
            {
                popup.Id = "GroupRescueSelectPopupView";
                popup.OnGroupSelected.Subscribe(selected => ExecuteGroupRescue(selected.Argument)).EndWith(this);
                groups.ForEach(popup.ChatGroupDataList.Add);
                popup.SelectedGroupIdList = [.. _sendGroupRescue];
                KeepAboveLoading(popup);
                Run(CloseWhenTooLate(popup));
            },
            onClose: (_, _) => ReturnToRescueMenu(isPreRescue)
        );
    }

    static void ShowMyLeaderIn(UserChatGroupData group)
    {
        group.latestMessage = I18nHelper.Get("NO_MESSAGE");
        if (ServiceContainer.WorkManager.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is not { } leader)
            return;
        group.latestLeaaderAssetId = leader.AssetId;
        group.latestLeaaderLimitBreakCount = leader.LimitBreak;
        group.latestLeaderRarity = leader.Rarity;
    }

    void ConfirmRescue(string key, bool isPreRescue) =>
        ShowPassingPopup(key, PopupFooterButtonType.OK, DynamicBgType.NONE, _ => ReturnToRescueMenu(isPreRescue));

    void ReturnToRescueMenu(bool isPreRescue)
    {
        if (isPreRescue)
            ReturnToCompany();
    }

    // ---- until it has got through

    void CallRescue(BattleJoinType joinType, string? helpGroupId) =>
        Run(ExecuteBattleCallRescue(BattleWork.BattleId, BattleWork.QuestId!, joinType, helpGroupId));

    public async Routine ExecuteBattleCallRescue(string battleId, string questId, BattleJoinType joinType, string? helpGroupId)
    {
        while (IsRetryApiError(await GameState.Outcome(Call, OnMissionComplete)))
        {
            await Wait.Seconds(RESCUE_RETRY_SECONDS);
            Log.Info("[ExecuteBattleCallRescue] Retry");
        }

        void Call(Action done, OnFail failed, OnMissionComplete? missions) =>
            BattleWork.ExecuteBattleCallRescue(battleId, questId, helpGroupId, joinType, done, failed, missions!);
    }

    public Routine SendHelpToFriends(string questId) =>
        SendHelp("[SendHelpToFriends]", "", done => InGameChatWork.SendHelpToFriends(questId, done, OnMissionComplete));

    public Routine SendHelpToGroup(string helpGroupId, string questId) =>
        SendHelp(
            "[SendHelpToGroup]",
            $". groupId:{helpGroupId}",
            done => InGameChatWork.SendHelpToGroup(helpGroupId, questId, done, OnMissionComplete)
        );

    public Routine SendHelpToGuild(string questId) =>
        SendHelp("[SendHelpToGuild]", "", done => InGameChatWork.SendHelpToGuild(questId, done, OnMissionComplete));

    // The Work leaves out those who have had their message.
    async Routine SendHelp(string logTag, string logEnd, Action<Action<bool, ErrorData?>> send)
    {
        // Before the battle he may be quicker than its chat, and the message names the battle.
        await Wait.Until(() => InGameChatWork.CanChat() && InGameChatWork.BattleId is not null);
        while (true)
        {
            var (isPubError, error) = await Answer.Of<(bool, ErrorData?)>(done => send((failed, why) => done((failed, why))));
            if (!isPubError && !IsRetryApiError(error))
            {
                Log.Info($"{logTag} {(error is null ? "Success" : "Fail")}{logEnd}");
                return;
            }
            await Wait.Seconds(RESCUE_RETRY_SECONDS);
            await Wait.Until(InGameChatWork.CanChat);
            Log.Info($"{logTag} Retry");
        }
    }
}
