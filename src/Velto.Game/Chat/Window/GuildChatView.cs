namespace Velto;

/// <inheritdoc cref="GuildChatViewModel"/>
public class GuildChatView : GuildChatViewBase
{
    [Scene]
    ChatBoard _chatBoard;

    [Scene]
    Label _emptyMessage;

    protected override void IsJoinGuildChanged(bool value) => UpdateEmptyMessage();

    protected override void MessagesChanged(ChatMessageList? value)
    {
        UpdateEmptyMessage();
        _chatBoard.UpdateList(value);
    }

    void UpdateEmptyMessage()
    {
        var guild = GuildChat!;
        _emptyMessage.Text = I18nHelper.Get(guild.IsJoinGuild ? "NO_MESSAGE" : "NO_GUILD");
        _emptyMessage.Object.Active = !guild.IsJoinGuild || guild.Messages is not { Count: > 0 };
    }
}
