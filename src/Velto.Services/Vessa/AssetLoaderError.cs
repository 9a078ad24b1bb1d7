namespace Vessa;

/// <summary>Why an asset could not be taken out of its bundle.</summary>
public interface AssetLoaderError : LoadError;
