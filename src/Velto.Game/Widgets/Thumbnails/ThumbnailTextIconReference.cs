namespace Velto;

/// <summary>The small plates with words that lie on thumbnails.</summary>
public sealed class ThumbnailTextIconReference : DataAsset
{
    public static readonly ThumbnailTextIconReference Default = new();

    public Sprite ResolveCharaThumbText(CharaThumbnailTextIconType type) =>
        Sprite.Named(
            type switch
            {
                CharaThumbnailTextIconType.NEW => "text_new",
                CharaThumbnailTextIconType.FRIEND => "text_friend",
                CharaThumbnailTextIconType.LIMITBREAK => "text_limitbreak",
                CharaThumbnailTextIconType.LEADER => "text_leader",
                _ => "icon_null",
            }
        );

    public Sprite ResolveWeaponThumbText(WeaponThumbnailTextIconType type) =>
        Sprite.Named(
            type switch
            {
                WeaponThumbnailTextIconType.NEW => "text_new",
                WeaponThumbnailTextIconType.EVOLVE_PT_DIVIDE => "text_evolve_pt",
                WeaponThumbnailTextIconType.SKILL_GET => "text_skill_get",
                WeaponThumbnailTextIconType.SKILL_UP => "text_skill_up",
                WeaponThumbnailTextIconType.EVOLUTION => "text_evolution",
                _ => "icon_null",
            }
        );
}
