namespace Velto;

/// <summary>Kind of a chat message, as it travels.</summary>
public enum ChatMessageType
{
    NORMAL = 10,
    STAMP = 20,
    ASTAMP = 30,
    INVITE = 40,
    HELP_FRIEND = 50,
    HELP_GROUP,
    HELP_NORMAL,
    HELP_GUILD,
    TIME = 60,
    UNREAD = 70,
}
