namespace Velto;

/// <summary>The rarity as letters that lie on a picture.</summary>
public class NoFrameRarityIcon : VeltoIconBase
{
    public void UpdateIcon(Rarity rarity) => Show(_iconReference.ResolveNoFrameRarityIcon(rarity));
}
