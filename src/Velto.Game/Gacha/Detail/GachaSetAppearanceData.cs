namespace Velto;

/// <inheritdoc cref="IGachaSetAppearanceData"/>
[Spare]
public class GachaSetAppearanceData : IGachaSetAppearanceData
{
    public IWeaponData Weapon { get; set; } = null!;
    public ICharacterData Character { get; set; } = null!;
    public bool IsFeatured { get; set; }
    public bool IsNew { get; set; }
    public bool IsUp { get; set; }
}
