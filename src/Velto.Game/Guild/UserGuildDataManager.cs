using static Velto.GameState;

namespace Velto;

/// <summary>The player's guild and its rules, and the guilds and members that the last questions brought.</summary>
public class UserGuildDataManager : AbsCachedDictionaryDataManager<string, UserGuildData>
{
    static CommonSettingGuild Rules => VeltoCommonSetting.guild;

    public GuildDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnGuildMemberLeaveResponseDtoChanged += ClearCachedData;
        user.OnGuildCreateResponseDtoChanged += OnCreateUserGuild;
        user.OnGuildUpdateResponseDtoChanged += OnUpdateUserGuild;
        user.OnGuildGetMineResponseDtoChanged += OnGetUserGuild;
    }

    /// <summary>Only the server's answers about the player's own guild fill it.</summary>
    protected override Dictionary<string, UserGuildData> LoadData() => [];

    public void OnCreateUserGuild() => SetUserGuild(Converter.ConvertUserGuildResponse(User.guildCreate?.guild));

    public void OnGetUserGuild() => SetUserGuild(Converter.ConvertUserGuildResponse(User.guildGetMine?.guild));

    public void OnUpdateUserGuild()
    {
        // A refused change brings no guild, but the player still has one.
        if (User.guildUpdate?.guild is { } guild)
            SetUserGuild(Converter.ConvertUserGuildResponse(guild));
    }

    public void SetUserGuild(UserGuildData? guild)
    {
        ClearCachedData();
        if (!string.IsNullOrEmpty(guild?.GuildId))
            LoadCachedData()![guild.GuildId] = guild;
    }

    public void ResetUserGuild() => ClearCachedData();

    public IUserGuildData? GetUserGuild() => Guild;

    UserGuildData? Guild => LoadCachedData()!.Values.FirstOrDefault();

    public string? GetUserGuildId() => Guild?.GuildId;

    public int GetUserGuildGold() => Guild?.Gold ?? 0;

    public int GetUserGuildTaxRate() => Guild?.TaxRate ?? 0;

    public string? GetUserGuildEmblemId() => Guild?.EmblemId;

    public List<string> GetRewardEmblemIds() => Guild?.RewardEmblemIds ?? [];

    public List<DateTime>? GetXBoostStarts() => Guild?.XBoostStarts;

    public GuildRole GetRole() => Guild?.Role ?? GuildRole.NONE;

    public bool IsGuildLeader() => GetRole() == GuildRole.LEADER;

    public bool IsXBoostTime() => GetCurrentXBoostTerm() is not null;

    /// <summary>The guild's daily hours of stronger rewards, when they are now. They can run past midnight.</summary>
    public ITermData? GetCurrentXBoostTerm()
    {
        var now = DateUtils.Now();
        foreach (var hours in XBoostHours)
        {
            var (start, end) = hours.At(now);
            if (start <= now && now < end)
                return Term(start, end);
        }
        return null;
    }

    /// <summary>Milliseconds until they begin the next time; 0 without a guild.</summary>
    public long GetXBoostWait()
    {
        var now = DateUtils.Now();
        return XBoostHours.Select(hours => hours.UntilNext(now)).DefaultIfEmpty().Min();
    }

    IEnumerable<DayHours> XBoostHours =>
        (Guild?.XBoostStarts ?? [])
            .Select(static first => DateUtils.ToUnixTime(first) + DateUtils.JAPAN)
            .Select(static start => new DayHours(start, start + Rules.XBOOST_TERM));

    public bool IsEditNameEnabled() => Guild is { } guild && guild.NameUpdateTime + Rules.NAME_INTERVAL_TIME < DateUtils.Now();

    public bool IsEditXBoostEnabled() => Guild is not null && GetXBoostEditWait() == 0;

    /// <summary>Milliseconds until its hours may be moved again.</summary>
    public long GetXBoostEditWait() => Math.Max(0, (Guild?.XBoostUpdateTime ?? 0) + Rules.XBOOST_INTERVAL_TIME - DateUtils.Now());

    public bool IsRejoinEnabled() => RejoinTime < DateUtils.Now();

    public int GetRejoinRemainingHour() => DateUtils.ToHours(Math.Max(0, RejoinTime - DateUtils.Now()));

    /// <summary>Whoever leaves a guild must wait before he can join another.</summary>
    static long RejoinTime => User.guildGetMine is { } mine ? mine.last_leave_time + Rules.REJOIN_INTERVAL_TIME : 0;

    public bool IsPendingEnabled() => GetPendignGuildList().Count < Rules.MAX_PENDING_COUNT;

    public bool CanAddSubLeader() => Guild is { } guild && (guild.SubLeaderIds?.Count ?? 0) < Rules.MAX_SUB_LEADER_MEMBER;

    public bool CanAddMember() => Guild is { } guild && guild.RegularMemberCount < Rules.MAX_GROUP_MEMBER;

    public List<IUserGuildData> GetRandomGuildList() => Guilds(User.guildListRandom?.list);

    public List<IUserGuildData> GetSearchGuildList() => Guilds(User.guildSearch?.list);

    public List<IUserGuildData> GetPendignGuildList() => Guilds(User.guildListPendingMine?.list);

    public List<IGuildMemberData> GetGuildMemberList() => Members(User.guildMemberListMember?.list);

    public List<IGuildMemberData> GetPendingMemberList() => Members(User.guildMemberListPending?.list);

    List<IUserGuildData> Guilds(IEnumerable<ApiRecord>? rows) =>
        [.. (rows ?? []).Select(Converter.ConvertUserGuildResponse).OfType<IUserGuildData>()];

    List<IGuildMemberData> Members(IEnumerable<ApiRecord>? rows) =>
        [.. (rows ?? []).Select(Converter.ConvertGuildMemberResponse).OfType<IGuildMemberData>()];
}
