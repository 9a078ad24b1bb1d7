namespace Velto;

/// <summary>A weapon that can be used up. It is marked when that can raise a skill.</summary>
public class WeaponEnhanceMaterialCellView : WeaponCellView
{
    /// <summary>Written before the cell is filled.</summary>
    public WeaponEnhanceMaterialWeaponData EnhanceData { get; set; } = null!;

    protected override void Fill(WeaponThumb thumb) =>
        thumb.SetTextIcon(EnhanceData.IsSkillUPEnabled ? WeaponThumbnailTextIconType.SKILL_UP : WeaponThumbnailTextIconType.NULL);
}
