namespace Velto;

public sealed class GuildActivateWarpMaterialRequestDto(string warp_material_id, int sequence)
    : UserDataRequestDto("guild.activateWarpMaterial", [warp_material_id], sequence);

public sealed class GuildCreateRequestDto(string name, string description, string emblem_id, bool auto_approve, int tax_rate, int sequence)
    : UserDataRequestDto("guild.create", [name, description, emblem_id, auto_approve, tax_rate], sequence);

public sealed class GuildGetRequestDto(string guild_id, int sequence) : UserDataRequestDto("guild.get", [guild_id], sequence);

public sealed class GuildGetMineRequestDto(int sequence) : UserDataRequestDto("guild.getMine", [], sequence);

public sealed class GuildGetWarpMaterialsRequestDto(int sequence) : UserDataRequestDto("guild.getWarpMaterials", [], sequence);

public sealed class GuildListPendingMineRequestDto(int sequence) : UserDataRequestDto("guild.listPendingMine", [], sequence);

public sealed class GuildListRandomRequestDto(bool auto_approve, int sequence)
    : UserDataRequestDto("guild.listRandom", [auto_approve], sequence);

public sealed class GuildMemberApproveRequestDto(string guild_id, List<string> user_ids, int sequence)
    : UserDataRequestDto("guild.memberApprove", [guild_id, user_ids], sequence);

public sealed class GuildMemberCancelRequestDto(List<string> guild_ids, int sequence)
    : UserDataRequestDto("guild.memberCancel", [guild_ids], sequence);

public sealed class GuildMemberDismissRequestDto(string guild_id, List<string> user_ids, int sequence)
    : UserDataRequestDto("guild.memberDismiss", [guild_id, user_ids], sequence);

public sealed class GuildMemberEditRoleRequestDto(string guild_id, string user_id, string role, int sequence)
    : UserDataRequestDto("guild.memberEditRole", [guild_id, user_id, role], sequence);

public sealed class GuildMemberLeaveRequestDto(string guild_id, int sequence)
    : UserDataRequestDto("guild.memberLeave", [guild_id], sequence);

public sealed class GuildMemberListMemberRequestDto(string guild_id, int sequence)
    : UserDataRequestDto("guild.memberListMember", [guild_id], sequence);

public sealed class GuildMemberListPendingRequestDto(string guild_id, int sequence)
    : UserDataRequestDto("guild.memberListPending", [guild_id], sequence);

public sealed class GuildMemberPendingRequestDto(List<string> guild_ids, int sequence)
    : UserDataRequestDto("guild.memberPending", [guild_ids], sequence);

public sealed class GuildMemberRejectRequestDto(string guild_id, List<string> user_ids, int sequence)
    : UserDataRequestDto("guild.memberReject", [guild_id, user_ids], sequence);

public sealed class GuildSearchRequestDto(string search_id, string name, int sequence)
    : UserDataRequestDto("guild.search", [search_id, name], sequence);

public sealed class GuildUpdateRequestDto(
    string guild_id,
    string name,
    string description,
    bool auto_approve,
    int tax_rate,
    List<int> xboost_hours,
    string emblem_id,
    int sequence
) : UserDataRequestDto("guild.update", [guild_id, name, description, auto_approve, tax_rate, xboost_hours, emblem_id], sequence);
