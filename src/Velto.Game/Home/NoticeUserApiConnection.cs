namespace Velto;

/// <summary>Marks the news as read.</summary>
public sealed class NoticeUserApiConnection : UserApiConnectionBase
{
    public void ExecuteNoticeRead(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new NoticeReadRequestDto(0)], onSuccess, onFail, onMissionComplete);
}
