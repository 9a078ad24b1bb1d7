namespace Velto;

public enum LoadingActionType
{
    START,
    END,
}
