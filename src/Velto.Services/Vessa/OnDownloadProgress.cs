namespace Vessa;

/// <param name="contentLength">0 while unknown.</param>
public delegate void OnDownloadProgress(string name, ulong received, ulong contentLength);
