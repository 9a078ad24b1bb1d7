namespace Vessa;

/// <summary>Assets that are single files.</summary>
public interface IResourceLoader : ILoader<byte[]>, ILoader<string>, ILoader<Texture>, ILoader<Sound>;
