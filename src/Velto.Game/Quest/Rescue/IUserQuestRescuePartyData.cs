namespace Velto;

/// <summary>A player who is in such a battle already.</summary>
public interface IUserQuestRescuePartyData
{
    string Name { get; }
    bool IsNpc { get; }
    string UserId { get; }
    int TotalPower { get; }
    IUserCharacterData? Character { get; }
}
