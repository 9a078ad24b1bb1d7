namespace Velto;

/// <summary>A lucky draw of another player.</summary>
public interface IGachaHighlightData
{
    string UserId { get; }
    string UserName { get; }
    int UserRank { get; }
    DateTime Time { get; }
    IWeaponData Weapon { get; }
    ICharacterData Character { get; }
}
