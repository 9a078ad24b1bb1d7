namespace Vessa;

/// <summary>Codes of the network and of the disk.</summary>
public abstract class DownloadErrorCode : DatabaseErrorCode
{
    public const string NetworkUnknownReason = "vessa.network.unknown_reason";
    public const string NetworkUnreachable = "vessa.network.unreachable";
    public const string NetworkCommunication = "vessa.network.communication";
    public const string NetworkAuthentication = "vessa.network.authentication";
    public const string NetworkForbidden = "vessa.network.forbidden";
    public const string NetworkNotFound = "vessa.network.not_found";
    public const string NetworkInternalServerError = "vessa.network.internal_server_error";
    public const string NetworkServiceUnavailable = "vessa.network.service_unavailable";
    public const string NetworkTimeout = "vessa.network.timeout";
    public const string NetworkMd5Checksum = "vessa.network.md5_checksum";
    public const string NetworkCancel = "vessa.network.cancel";
    public const string NetworkClientError = "vessa.network.client_error";
    public const string NetworkServerError = "vessa.network.server_error";
    public const string IOUnknownReason = "vessa.io.unknown_reason";
    public const string IOStorageFull = "vessa.io.storage_full";
    public const string IOPermission = "vessa.io.permission";

    /// <summary>The first digits of the states with which a service refuses, and of those with which it fails.</summary>
    public const int ClientErrorCode = 4,
        ServerErrorCode = 5;

    public static new bool Defines(string? code) => Begins(code, "vessa.network.") || Begins(code, "vessa.io.");

    public static new bool Contains(string? code) => DatabaseErrorCode.Defines(code) || Defines(code);

    public static void ConvertErrorCode(int status, out string code) =>
        code = status switch
        {
            401 => NetworkAuthentication,
            403 => NetworkForbidden,
            404 => NetworkNotFound,
            408 or 504 => NetworkTimeout,
            500 => NetworkInternalServerError,
            503 => NetworkServiceUnavailable,
            _ when status / 100 == ClientErrorCode => NetworkClientError,
            _ when status / 100 == ServerErrorCode => NetworkServerError,
            _ => NetworkCommunication,
        };

    public static string FromIOException(Exception exception) =>
        exception switch
        {
            UnauthorizedAccessException => IOPermission,
            _ when Files.IsDiskFull(exception) => IOStorageFull,
            _ => FromIOExceptionMessage(exception.Message),
        };

    public static string FromIOExceptionMessage(string text) =>
        text.Contains("not enough space", StringComparison.Ordinal) || text.Contains("Disk full", StringComparison.Ordinal)
            ? IOStorageFull
            : IOUnknownReason;
}
