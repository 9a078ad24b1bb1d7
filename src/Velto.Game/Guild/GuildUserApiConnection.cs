using static Velto.GameState;

namespace Velto;

/// <summary>Everything that happens in and around guilds.</summary>
public sealed class GuildUserApiConnection : UserApiConnectionBase
{
    static UserGuildDataManager GuildDataManager => Works.UserGuildDataManager;

    public void ExecuteGetUserGuild(Action<IUserGuildData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new GuildGetMineRequestDto(0)],
            () => onSuccess?.Invoke(User.guildGetMine is null ? null : GuildDataManager.GetUserGuild()),
            onFail,
            onMissionComplete
        );

    public void ExecuteGetGuildData(
        string guildId,
        Action<IUserGuildData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildGetRequestDto(guildId, 0)],
            () => onSuccess?.Invoke(GuildDataManager.Converter.ConvertUserGuildResponse(User.guildGet)),
            onFail,
            onMissionComplete
        );

    public void ExecuteSearchGuild(
        string searchId,
        string name,
        Action<List<IUserGuildData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildSearchRequestDto(searchId, name, 0)],
            () => onSuccess?.Invoke(GuildDataManager.GetSearchGuildList()),
            onFail,
            onMissionComplete
        );

    /// <summary>Success brings some guilds that are open, and those that the player has applied to. One of them may have let him in.</summary>
    public void ExecuteGetGuildList(
        bool autoApprove,
        Action<List<IUserGuildData>, List<IUserGuildData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildListRandomRequestDto(autoApprove, 0), new GuildListPendingMineRequestDto(0), new GuildGetMineRequestDto(0)],
            () => onSuccess?.Invoke(GuildDataManager.GetRandomGuildList(), GuildDataManager.GetPendignGuildList()),
            onFail,
            onMissionComplete
        );

    /// <summary>Success brings members and applicants.</summary>
    public void ExecuteGetGuildMemberList(
        string guildId,
        Action<List<IGuildMemberData>, List<IGuildMemberData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new GuildGetMineRequestDto(0),
                new GuildMemberListMemberRequestDto(guildId, 0),
                new GuildMemberListPendingRequestDto(guildId, 0),
            ],
            () => onSuccess?.Invoke(GuildDataManager.GetGuildMemberList(), GuildDataManager.GetPendingMemberList()),
            onFail,
            onMissionComplete
        );

    public void ExecuteGetGuildMemberList(
        string guildId,
        Action<List<IGuildMemberData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberListMemberRequestDto(guildId, 0)],
            () => onSuccess?.Invoke(GuildDataManager.GetGuildMemberList()),
            onFail,
            onMissionComplete
        );

    public void ExecuteCreateGuild(
        string name,
        string description,
        string emblemId,
        bool autoApprove,
        int taxRate,
        Action<IGuildData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildCreateRequestDto(name, description, emblemId, autoApprove, taxRate, 0), new UserGetPointRequestDto(1)],
            () => onSuccess?.Invoke(GuildDataManager.Converter.ConvertUserGuildResponse(User.guildCreate?.guild)),
            onFail,
            onMissionComplete
        );

    public void ExecuteUpdateGuild(
        string guildId,
        string name,
        string description,
        bool autoApprove,
        int taxRate,
        List<int> xboostHours,
        string emblemId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildUpdateRequestDto(guildId, name, description, autoApprove, taxRate, xboostHours, emblemId, 0)],
            () => onSuccess?.Invoke(User.guildUpdate?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteUpdateGuildRole(
        string guildId,
        string userId,
        GuildRole role,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberEditRoleRequestDto(guildId, userId, role.ToString().ToLowerInvariant(), 0), new GuildGetMineRequestDto(1)],
            () => onSuccess?.Invoke(User.guildMemberEditRole?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteApprove(
        string guildId,
        string userId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => ExecuteApprove(guildId, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteApprove(
        string guildId,
        List<string> userIds,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberApproveRequestDto(guildId, userIds, 0)],
            () => onSuccess?.Invoke(User.guildMemberApprove?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteReject(
        string guildId,
        string userId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => ExecuteReject(guildId, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteReject(
        string guildId,
        List<string> userIds,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberRejectRequestDto(guildId, userIds, 0)],
            () => onSuccess?.Invoke(User.guildMemberReject?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteFire(string guildId, string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteFire(guildId, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteFire(
        string guildId,
        List<string> userIds,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberDismissRequestDto(guildId, userIds, 0)],
            () => onSuccess?.Invoke(User.guildMemberDismiss?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecutePending(string guildId, Action<bool, bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecutePending([guildId], onSuccess, onFail, onMissionComplete);

    /// <summary>Success also tells whether a guild has taken the player in at once.</summary>
    public void ExecutePending(
        List<string> guildIds,
        Action<bool, bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildMemberPendingRequestDto(guildIds, 0)],
            () =>
                onSuccess?.Invoke(
                    User.guildMemberPending?.success ?? false,
                    User.guildMemberPending?.auto_approved_guild_ids is { Count: > 0 }
                ),
            onFail,
            onMissionComplete
        );

    public void ExecuteCancel(string guildId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteCancel([guildId], onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(List<string> guildIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new GuildMemberCancelRequestDto(guildIds, 0)],
            () => onSuccess?.Invoke(User.guildMemberCancel?.success ?? false),
            onFail,
            onMissionComplete
        );

    /// <param name="successorId">Leads the guild from then on, when the player was its leader.</param>
    public void ExecuteLeave(
        string guildId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        string? successorId = null
    ) =>
        ExecuteUserApi(
            successorId is null
                ? [new GuildMemberLeaveRequestDto(guildId, 0)]
                : [new GuildMemberEditRoleRequestDto(guildId, successorId, "leader", 0), new GuildMemberLeaveRequestDto(guildId, 1)],
            () => onSuccess?.Invoke(User.guildMemberLeave?.success ?? false),
            onFail,
            onMissionComplete
        );

    public void ExecuteGetWarpMaterials(
        Action<List<IUserGuildWarpMaterialData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GuildGetMineRequestDto(0), new GuildGetWarpMaterialsRequestDto(0)],
            () => onSuccess?.Invoke(Works.UserGuildWarpMaterialDataManager.GetAllDataList()),
            onFail,
            onMissionComplete
        );

    public void ExecuteActivateWarpMaterial(
        string warpMaterialId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new GuildActivateWarpMaterialRequestDto(warpMaterialId, 0),
                new GuildGetMineRequestDto(1),
                new GuildGetWarpMaterialsRequestDto(1),
            ],
            () =>
            {
                if (User.guildActivateWarpMaterial is { success: true })
                    ExecuteGetWarpMaterials(_ => onSuccess?.Invoke(true), onFail, onMissionComplete);
                else
                    onSuccess?.Invoke(false);
            },
            onFail,
            onMissionComplete
        );
}
