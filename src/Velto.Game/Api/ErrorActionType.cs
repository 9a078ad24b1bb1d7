namespace Velto;

/// <summary>What happens when the player closes the message of a failed call.</summary>
public enum ErrorActionType
{
    TO_TITLE,
    DO_RETRY,
    RELOAD_CONTENT,

    /// <summary>The screen that made the call knows what to do.</summary>
    DO_ANY_PROCESSING,
    TO_APP_STORE,
}

public enum ErrorTitleFormatType
{
    COMMON,
    HIDE,
}

/// <summary>Whether the message is the failure's own, and whether it shows the error's number.</summary>
public enum ErrorMsgFormatType
{
    COMMON,
    CONTENT,
    CONTENT_AND_HIDE_ERROR_CODE,
}
