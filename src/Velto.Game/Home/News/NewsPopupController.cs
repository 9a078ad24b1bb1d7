namespace Velto;

/// <summary>Tells the server that the news have been read.</summary>
public class NewsPopupController : NewsPopupControllerBase
{
    protected override void LoadedNewsPage(NewsPopupViewModel viewModel) =>
        ApiConnectionManager.NoticeUserApiConnection.ExecuteNoticeRead(static () => { }, OnApiError, OnMissionComplete);
}
