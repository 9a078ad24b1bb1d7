namespace Velto;

/// <inheritdoc cref="IGuildMemberData"/>
public class GuildMemberData : IGuildMemberData
{
    public string UserId { get; set; } = "";
    public string Name { get; set; } = "";
    public string GuildId { get; set; } = "";
    public GuildMemberStatus Status { get; set; }
    public GuildRole Role { get; set; }
    public int Rank { get; set; }
    public int TotalPower { get; set; }
    public int MaxTotalPower { get; set; }
    public string Comment { get; set; } = "";
    public long AccessTime { get; set; }
    public UserCharacterData? LeaderCharacter { get; set; }
    public string? BattleId { get; set; }
    public string? QuestId { get; set; }

    public GuildMemberData() { }

    public GuildMemberData(IGuildMemberData? source)
    {
        if (source is null)
            return;
        UserId = source.UserId;
        Name = source.Name;
        GuildId = source.GuildId;
        Status = source.Status;
        Role = source.Role;
        Rank = source.Rank;
        TotalPower = source.TotalPower;
        MaxTotalPower = source.MaxTotalPower;
        Comment = source.Comment;
        AccessTime = source.AccessTime;
        LeaderCharacter = source.LeaderCharacter;
        BattleId = source.BattleId;
        QuestId = source.QuestId;
    }

    public string? AssetId => LeaderCharacter?.AssetId;
    public string? SkeletonType => LeaderCharacter?.SkeletonType;
}
