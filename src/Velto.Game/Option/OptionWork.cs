using static Velto.GameState;

namespace Velto;

/// <summary>The player's phrases for the chat, and which notices he wants to get.</summary>
public class OptionWork : BaseWork
{
    List<IUserPhraseData> _phraseList = [];

    public IUserPhraseData[] PhraseList => [.. _phraseList];
    public UserPushNotificationData PushNotificationData { get; private set; } = new();

    public void Init()
    {
        ReadPhrases();
        ReadNotices();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    void ReadPhrases() => _phraseList = [.. Works.UserPhraseDataManager.GetAllDataList()];

    void ReadNotices() => PushNotificationData = Works.UserOptionPushNotificationDataManager.GetUserPushNotification();

    public void ExecuteUpdatePhrase(
        List<IUserPhraseData> datas,
        Action<List<IUserPhraseData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Calls.PhraseUserApiConnection.ExecuteUpdate(
            datas,
            sent => Finish(ReadPhrases, () => onSuccess?.Invoke(sent)),
            Begin(onFail),
            onMissionComplete
        );

    /// <summary>Whoever asked waits until the Work is idle.</summary>
    public void ExecuteUpdatePushNotiStatus(PushNotificationType type, bool allow, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        PushNotificationData.UpdatePushNotificationData(type, allow);
        Calls.OptionUserApiConnection.ExecuteUpdatePushNoti(
            PushNotificationData,
            ExecuteUpdatePushNotiStatusAfterTask,
            Begin(error =>
            {
                // The switch must show again what the server has.
                ReadNotices();
                onFail?.Invoke(error);
            }),
            onMissionComplete
        );
    }

    void ExecuteUpdatePushNotiStatusAfterTask() => Finish(ReadNotices);
}
