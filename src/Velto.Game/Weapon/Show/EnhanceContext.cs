namespace Velto;

/// <summary>What one show is about, and the models that it needs.</summary>
public class EnhanceContext
{
    public required CultivationAnimationData data;
    public required EnhanceAssets assets;
}
