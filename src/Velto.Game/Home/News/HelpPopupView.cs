namespace Velto;

/// <summary>Help: its first page, or one topic.</summary>
public class HelpPopupView : HelpPopupViewBase
{
    const string HELP_GROUP_URL = "/help_list",
        HELP_CONTENT_URL = "/help_detail/";

    protected override void Bind()
    {
        base.Bind();
        LoadWeb(FirstPage(HelpPopup?.GroupId, HelpPopup?.ContentId), false);
    }

    protected override void OnReceivedMessage(string path, Dictionary<string, string> arguments)
    {
        if (!TurnPage(arguments))
            base.OnReceivedMessage(path, arguments);
    }

    public static string FirstPage(string? groupId, string? contentId) =>
        !string.IsNullOrEmpty(contentId) ? VeltoUrlConfig.PAGE_URL + HELP_CONTENT_URL + contentId
        : !string.IsNullOrEmpty(groupId) ? VeltoUrlConfig.PAGE_URL + HELP_GROUP_URL + groupId
        : VeltoUrlConfig.HELP_TOP_URL;
}
