namespace Velto;

/// <inheritdoc cref="ChatAllChatViewModel"/>
public class ChatAllChatController : ChatAllChatControllerBase
{
    public ChatAllChatViewModel? ChatAllChatVM => ChatAllChatViewModelManager.Last;
}
