using Vessa;

namespace Velto;

/// <summary>Whether a failed download is worth another try.</summary>
public static class DownloadErrors
{
    extension(DownloadError? error)
    {
        /// <summary>The network failed, not the disk and not the list of files.</summary>
        public bool CanRetry =>
            error?.Code
                is DownloadErrorCode.NetworkCommunication
                    or DownloadErrorCode.NetworkTimeout
                    or DownloadErrorCode.NetworkUnreachable
                    or DownloadErrorCode.NetworkMd5Checksum
                    or DownloadErrorCode.NetworkServiceUnavailable
                    or DownloadErrorCode.NetworkServerError
                    or DownloadErrorCode.NetworkUnknownReason;

        /// <summary>The player can do something about it before he tries again.</summary>
        public bool HasRemedy => error.CanRetry || error?.Code == DownloadErrorCode.IOStorageFull;
    }
}
