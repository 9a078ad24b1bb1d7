using static Velto.Workshop.ResultExamples;

namespace Velto.Workshop;

static class FriendContentViewSamples
{
    [Sample]
    static void Friends(FriendContentView view) => Fill(view, FriendTabType.LIST);

    [Sample]
    static void Asked(FriendContentView view) => Fill(view, FriendTabType.PENDING);

    [Sample]
    static void Asking(FriendContentView view) => Fill(view, FriendTabType.UNAPPROVED);

    [Sample]
    static void Search(FriendContentView view) => Fill(view, FriendTabType.SEARCH);

    [Sample]
    static void Nobody(FriendContentView view)
    {
        view.Setup(new Nothing());
        view.StartContent(FriendTabType.LIST);
    }

    static void Fill(FriendContentView view, FriendTabType tab)
    {
        view.Setup(new Nothing());
        foreach (var list in Enum.GetValues<FriendTabType>())
            view.UpdateFriendList(list, [.. Players, .. Players]);
        view.UpdateNotiCount(FriendTabType.UNAPPROVED, 6);
        view.UpdateSortKey(FriendSortKey.LEADER_LEVEL);
        view.UpdateFriendCount(12, 45);
        view.UpdateMySearchId(48_201_337);
        view.StartContent(tab);
    }

    sealed class Nothing : IFriendDelegate
    {
        public void OnApprove(IFriendData data) { }

        public void OnReject(IFriendData data) { }

        public void OnCancel(IFriendData data) { }

        public void OnShowDetail(IFriendData data) { }

        public void OnSearch(int userId) { }

        public void OnCopy() { }

        public void OnCancelAll() { }

        public void OnRejectAll() { }

        public void OnSort() { }

        public void OnChangePage(FriendTabType type) { }
    }
}

static class FriendSortPopupSamples
{
    [Sample]
    static void RankFirst(FriendSortPopupViewModel popup)
    {
        popup.SortKey = FriendSortKey.PLAYER_RANK;
        popup.SortType = SortType.DESC;
        popup.PopupData = new GenericPopupData();
    }
}

static class FriendBaseCellSamples
{
    [Sample]
    static void Friend(FriendBaseCell cell) => cell.Setup(Players[1]);
}
