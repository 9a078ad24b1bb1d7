namespace Velto;

/// <summary>Another player, as friend lists show him.</summary>
public interface IFriendData
{
    string UserId { get; }
    string Name { get; }
    FriendStatus Status { get; }
    int Rank { get; }
    int TotalPower { get; }
    int MaxTotalPower { get; }
    string Comment { get; }
    long AccessTime { get; }
    long UpdateTime { get; }
    IUserCharacterData? LeaderCharacter { get; }
    int LeaderCharacterLevel { get; }
    string? BattleId { get; }
    bool IsRequestable { get; }
}
