using static Velto.GameState;

namespace Velto;

/// <summary>The player's guild and its rules, and the guilds and members that the last questions brought.</summary>
public class UserGuildDataManager : AbsDataManager
{
    static CommonSettingGuild Rules => VeltoCommonSetting.guild;
    IUserGuildData? _guild;

    public UserGuildDataManager()
    {
        var user = ServiceContainer.VeltoUserDataManager;
        user.OnGuildCreateResponseDtoChanged += () => SetUserGuild(Converter.ConvertUserGuildResponse(User.guildCreate.guild));
        user.OnGuildGetMineResponseDtoChanged += () => SetUserGuild(Converter.ConvertUserGuildResponse(User.guildGetMine.guild));
        user.OnGuildMemberLeaveResponseDtoChanged += ResetUserGuild;
        user.OnGuildUpdateResponseDtoChanged += () =>
        {
            // A refused change brings no guild, but the player still has one.
            if (User.guildUpdate.guild is { } guild)
                SetUserGuild(Converter.ConvertUserGuildResponse(guild));
        };
    }

    public GuildDtoConverter Converter { get; } = new();

    public void SetUserGuild(IUserGuildData? guild) => _guild = string.IsNullOrEmpty(guild?.GuildId) ? null : guild;

    public void ResetUserGuild() => _guild = null;

    public IUserGuildData? GetUserGuild() => _guild;

    public string? GetUserGuildId() => _guild?.GuildId;

    public int GetUserGuildGold() => _guild?.Gold ?? 0;

    public int GetUserGuildTaxRate() => _guild?.TaxRate ?? 0;

    public string? GetUserGuildEmblemId() => _guild?.EmblemId;

    public List<string> GetRewardEmblemIds() => _guild?.RewardEmblemIds ?? [];

    public List<DateTime>? GetXBoostStarts() => _guild?.XBoostStarts;

    public GuildRole GetRole() => _guild?.Role ?? GuildRole.NONE;

    public bool IsGuildLeader() => GetRole() == GuildRole.LEADER;

    public bool IsXBoostTime() => GetCurrentXBoostTerm() is not null;

    /// <summary>The guild's daily hours of stronger rewards, when they are now. They can run past midnight.</summary>
    public ITermData? GetCurrentXBoostTerm()
    {
        var now = DateUtils.NowDateTime();
        foreach (var first in _guild?.XBoostStarts ?? [])
        {
            var start = now.Date + first.TimeOfDay;
            if (start > now)
                start = start.AddDays(-1);
            var end = start.AddMilliseconds(Rules.XBOOST_TERM);
            if (first <= start && now < end)
                return new TermData(start, end);
        }
        return null;
    }

    public bool IsEditNameEnabled() => _guild is not null && _guild.NameUpdateTime + Rules.NAME_INTERVAL_TIME < DateUtils.Now();

    public bool IsEditXBoostEnabled() => _guild is not null && _guild.XBoostUpdateTime + Rules.XBOOST_INTERVAL_TIME < DateUtils.Now();

    public bool IsRejoinEnabled() => RejoinTime < DateUtils.Now();

    public int GetRejoinRemainingHour() => DateUtils.ToHours(Math.Max(0, RejoinTime - DateUtils.Now()));

    /// <summary>Whoever leaves a guild must wait before he can join another.</summary>
    static long RejoinTime => User.guildGetMine is { } mine ? mine.last_leave_time + Rules.REJOIN_INTERVAL_TIME : 0;

    public bool IsPendingEnabled() => GetPendignGuildList().Count < Rules.MAX_PENDING_COUNT;

    public bool CanAddSubLeader() => _guild is not null && (_guild.SubLeaderIds?.Count ?? 0) < Rules.MAX_SUB_LEADER_MEMBER;

    public bool CanAddMember() => _guild is not null && _guild.RegularMemberCount < Rules.MAX_GROUP_MEMBER;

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
