namespace Velto;

/// <summary>Whether somebody waits for help.</summary>
public enum ChatFooterIconType
{
    NORMAL,
    HELP,
}
