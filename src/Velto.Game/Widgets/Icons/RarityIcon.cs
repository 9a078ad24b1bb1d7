namespace Velto;

/// <summary>The rarity on a plate of its colour.</summary>
public class RarityIcon : VeltoIconBase
{
    public enum Size
    {
        SCALE_100,
        SCALE_68,
    }

    public void UpdateIcon(Rarity rarity) => Show(_iconReference.ResolveRarityIcon(rarity));

    public void SetSize(Size size) =>
        SetScale(
            size switch
            {
                Size.SCALE_68 => 0.68f,
                Size.SCALE_100 => 1,
                _ => Object.Scale.X,
            }
        );
}
