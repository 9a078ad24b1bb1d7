namespace Velto;

/// <summary>A weapon that is marked when the player has all that its evolution needs.</summary>
public class WeaponEvolutionCellView : WeaponCellView
{
    /// <summary>Written before the cell is filled.</summary>
    public Func<IUserWeaponData, bool> IsReady { get; set; } = null!;
    public bool EnableEvolve { get; set; }

    protected override void Fill(WeaponThumb thumb)
    {
        EnableEvolve = IsReady(WeaponData);
        thumb.SetTextIcon(EnableEvolve ? WeaponThumbnailTextIconType.EVOLUTION : WeaponThumbnailTextIconType.NULL);
    }
}
