namespace Velto;

/// <summary>What the chat button shows.</summary>
public class ChatFooterIconData
{
    public ChatFooterIconType Type;
    public int NormalNotiCount,
        HelpNotiCount;
}
