namespace Velto;

/// <summary>Those who stand by the box together.</summary>
public interface IHappyBoxCharacterGroupData
{
    int HappyBoxCharacterGroupID { get; }
    HappyBoxCharacterGroupType Type { get; }
    int Day { get; }
    List<IHappyBoxCharacterData> CharacterList { get; }
}
