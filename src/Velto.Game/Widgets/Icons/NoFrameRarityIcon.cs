namespace Velto;

/// <summary>The rarity as letters that lie on a picture.</summary>
public class NoFrameRarityIcon : VeltoIconBase
{
    Rarity _rarity;

    public void UpdateIcon(Rarity rarity)
    {
        _rarity = rarity;
        Show(_iconReference.ResolveNoFrameRarityIcon(rarity));
    }
}
