namespace Vessa;

/// <summary>Why something could not be fetched.</summary>
public interface DownloadError : DatabaseError;
