namespace Velto;

/// <summary>A weapon that is marked when the player has all that its evolution needs.</summary>
public class WeaponEvolutionCellView : WeaponCellView
{
    public bool EnableEvolve { get; set; }

    protected override void Fill(WeaponThumb thumb)
    {
        EnableEvolve = WeaponData.CanEvolution;
        thumb.SetTextIcon(EnableEvolve ? WeaponThumbnailTextIconType.EVOLUTION : WeaponThumbnailTextIconType.NULL);
    }
}
