namespace Velto;

/// <summary>Who decides which friends can be ticked.</summary>
public interface IChatGroupInviteCellDelegate
{
    void OnCheck(ChatGroupInviteCell cell, bool isSelect);
    void OnShowProfile(ChatGroupInviteFriendData data);
}
