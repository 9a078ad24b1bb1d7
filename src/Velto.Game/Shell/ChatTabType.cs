namespace Velto;

/// <summary>Tab of the chat panel.</summary>
public enum ChatTabType
{
    All,
    GROUP,
    PRIVATE,
    GUILD,
    HELP,
}
