namespace Pallo;

/// <summary>Why the service refused a request.</summary>
public static class ErrorCode
{
    public const string SystemFailure = "system_failure";
    public const string InvalidArgument = "invalid_argument";
    public const string ArgumentLimit = "argument_limit";
    public const string AppNotFound = "app_not_found";
    public const string NodeNotFound = "node_not_found";
    public const string AuthenticationDenied = "authentication_denied";
    public const string AuthenticationCheck = "authentication_check";
    public const string AuthorizationDenied = "authorization_denied";
    public const string AuthorizationCheck = "authorization_check";
    public const string SessionNotFound = "session_not_found";
    public const string SessionNotReady = "session_not_ready";
    public const string SessionInvalid = "session_invalid";
    public const string RoomNotFound = "room_not_found";
    public const string RoomAlreadyExists = "room_already_exists";
    public const string RoomAlreadyJoined = "room_already_joined";
    public const string RoomNotJoined = "room_not_joined";
    public const string RoomFull = "room_full";
    public const string RoomLocked = "room_locked";
    public const string HistoryNotFound = "history_not_found";
}
