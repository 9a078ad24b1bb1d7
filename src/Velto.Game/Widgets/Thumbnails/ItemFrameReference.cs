namespace Velto;

/// <summary>The frame of an item for each rarity.</summary>
public sealed class ItemFrameReference : DataAsset
{
    public static readonly ItemFrameReference Default = new();

    public Sprite GetRarityBaseFrame(Rarity rarity) =>
        Sprite.Named(
            rarity switch
            {
                Rarity.N => "thumb_frame_n",
                Rarity.R => "thumb_frame_r",
                Rarity.SR => "thumb_frame_sr",
                Rarity.SSR => "thumb_frame_ssr",
                _ => "thumb_frame_none",
            }
        );
}
