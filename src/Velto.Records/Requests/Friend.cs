namespace Velto;

public sealed class FriendApproveRequestDto(List<string> target_user_ids, int sequence)
    : UserDataRequestDto("friend.approve", [target_user_ids], sequence);

public sealed class FriendListFriendRequestDto(int sequence) : UserDataRequestDto("friend.listFriend", [], sequence);

public sealed class FriendListPendingRequestDto(int sequence) : UserDataRequestDto("friend.listPending", [], sequence);

public sealed class FriendListUnapprovedRequestDto(int sequence) : UserDataRequestDto("friend.listUnapproved", [], sequence);

public sealed class FriendPendingRequestDto(List<string> target_user_ids, int sequence)
    : UserDataRequestDto("friend.pending", [target_user_ids], sequence);

public sealed class FriendRejectRequestDto(List<string> target_user_ids, int sequence)
    : UserDataRequestDto("friend.reject", [target_user_ids], sequence);

public sealed class FriendRemoveRequestDto(List<string> target_user_ids, int sequence)
    : UserDataRequestDto("friend.remove", [target_user_ids], sequence);

public sealed class FriendSearchRequestDto(int search_user_id, int sequence)
    : UserDataRequestDto("friend.search", [search_user_id], sequence);
