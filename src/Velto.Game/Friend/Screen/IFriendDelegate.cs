namespace Velto;

/// <summary>Who is told of all that is tapped on the pages of friends.</summary>
public interface IFriendDelegate
{
    void OnApprove(IFriendData data);
    void OnReject(IFriendData data);
    void OnCancel(IFriendData data);
    void OnShowDetail(IFriendData data);
    void OnSearch(int userId);

    /// <summary>The player's own ID is on the clipboard now.</summary>
    void OnCopy();
    void OnCancelAll();
    void OnRejectAll();
    void OnSort();

    /// <summary>By a tab or a flick.</summary>
    void OnChangePage(FriendTabType type);
}
