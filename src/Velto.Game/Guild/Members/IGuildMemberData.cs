namespace Velto;

/// <summary>A member of a guild.</summary>
public interface IGuildMemberData
{
    string UserId { get; }
    string Name { get; }
    string GuildId { get; }
    GuildMemberStatus Status { get; }
    GuildRole Role { get; }
    int Rank { get; }
    int TotalPower { get; }
    int MaxTotalPower { get; }
    string Comment { get; }
    long AccessTime { get; }
    UserCharacterData? LeaderCharacter { get; }
    string? BattleId { get; }
    string? QuestId { get; }
    string? AssetId { get; }
    string? SkeletonType { get; }
}
