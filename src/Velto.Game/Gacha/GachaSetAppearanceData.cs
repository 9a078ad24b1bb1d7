#nullable disable

namespace Velto;

/// <inheritdoc cref="IGachaSetAppearanceData"/>
public class GachaSetAppearanceData : IGachaSetAppearanceData
{
    public IWeaponData Weapon { get; set; }
    public ICharacterData Character { get; set; }
    public bool IsFeatured { get; set; }
    public bool IsNew { get; set; }
    public bool IsUp { get; set; }
}
