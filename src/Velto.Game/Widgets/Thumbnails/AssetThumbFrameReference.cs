namespace Velto;

/// <summary>The frame and the card behind the picture for each rarity and attribute.</summary>
public sealed class AssetThumbFrameReference : DataAsset
{
    public static readonly AssetThumbFrameReference Default = new();

    public Sprite GetFrame(Rarity rarity) => Sprite.Named(rarity switch
    {
        Rarity.N => "thumb_frame_n", Rarity.SR => "thumb_frame_sr", Rarity.SSR => "thumb_frame_ssr", _ => "thumb_frame_r"
    });

    public Sprite GetBack(Attribute attribute, Rarity rarity)
    {
        var name = attribute is Attribute.ALL or Attribute.UNSET or Attribute.SELF or Attribute.NONE ? "null" : attribute.ToString().ToLowerInvariant();
        var rays = rarity switch { Rarity.SR when name != "null" => "_sr", Rarity.SSR when name != "null" => "_ssr", _ => "" };
        return Sprite.Named($"thumb_back_{name}{rays}");
    }
}
