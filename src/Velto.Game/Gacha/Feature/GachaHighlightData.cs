namespace Velto;

/// <inheritdoc cref="IGachaHighlightData"/>
[Spare]
public class GachaHighlightData : IGachaHighlightData
{
    public string UserId { get; set; } = "";
    public string UserName { get; set; } = "";
    public int UserRank { get; set; }
    public DateTime Time { get; set; }
    public IWeaponData Weapon { get; set; } = null!;
    public ICharacterData Character { get; set; } = null!;

    public GachaHighlightData() { }

    public GachaHighlightData(IGachaHighlightData? source)
    {
        if (source is null)
            return;
        UserId = source.UserId;
        UserName = source.UserName;
        UserRank = source.UserRank;
        Time = source.Time;
        Weapon = new WeaponData(source.Weapon);
        Character = new CharacterData(source.Character);
    }
}
