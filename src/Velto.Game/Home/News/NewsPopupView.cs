namespace Velto;

/// <summary>News, one piece of news, or the known faults.</summary>
public class NewsPopupView : NewsPopupViewBase
{
    const string NEWS_INFO = "/notice/",
        NEWS_BUG = "/notice_bug/",
        NEWS_DETAIL = "/notice_detail/",
        GUIDE_ASSET_ID = "chara_irvanthe_007_L00_M00";
    const float Lowest = 800,
        Highest = 1500;

    [Scene]
    VeltoRawImage _guide;

    protected override void OnStartPopup()
    {
        LoadWeb(FirstPage(NewsPopup?.NewsData ?? new()), false);
        // Her picture is not there before the first download.
        if (VeltoSceneManager.GetActiveSceneName() != VeltoSceneManager.OUTGAME_SCENE_NAME)
            return;
        _guide.UpdateImage(
            ABInfoResolver.GetCharaBustupThumbInfo(GUIDE_ASSET_ID, 0),
            (_, isLoaded) =>
            {
                if (isLoaded)
                    _guide.Object.MoveYTo(0, 0.35f, Ease.OutBack);
            }
        );
    }

    protected override void OnReceivedMessage(string path, Dictionary<string, string> arguments)
    {
        if (!TurnPage(arguments))
            base.OnReceivedMessage(path, arguments);
    }

    public static string FirstPage(NewsContentData data) =>
        !string.IsNullOrEmpty(data.Url)
            ? data.Url
            : VeltoUrlConfig.PAGE_URL
                + (
                    !string.IsNullOrEmpty(data.NewsId) ? NEWS_DETAIL + data.NewsId
                    : data.Type == NewsTabType.INFO ? NEWS_INFO
                    : NEWS_BUG
                );

    protected override void LoadCompleteHandler(bool success, string? error)
    {
        base.LoadCompleteHandler(success, error);
        if (success)
            FitPage(Lowest, Highest);
        ExecuteLoadedNewsPage();
    }
}
