namespace Vessa;

/// <summary>Why a bundle could not be loaded.</summary>
public interface LoadError : DownloadError;
