namespace Velto;

/// <summary>News, one piece of news, or the known faults.</summary>
public class NewsPopupView : NewsPopupViewBase
{
    const string NEWS_INFO = "/notice/", NEWS_BUG = "/notice_bug/", NEWS_DETAIL = "/notice_detail/";

    protected override void OnStartPopup() => LoadWeb(FirstPage(NewsPopup?.NewsData ?? new()), false);

    public static string FirstPage(NewsContentData data) => !string.IsNullOrEmpty(data.Url) ? data.Url
        : VeltoUrlConfig.PAGE_URL + (!string.IsNullOrEmpty(data.NewsId) ? NEWS_DETAIL + data.NewsId : data.Type == NewsTabType.INFO ? NEWS_INFO : NEWS_BUG);

    protected override void LoadCompleteHandler(bool success, string? error)
    {
        base.LoadCompleteHandler(success, error);
        ExecuteLoadedNewsPage();
    }
}
