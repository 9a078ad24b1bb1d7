using static Velto.GameState;

namespace Velto;

/// <summary>Everything that the guild screens ask and do. Each call answers its caller; the Work is never busy.</summary>
public class GuildWork : BaseWork
{
    static UserGuildDataManager GuildDataManager => Works.UserGuildDataManager;
    static EmblemDataManager EmblemDataManager => Works.EmblemDataManager;
    static GuildUserApiConnection GuildUserApiConnection => Calls.GuildUserApiConnection;

    // ---- the player's guild

    public void ExecuteGetUserGuild(Action<IGuildData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        GuildUserApiConnection.ExecuteGetUserGuild(onSuccess, onFail, onMissionComplete);

    /// <summary>Null for a player without a guild.</summary>
    public void ExecuteGetTopData(Action<GuildTopData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        GuildUserApiConnection.ExecuteGetWarpMaterials(
            _ =>
            {
                if (GuildDataManager.GetUserGuildId() is not { } guildId)
                    onSuccess?.Invoke(null);
                else
                    GuildUserApiConnection.ExecuteGetGuildMemberList(
                        guildId,
                        (List<IGuildMemberData> _) => onSuccess?.Invoke(CreateGuildTopData()),
                        onFail,
                        onMissionComplete
                    );
            },
            onFail,
            onMissionComplete
        );

    public GuildTopData CreateGuildTopData()
    {
        var guild = GuildDataManager.GetUserGuild();
        var members = GuildDataManager
            .GetGuildMemberList()
            .OfType<GuildMemberData>()
            .OrderByDescending(static member => member.AccessTime)
            .ToList();
        var me = members.Find(member => member.UserId == GetMyUserId());
        if (me is not null)
            members.Remove(me);
        return new()
        {
            guild = guild as UserGuildData,
            user = me,
            memberList = members,
            emblem = EmblemDataManager.GetData(guild?.EmblemId),
            warpMaterialList = GetWarpMaterialCellDataList(),
        };
    }

    public void ExecuteCreateGuild(
        string name,
        string description,
        string emblemId,
        bool autoApprove,
        int taxRate,
        Action<IGuildData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteCreateGuild(name, description, emblemId, autoApprove, taxRate, onSuccess, onFail, onMissionComplete);

    public void ExecuteUpdateGuild(
        string guildId,
        string name,
        string description,
        bool autoApprove,
        int taxRate,
        List<int> xboostTimes,
        string emblemId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteUpdateGuild(
            guildId,
            name,
            description,
            autoApprove,
            taxRate,
            xboostTimes,
            emblemId,
            onSuccess,
            onFail,
            onMissionComplete
        );

    /// <summary>Success brings the guild's screen anew; null when the server refused.</summary>
    public void ExecuteUpdateGuild(
        IGuildData guild,
        Action<GuildTopData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUpdateGuild(
            guild.GuildId,
            guild.Name,
            guild.Description,
            guild.AutoApprove,
            guild.TaxRate,
            [.. (guild.XBoostStarts ?? []).Select(static start => DateUtils.ToJstDateTime(DateUtils.ToUnixTime(start)).Hour)],
            guild.EmblemId,
            success => onSuccess?.Invoke(success ? CreateGuildTopData() : null),
            onFail,
            onMissionComplete
        );

    /// <summary>False without a guild; then nothing is sent.</summary>
    /// <inheritdoc cref="GuildUserApiConnection.ExecuteLeave"/>
    public bool ExecuteLeave(Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete, string? successorId = null)
    {
        if (GuildDataManager.GetUserGuildId() is not { Length: > 0 } id)
            return false;
        GuildUserApiConnection.ExecuteLeave(id, onSuccess, onFail, onMissionComplete, successorId);
        return true;
    }

    // ---- members

    public void ExecuteGetMemberListData(
        string guildId,
        Action<GuildMemberListData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteGetGuildMemberList(
            guildId,
            (members, applicants) =>
                onSuccess?.Invoke(
                    new()
                    {
                        memberList = CreateMemberCellDataList(SortMemberList(members), true),
                        pendingList = CreateMemberCellDataList(applicants, false),
                    }
                ),
            onFail,
            onMissionComplete
        );

    public void ExecuteGetGuildMemberList(
        string guildId,
        Action<List<IGuildMemberData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteGetGuildMemberList(guildId, onSuccess, onFail, onMissionComplete);

    /// <summary>The leader, his helpers, then whoever was here last.</summary>
    public List<IGuildMemberData> SortMemberList(List<IGuildMemberData> members) =>
        [
            .. members
                .Where(static member => member.Role != GuildRole.NONE)
                .OrderBy(static member => member.Role)
                .ThenByDescending(static member => member.Role == GuildRole.NORMAL ? member.AccessTime : 0),
        ];

    /// <summary>Only the leader gets buttons, and none for himself.</summary>
    public List<GuildMemberCellData> CreateMemberCellDataList(List<IGuildMemberData> members, bool isMember)
    {
        var isLeader = GuildDataManager.IsGuildLeader();
        return members.ConvertAll(member => new GuildMemberCellData(member)
        {
            VisibleFooter = isLeader && (!isMember || member.UserId != GetMyUserId()),
        });
    }

    public void ExecuteUpdateGuildRole(
        string guildId,
        string userId,
        GuildRole role,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteUpdateGuildRole(guildId, userId, role, onSuccess, onFail, onMissionComplete);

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
    ) => GuildUserApiConnection.ExecuteApprove(guildId, userIds, onSuccess, onFail, onMissionComplete);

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
    ) => GuildUserApiConnection.ExecuteReject(guildId, userIds, onSuccess, onFail, onMissionComplete);

    public void ExecuteFire(string guildId, string userId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteFire(guildId, [userId], onSuccess, onFail, onMissionComplete);

    public void ExecuteFire(
        string guildId,
        List<string> userIds,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteFire(guildId, userIds, onSuccess, onFail, onMissionComplete);

    // ---- other guilds

    public void ExecuteGetGuildData(
        string guildId,
        Action<IUserGuildData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteGetGuildData(guildId, onSuccess, onFail, onMissionComplete);

    public void ExecuteGetSearchData(
        bool autoApprove,
        Action<GuildSearchData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteGetGuildList(
            autoApprove,
            (open, applied) =>
                onSuccess?.Invoke(
                    new()
                    {
                        randomList = open.ConvertAll(Found),
                        unapprovedList = applied.ConvertAll(static guild => new GuildSearchCellData(guild)
                        {
                            Type = GuildSearchCellData.CellType.CANCEL,
                        }),
                    }
                ),
            onFail,
            onMissionComplete
        );

    /// <summary>Success brings an empty guild when there is none with that number.</summary>
    public void ExecuteIDSearchGuild(
        string guildId,
        Action<GuildSearchCellData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteSearchGuild(
            guildId,
            "",
            guilds => onSuccess?.Invoke(guilds.Count == 0 ? new() : Found(guilds[0])),
            onFail,
            onMissionComplete
        );

    public void ExecuteNameSearchGuild(
        string name,
        Action<List<GuildSearchCellData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteSearchGuild(
            "",
            name,
            guilds => onSuccess?.Invoke(guilds.ConvertAll(Found)),
            onFail,
            onMissionComplete
        );

    static GuildSearchCellData Found(IUserGuildData guild) =>
        new(guild)
        {
            Type = guild.Status == GuildMemberStatus.PENDING ? GuildSearchCellData.CellType.CANCEL : GuildSearchCellData.CellType.PENDING,
        };

    /// <summary>Success also tells whether a guild has taken the player in at once.</summary>
    public void ExecutePending(string guildId, Action<bool, bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecutePending([guildId], onSuccess, onFail, onMissionComplete);

    public void ExecutePending(
        List<string> guildIds,
        Action<bool, bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecutePending(guildIds, onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(string guildId, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteCancel([guildId], onSuccess, onFail, onMissionComplete);

    public void ExecuteCancel(List<string> guildIds, Action<bool>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        GuildUserApiConnection.ExecuteCancel(guildIds, onSuccess, onFail, onMissionComplete);

    // ---- emblems and warp materials

    /// <summary>Those that the guild has won, then those that everybody has.</summary>
    public List<GuildEmblemCellData> GetEmblemCellDataList(string? defaultEmblemId) =>
        [
            .. GuildDataManager
                .GetRewardEmblemIds()
                .Select(EmblemDataManager.GetData)
                .OfType<IEmblemData>()
                .Where(static emblem => emblem.EmblemType == EmblemType.REWARD)
                .Concat(EmblemDataManager.GetEmblemDataList(EmblemType.DEFAULT))
                .Select(emblem => new GuildEmblemCellData
                {
                    emblemId = emblem.EmblemId,
                    assetId = emblem.AssetId,
                    name = emblem.Name,
                    isSelected = emblem.EmblemId == defaultEmblemId,
                }),
        ];

    public void ExecuteGetUserGuildWarpMaterial(
        Action<List<GuildWarpMaterialCellData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        GuildUserApiConnection.ExecuteGetWarpMaterials(
            materials => onSuccess?.Invoke(CreateWarpMaterialCellDataList(materials)),
            onFail,
            onMissionComplete
        );

    public void ExecuteActivateWarpMaterial(
        string warpMaterialId,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => GuildUserApiConnection.ExecuteActivateWarpMaterial(warpMaterialId, onSuccess, onFail, onMissionComplete);

    public List<GuildWarpMaterialCellData> GetWarpMaterialCellDataList() =>
        CreateWarpMaterialCellDataList(Works.UserGuildWarpMaterialDataManager.GetAllDataList());

    public List<GuildWarpMaterialCellData> CreateWarpMaterialCellDataList(List<IUserGuildWarpMaterialData> materials) =>
        materials.ConvertAll(material => new GuildWarpMaterialCellData(material)
        {
            IsAvailable = GuildDataManager.GetUserGuild() is { } guild && guild.Level >= material.GuildLevel,
            IsActive = material.Term is not null && DateUtils.WithIn(Now, material.Term),
            IsValid = GuildDataManager.GetRole() is GuildRole.LEADER or GuildRole.SUB_LEADER,
        });
}
