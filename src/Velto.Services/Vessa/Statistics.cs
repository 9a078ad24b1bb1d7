namespace Vessa;

/// <summary>What the client has received since the start.</summary>
public static class Statistics
{
    public static class Network
    {
        static long _downloadedBytes,
            _downloadedContentBytes;

        public static ulong DownloadedBytes => (ulong)Volatile.Read(ref _downloadedBytes);

        /// <summary>Of these, assets.</summary>
        public static ulong DownloadedContentBytes => (ulong)Volatile.Read(ref _downloadedContentBytes);

        internal static void Count(int bytes, bool isContent)
        {
            Interlocked.Add(ref _downloadedBytes, bytes);
            if (isContent)
                Interlocked.Add(ref _downloadedContentBytes, bytes);
        }
    }
}
