namespace Velto;

/// <inheritdoc cref="IHappyBoxCharacterGroupData"/>
public class HappyBoxCharacterGroupData : IHappyBoxCharacterGroupData
{
    public int HappyBoxCharacterGroupID { get; set; }
    public HappyBoxCharacterGroupType Type { get; set; }
    public int Day { get; set; }
    public List<IHappyBoxCharacterData> CharacterList { get; set; } = [];
}
