namespace Velto;

/// <summary>Asks for another content between header and footer.</summary>
public class ContentChangeEvent
{
    public OutGameContentsType content;
    public ISubContentChangeData? nextSubContentData;
    public ContentChangeState state;
    public LoadingType loadingType;
    public bool isFromTitle;
    public TipsCategory tipsCategory = TipsCategory.OTHER;
    public bool isHideQuestShortcut;
}
