namespace Vessa;

/// <summary>Why a bundle could not be loaded.</summary>
public interface LoadError : DownloadError
{
    /// <summary>The bundle that failed, when it is not the very one that was asked for.</summary>
    string Dependency { get; }
}
