namespace Velto;

public sealed class BlacklistAddRequestDto(string blacklist_user_id, int sequence)
    : UserDataRequestDto("blacklist.add", [blacklist_user_id], sequence);

public sealed class BlacklistRemoveRequestDto(string blacklist_user_id, int sequence)
    : UserDataRequestDto("blacklist.remove", [blacklist_user_id], sequence);
