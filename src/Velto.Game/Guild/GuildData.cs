namespace Velto;

/// <inheritdoc cref="IGuildData"/>
public class GuildData : IGuildData
{
    public string GuildId { get; set; } = "";
    public string SearchId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public IEmblemData? Emblem { get; set; }
    public List<string> RewardEmblemIds { get; set; } = [];
    public int Level { get; set; }
    public int Gold { get; set; }
    public int TotalGold { get; set; }
    public string ChatTopic { get; set; } = "";
    public int TaxRate { get; set; }
    public bool AutoApprove { get; set; }
    public string LeaderId { get; set; } = "";
    public List<string> SubLeaderIds { get; set; } = [];
    public int RegularMemberCount { get; set; }
    public int IrregularMemberCount { get; set; }
    public long CreateTime { get; set; }
    public long UpdateTime { get; set; }
    public long NameUpdateTime { get; set; }
    public long XBoostUpdateTime { get; set; }
    public List<DateTime> XBoostStarts { get; set; } = [];

    public GuildData() { }

    public GuildData(IGuildData? source)
    {
        if (source is null)
            return;
        GuildId = source.GuildId;
        SearchId = source.SearchId;
        Name = source.Name;
        Description = source.Description;
        Emblem = source.Emblem;
        RewardEmblemIds = source.RewardEmblemIds;
        Level = source.Level;
        Gold = source.Gold;
        TotalGold = source.TotalGold;
        ChatTopic = source.ChatTopic;
        TaxRate = source.TaxRate;
        AutoApprove = source.AutoApprove;
        LeaderId = source.LeaderId;
        SubLeaderIds = source.SubLeaderIds;
        RegularMemberCount = source.RegularMemberCount;
        IrregularMemberCount = source.IrregularMemberCount;
        CreateTime = source.CreateTime;
        UpdateTime = source.UpdateTime;
        NameUpdateTime = source.NameUpdateTime;
        XBoostUpdateTime = source.XBoostUpdateTime;
        XBoostStarts = source.XBoostStarts;
    }

    public string EmblemId => Emblem?.EmblemId ?? "";

    public override string ToString() =>
        $"[GuildData: GuildId={GuildId}, SearchId={SearchId}, Name={Name}, Description={Description}, "
        + $"Emblem={Emblem}, RewardEmblemIds={RewardEmblemIds}, Level={Level}, Gold={Gold}, TotalGold={TotalGold}, "
        + $"ChatTopic={ChatTopic}, TaxRate={TaxRate}, AutoApprove={AutoApprove}, LeaderId={LeaderId}, "
        + $"SubLeaderIds={SubLeaderIds}, RegularMemberCount={RegularMemberCount}, "
        + $"IrregularMemberCount={IrregularMemberCount}, CreateTime={CreateTime}, UpdateTime={UpdateTime}, "
        + $"NameUpdateTime={NameUpdateTime}, XBoostUpdateTime={XBoostUpdateTime}, XBoostStarts={XBoostStarts}, "
        + $"EmblemId={EmblemId}]";
}
