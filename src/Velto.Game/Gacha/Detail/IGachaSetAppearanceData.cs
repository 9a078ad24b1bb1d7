namespace Velto;

/// <summary>A character or weapon that can appear in a draw.</summary>
public interface IGachaSetAppearanceData
{
    IWeaponData Weapon { get; }
    ICharacterData Character { get; }
    bool IsFeatured { get; }
    bool IsNew { get; }
    bool IsUp { get; }
}
