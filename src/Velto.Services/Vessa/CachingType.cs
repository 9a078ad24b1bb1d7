namespace Vessa;

/// <summary>Where downloaded assets are kept.</summary>
public enum CachingType
{
    /// <summary>Bundles only, none of them ever deleted by itself.</summary>
    EngineDefault,

    /// <summary>Bundles and resources; old ones give way.</summary>
    VessaAutoDelete,

    /// <summary>Bundles and resources, none of them ever deleted by itself.</summary>
    VessaFullCache,
}
