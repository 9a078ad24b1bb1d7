namespace Velto;

/// <summary>A member or applicant in a list.</summary>
public class GuildMemberCellData : GuildMemberData, IGuildCellData
{
    public bool VisibleFooter { get; set; }

    public GuildMemberCellData() { }

    public GuildMemberCellData(IGuildMemberData source)
        : base(source) { }
}
