using static Velto.GameState;

namespace Velto;

/// <summary>The player's phrases for the chat, and which notices he wants to get.</summary>
public class OptionWork : BaseWork
{
    public IUserPhraseData[] PhraseList { get; private set; } = [];
    public UserPushNotificationData PushNotificationData { get; private set; } = new();

    public void Init()
    {
        ReadPhrases();
        ReadNotices();
        (_workStatus, _isInit) = (WorkStatus.IDLE, true);
    }

    void ReadPhrases() => PhraseList = [.. Works.UserPhraseDataManager.GetAllDataList()];

    void ReadNotices() => PushNotificationData = Works.UserOptionPushNotificationDataManager.GetUserPushNotification();

    public void ExecuteUpdatePhrase(
        List<IUserPhraseData> datas,
        Action<List<IUserPhraseData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var (succeeded, failed) = Execute(ReadPhrases, () => onSuccess.SafeInvoke(datas), onFail);
        Calls.PhraseUserApiConnection.ExecuteUpdate(datas, _ => succeeded(), failed, onMissionComplete);
    }

    /// <summary>Whoever asked waits until the Work is idle.</summary>
    public void ExecuteUpdatePushNotiStatus(PushNotificationType type, bool allow, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        PushNotificationData.UpdatePushNotificationData(type, allow);
        // After a failure the switch must show again what the server has.
        var (succeeded, failed) = Execute(
            ReadNotices,
            null,
            error =>
            {
                ReadNotices();
                onFail.SafeInvoke(error);
            }
        );
        Calls.OptionUserApiConnection.ExecuteUpdatePushNoti(PushNotificationData, succeeded, failed, onMissionComplete);
    }
}
