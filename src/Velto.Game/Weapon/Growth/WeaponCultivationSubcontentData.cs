namespace Velto;

/// <summary>Opens a screen that grows weapons with one already chosen.</summary>
public class WeaponCultivationSubcontentData : ISubContentChangeData
{
    public string? userWeaponId;
}
