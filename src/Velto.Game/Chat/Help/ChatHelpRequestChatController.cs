namespace Velto;

/// <inheritdoc cref="ChatHelpRequestChatViewModel"/>
public class ChatHelpRequestChatController : ChatHelpRequestChatControllerBase
{
    public ChatHelpRequestChatViewModel? ChatHelpRequestChatVM => ChatHelpRequestChatViewModelManager.Last;
}
