namespace Velto;

/// <summary>Does what is asked for on the row of a member or an applicant.</summary>
public interface IGuildMemberCellDelegate
{
    void OnEditRole(GuildMemberCellData data);
    void OnFire(GuildMemberCellData data);
    void OnApprove(GuildMemberCellData data);
    void OnReject(GuildMemberCellData data);
    void OnTapMember(GuildMemberCellData data);
    void OnLongTapMember(GuildMemberCellData data);
}
