namespace Velto;

/// <summary>Who is told of taps on a friend's row.</summary>
public interface IFriendCellDelegate
{
    void OnApprove(IFriendData data);
    void OnReject(IFriendData data);
    void OnCancel(IFriendData data);
    void OnShowDetail(IFriendData data);
}
