using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    void JoinQuestCommandHandler(JoinQuestCommand cmd) => Run(JoinQuest(cmd.Argument));

    void JoinQuestEventHandler(JoinQuestEvent request) => Run(JoinQuest(request.messagaData));

    /// <summary>Answers a call for help.</summary>
    async Routine JoinQuest(ChatMessageData data)
    {
        var joinType = data.MessageType switch
        {
            ChatMessageType.HELP_GUILD => BattleJoinType.GUILD,
            ChatMessageType.HELP_GROUP => BattleJoinType.GROUP,
            ChatMessageType.HELP_FRIEND => BattleJoinType.FRIEND,
            _ => BattleJoinType.NORMAL,
        };
        var (isAnswered, battle) = await Ask<ChatHelpBattleData>(told =>
            OutGameChatWork.ExecuteGetBattleOverView(
                data.BattleId ?? "",
                joinType,
                found => told(found, null),
                error => told(null, error),
                OnMissionComplete
            )
        );
        if (!isAnswered)
            return;
        if (battle is { IsAvailable: true, QuestRescueData: { } rescue })
        {
            if (await Answer.Of<bool>(closed => ShowHelpBattlePopup(battle, closed)))
                PublishQuestStartRequest(
                    rescue.QuestData,
                    rescue.BattleId,
                    rescue.BattleJoinType,
                    rescue.CurrentWaveIndex,
                    OnQuestStartSuccess
                );
            return;
        }
        var reason = battle?.LockReason ?? "";
        data.ForceDisableJoinQuest = !IsStamina(reason);
        ShowHelpLockPopup(reason, null);
    }

    static bool IsStamina(string lockReason) => lockReason.Contains("STAMINA", StringComparison.OrdinalIgnoreCase);

    void PublishQuestStartRequest(
        IQuestData questData,
        string battleId,
        BattleJoinType joinType,
        int waveIndex,
        Action<QuestStartSuccessData> onSuccess
    ) =>
        Publish(
            new QuestStartRequestEvent
            {
                quest = questData,
                battleId = battleId,
                battleJoinType = joinType,
                currentWaveIndex = waveIndex,
                callback = onSuccess,
            }
        );

    void OnQuestStartSuccess(QuestStartSuccessData started)
    {
        if (started.QuestData is not { } quest)
            return;
        if (quest.Type == QuestType.ADV)
            Log.Error("[OutGameChatController:PublishQuestStartRequest] QuestType is ADV");
        else if (ChatVM.IsOpen)
            ChatVM.IsOpen = false;
    }

    void ShowHelpBattlePopup(ChatHelpBattleData data, Action<bool> onClose) =>
        PublishPopup<ChatHelpBattlePopupViewModel>(
            (popup, frame) =>
            {
                popup.Id = "ChatHelpBattlePopup";
                popup.BattleData = data;
                frame.Title = I18nHelper.Get("CHAT_HELP_TITLE");
            },
            onClose: (popup, _) => onClose(popup.IsConfirm)
        );

    void ShowHelpLockPopup(string lockReason, Action? onClose)
    {
        if (IsStamina(lockReason))
        {
            ShowStaminaShortPopup(onClose);
            return;
        }
        var text = I18nHelper.Get("CHAT_HELP_" + lockReason.ToUpperInvariant());
        ShowErrorPopup(null, string.IsNullOrEmpty(text) ? I18nHelper.Get("CHAT_HELP_UNDEFINED") : text, onClose, isCaution: true);
    }

    void ShowStaminaShortPopup(Action? onClose) =>
        QuestPopups.Show<QuestStaminaShortPopupViewModel>(
            Kernel,
            "STAMINA_SHORT",
            static popup => popup.HasRecoveryItem = WorkManager.QuestWork.CheckHasRecoveryItem(),
            onClose: _ => onClose?.Invoke()
        );

    // ---- whoever has spoken

    void ChatShowProfileCommandHandler(ChatShowProfileCommand cmd) => Run(_ChatShowProfileCommandHandler(cmd.Argument.UserId));

    async Routine _ChatShowProfileCommandHandler(string userId)
    {
        var (_, profile) = await Ask<IProfileData>(told => OutGameChatWork.ExecuteGetProfile(userId, told, OnMissionComplete));
        if (profile is not null)
            this.ShowProfile(profile);
    }
}
