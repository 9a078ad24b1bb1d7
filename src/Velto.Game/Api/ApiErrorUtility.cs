using static Velto.ErrorActionType;
using Message = Velto.ErrorMsgFormatType;
using Title = Velto.ErrorTitleFormatType;

namespace Velto;

/// <summary>Which message and which way out each failure has. What no row names ends at the title.</summary>
public static class ApiErrorUtility
{
    const string COMMON_ERRORS = "common.errors",
        NOT_REACHABLE = "network.not_reachable",
        TIMEOUT = "network.timeout";

    // csharpier-ignore
    public static ErrorHandlingData[] ErrorHandlingDatas { get; } =
    [
        .. Rows(TO_TITLE, Title.COMMON, Message.COMMON, "common.errors"),
        .. Rows(DO_RETRY, Title.COMMON, Message.CONTENT_AND_HIDE_ERROR_CODE, "network.not_reachable", "network.timeout"),
        .. Rows(TO_TITLE, Title.HIDE, Message.CONTENT_AND_HIDE_ERROR_CODE, "master.version"),
        .. Rows(TO_APP_STORE, Title.HIDE, Message.CONTENT_AND_HIDE_ERROR_CODE, "marlo.version.updateRequired"),
        .. Rows(TO_TITLE, Title.HIDE, Message.CONTENT_AND_HIDE_ERROR_CODE, "tovik.token.expired", "maintenance.under_maintenance", "user.banned"),
        .. Rows(DO_ANY_PROCESSING, Title.COMMON, Message.CONTENT, "friend.upper_limit", "friend.status_invalid"),
        .. Rows(DO_ANY_PROCESSING, Title.COMMON, Message.CONTENT_AND_HIDE_ERROR_CODE,
            "phrase.banned_phrase", "present.invalid_present_id", "profile.comment.invalid_length", "profile.name.invalid_length",
            "profile.name.invalid_interval", "user.banned_text", "shop.out_of_term", "stamina.already_max"),
        .. Rows(RELOAD_CONTENT, Title.COMMON, Message.CONTENT_AND_HIDE_ERROR_CODE,
            "condition.day_of_time.after_end", "condition.day_of_week.invalid_day_of_week", "condition.time.after_end"),
        .. Rows(DO_ANY_PROCESSING, Title.COMMON, Message.CONTENT_AND_HIDE_ERROR_CODE,
            "chat.group.topic_upper_limit", "chat.group.upper_limit", "chat.name.invalid_length", "chat.name.ng_word"),
        .. Rows(DO_ANY_PROCESSING, Title.COMMON, Message.CONTENT, "happy_box.start.already_purchased", "happy_box.start.not_found"),
        .. Rows(RELOAD_CONTENT, Title.COMMON, Message.CONTENT,
            "happy_box.open.already_received", "happy_box.open.invalid_parameter", "happy_box.open.out_of_term"),
        .. Rows(RELOAD_CONTENT, Title.HIDE, Message.CONTENT_AND_HIDE_ERROR_CODE,
            "guild.create.invalid_name", "guild.create.invalid_description", "guild.create.user_already_joined", "guild.update.invalid_name",
            "guild.update.invalid_description", "guild.update.not_belong", "guild.update.forbidden", "guild.update.invalid_time_xboost",
            "guild.member.guild_not_found", "guild.member.not_belong", "guild.member.forbidden", "guild.member.invalid_user_status",
            "guild.member.invalid_user_role", "guild.member.invalid_guild_status", "guild.member.invalid_term", "guild.warp_material.invalid_param",
            "guild.warp_material.guild_not_found", "guild.warp_material.insufficient_gold", "guild.warp_material.level_not_reach",
            "guild.warp_material.already_activated", "guild.warp_material.forbidden_user"),
        .. Rows(RELOAD_CONTENT, Title.HIDE, Message.CONTENT_AND_HIDE_ERROR_CODE, "quest.is_not_xboost", "mission.out_of_term"),
        .. Rows(TO_TITLE, Title.COMMON, Message.CONTENT_AND_HIDE_ERROR_CODE, "user.limit_of_registration"),
    ];

    // Only services on the player's own disk say this. The call was undone as a whole, so it can be made again.
    static readonly ErrorHandlingData StorageFull = new(
        QVX.ErrorCode.Storage.Full,
        DO_RETRY,
        Title.COMMON,
        Message.CONTENT_AND_HIDE_ERROR_CODE
    );

    // Who follows an old invitation learns why he finds nobody.
    static readonly ErrorHandlingData GroupOver = new(
        "chat.group.not_found",
        DO_ANY_PROCESSING,
        Title.COMMON,
        Message.CONTENT_AND_HIDE_ERROR_CODE
    );

    static readonly Dictionary<string, ErrorHandlingData> ByCode = ErrorHandlingDatas
        .Append(StorageFull)
        .Append(GroupOver)
        .ToDictionary(row => row.ErrorCode);

    public static ErrorHandlingData GetErrorHandlingData(string? errorCode) =>
        ByCode.GetValueOrDefault(errorCode ?? "") ?? ByCode[COMMON_ERRORS];

    /// <summary>The row for a failure as a whole; none for a call that was ended on purpose.</summary>
    public static ErrorHandlingData? GetErrorHandlingData(ErrorData error) =>
        error.IsCanceled
            ? null
            : GetErrorHandlingData(
                !error.IsInternetReachable ? NOT_REACHABLE
                : error.IsTimeout || error.StatusCode == 0 ? TIMEOUT
                : error.ErrorResponse?.code
            );

    /// <summary>Whether this is the one failure that the asking screen handles by itself.</summary>
    public static bool IsDoAnyProcessingActionError(ErrorData? errorData, string? targetErrorCode) =>
        !string.IsNullOrEmpty(targetErrorCode)
        && errorData?.ErrorResponse?.code == targetErrorCode
        && ByCode.GetValueOrDefault(targetErrorCode) is { ErrorActionType: DO_ANY_PROCESSING };

    public static string? GetVeltoErrorCodeToI18Message(ErrorHandlingData errorHandlingData)
    {
        var key = errorHandlingData.ErrorCode.Replace('.', '_').ToUpperInvariant();
        return errorHandlingData.ErrorActionType == TO_APP_STORE
            ? I18nHelper.Get(key, VeltoConfig.PLATFORM_STORE_NAME)
            : I18nHelper.Get(key);
    }

    public static string? GetVeltoErrorCodeToCreateMessage(ErrorHandlingData handlingData, ErrorResponseDto? errorResponseData)
    {
        var number = errorResponseData?.id ?? 0;
        return handlingData.ErrorMsgFormatType switch
        {
            Message.COMMON => I18nHelper.Get("ERROR_COMMON_MESSAGE", number),
            Message.CONTENT => I18nHelper.Get("ERROR_CONTENT_MESSAGE", GetVeltoErrorCodeToI18Message(handlingData), number),
            _ => GetVeltoErrorCodeToI18Message(handlingData),
        };
    }

    static IEnumerable<ErrorHandlingData> Rows(ErrorActionType action, Title title, Message message, params string[] codes) =>
        codes.Select(code => new ErrorHandlingData(code, action, title, message));
}
