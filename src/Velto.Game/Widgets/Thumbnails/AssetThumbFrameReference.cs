namespace Velto;

/// <summary>The frame and the card behind the picture for each rarity and attribute.</summary>
public sealed class AssetThumbFrameReference : DataAsset
{
    public static readonly AssetThumbFrameReference Default = new();

    static readonly Remembered<(string Attribute, string Rays), Sprite> Backs = new(static key =>
        Sprite.Named($"thumb_back_{key.Attribute}{key.Rays}")
    );

    public Sprite GetFrame(Rarity rarity) =>
        Sprite.Named(
            rarity switch
            {
                Rarity.N => "thumb_frame_n",
                Rarity.SR => "thumb_frame_sr",
                Rarity.SSR => "thumb_frame_ssr",
                _ => "thumb_frame_r",
            }
        );

    public Sprite GetBack(Attribute attribute, Rarity rarity) =>
        Backs[
            (
                GameShapes.NameOf(attribute),
                rarity switch
                {
                    Rarity.SR => "_sr",
                    Rarity.SSR => "_ssr",
                    _ => "",
                }
            )
        ];
}
