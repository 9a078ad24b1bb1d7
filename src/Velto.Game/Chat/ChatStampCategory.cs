namespace Velto;

public enum ChatStampCategory
{
    NORMAL,
    BATTLE,
}
