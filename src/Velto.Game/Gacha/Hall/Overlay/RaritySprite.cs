namespace Velto;

/// <summary>The picture that belongs to a rarity.</summary>
public class RaritySprite
{
    public Rarity rarity;
    public Sprite spriteRender = null!;

    /// <summary>Those whose names begin alike and end with the rarity.</summary>
    public static List<RaritySprite> Named(string beginning, params Rarity[] rarities) =>
        [
            .. rarities.Select(rarity => new RaritySprite
            {
                rarity = rarity,
                spriteRender = Sprite.Named(beginning + rarity.ToString().ToLowerInvariant()),
            }),
        ];
}
