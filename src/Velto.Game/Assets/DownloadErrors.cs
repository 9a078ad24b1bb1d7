using Vessa;

namespace Velto;

/// <summary>What a failed download tells the player, and whether trying again may help.</summary>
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

        public string Text =>
            error?.Code switch
            {
                DownloadErrorCode.NetworkCommunication => I18nHelper.Get("VESSA_COMMUNICATION"),
                DownloadErrorCode.IOStorageFull => I18nHelper.Get("VESSA_STORAGE_FULL"),
                DownloadErrorCode.NetworkNotFound => I18nHelper.Get("VESSA_NETWORK_NOT_FOUND", ClientErrorCode.VSX_ERROR_UPDATE_DB),
                _ => error.CanRetry
                    ? I18nHelper.Get("VESSA_TIMEOUT")
                    : I18nHelper.Get("ERROR_COMMON_MESSAGE", ClientErrorCode.VSX_ERROR_UPDATE_DB),
            };
    }
}
