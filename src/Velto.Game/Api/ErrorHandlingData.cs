namespace Velto;

/// <summary>How the player learns of one kind of failure, and how the game goes on.</summary>
public sealed record ErrorHandlingData(
    string ErrorCode,
    ErrorActionType ErrorActionType,
    ErrorTitleFormatType ErrorTitleFormatType,
    ErrorMsgFormatType ErrorMsgFormatType
);
