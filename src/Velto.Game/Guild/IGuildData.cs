namespace Velto;

/// <summary>A guild.</summary>
public interface IGuildData
{
    string GuildId { get; }
    string SearchId { get; }
    string Name { get; }
    string Description { get; }
    IEmblemData? Emblem { get; }
    List<string> RewardEmblemIds { get; }
    int Level { get; }
    int Gold { get; }
    int TotalGold { get; }
    string ChatTopic { get; }
    int TaxRate { get; }
    bool AutoApprove { get; }
    string LeaderId { get; }
    List<string> SubLeaderIds { get; }
    int RegularMemberCount { get; }
    int IrregularMemberCount { get; }
    long CreateTime { get; }
    long UpdateTime { get; }
    long NameUpdateTime { get; }
    long XBoostUpdateTime { get; }
    List<DateTime> XBoostStarts { get; }
    string EmblemId { get; }
}
