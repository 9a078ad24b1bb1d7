namespace Velto.Server;

/// <summary>Everything about guilds. Only members see inside, and only the leader changes who they are.</summary>
static class GuildCalls
{
    const long Hour = 3_600_000;

    [Endpoint("guild.getMine")]
    static GuildGetMineResponseDto Mine(Call call) =>
        new()
        {
            guild = Own(call) is { } guild ? Shown(call, guild).As<GuildGetMineGuildResponseData>() : null,
            last_leave_time = call.Player.Notes.LeftGuild,
        };

    [Endpoint("guild.get")]
    static GuildGetResponseDto Get(Call call, string? id) => Shown(call, Existing(call, id)).As<GuildGetResponseDto>();

    [Endpoint("guild.create")]
    static GuildCreateResponseDto Create(Call call, string? name, string? description, string? emblem, bool autoApprove, int taxRate)
    {
        var setting = call.Setting.guild;
        if (Own(call) != null)
            throw new Refusal("guild.create.user_already_joined", "you sit at a table already");
        CheckRejoin(call);
        if (call.Player.Rank < setting.create_condition_rank)
            throw new Refusal($"a guild needs rank {setting.create_condition_rank}");
        call.Player.PayPoints("gold", setting.create_cost_gold);
        return new()
        {
            guild = Shown(call, Found(call, name, description, emblem, autoApprove, taxRate)).As<GuildCreateGuildResponseData>(),
        };
    }

    public static Guild Found(Call call, string? name, string? description, string? emblem, bool autoApprove, int taxRate)
    {
        var setting = call.Setting.guild;
        var guild = new Guild { Id = Call.NewId() };
        string search;
        do search = call
            .Random.NextInt64(
                (long)Math.Pow(10, setting.search_id_character_count - 1),
                (long)Math.Pow(10, setting.search_id_character_count)
            )
            .ToString();
        while (call.Store.IdOf("guild", search) != null);
        guild.Now = new()
        {
            SearchId = search,
            Created = call.Now,
            BoostHours = setting.xboost_init_starts.ConvertAll(JapaneseHour),
            Members = { [call.Player.Id] = "leader" },
        };
        Describe(call, guild, name, description, emblem, autoApprove, taxRate, "guild.create");
        call.Store.Add(guild);
        call.Store.Name("guild", search, guild.Id);
        Joined(call, call.Player, guild);
        return guild;
    }

    [Endpoint("guild.update")]
    static GuildUpdateResponseDto Update(
        Call call,
        string? id,
        string? name,
        string? description,
        bool autoApprove,
        int taxRate,
        List<int>? boostHours,
        string? emblem
    )
    {
        var guild = Belonging(call, id);
        // A deputy moves Spring Tide and nothing else. His game sends all the rest as well, perhaps as it was before.
        var role = guild.Now.Members[call.Player.Id];
        if (role == "leader")
            Describe(call, guild, name, description, emblem, autoApprove, taxRate, "guild.update");
        else if (role != "sub_leader")
            throw new Refusal("guild.update.forbidden", "only the leader may do this");
        var hours = (boostHours ?? []).ConvertAll(hour => LocalHours.Own(call.Data, hour));
        if (boostHours != null && !hours.Order().SequenceEqual(BoostHours(call, guild).Order()))
        {
            if (
                hours.Count != call.Setting.guild.xboost_init_starts.Count
                || boostHours.Exists(hour => hour is < 0 or > 23)
                || hours.Distinct().Count() < hours.Count
            )
                throw new Refusal("guild.update.invalid_time_xboost", "Spring Tide comes twice a day");
            if (call.Now - guild.Now.BoostUpdated < call.Setting.guild.xboost_interval_time)
                throw new Refusal("guild.update.invalid_time_xboost", "Spring Tide was moved only lately");
            guild.Now.BoostHours = hours;
            guild.Now.BoostUpdated = call.Now;
        }
        return new() { success = true, guild = Shown(call, guild).As<GuildUpdateGuildResponseData>() };
    }

    static void Describe(
        Call call,
        Guild guild,
        string? name,
        string? description,
        string? emblem,
        bool autoApprove,
        int taxRate,
        string endpoint
    )
    {
        var setting = call.Setting.guild;
        var now = guild.Now;
        var cleanName =
            Words.Clean(name, 1, 12) ?? throw new Refusal(endpoint + ".invalid_name", "a guild's name has one to twelve letters");
        if (cleanName != now.Name)
        {
            if (call.Now - now.NameUpdated < setting.name_interval_time)
                throw new Refusal(endpoint + ".invalid_name", "the guild was named only lately");
            now.NameUpdated = call.Now;
        }
        now.Name = cleanName;
        now.Description =
            Words.Clean(description, 0, 100, isLong: true)
            ?? throw new Refusal(endpoint + ".invalid_description", "a guild says up to a hundred letters about itself");
        // The one that it has may have been won by somebody who has left.
        var isNew = emblem != null && emblem != now.Emblem;
        if (isNew && call.Data.Get<EmblemMasterResponseData>(emblem).emblem_type == "reward" && !Won(call, guild).Contains(emblem!))
            throw new Refusal("this emblem has not been won");
        now.Emblem = emblem ?? now.Emblem;
        now.AutoApprove = autoApprove;
        now.TaxRate = Math.Clamp(taxRate, setting.minimum_tax_rate, setting.maximum_tax_rate);
        now.Updated = call.Now;
    }

    [Endpoint("guild.listRandom")]
    static GuildListRandomResponseDto Random(Call call, bool autoApprove)
    {
        var guilds = call
            .Store.All<Guild>()
            .Where(guild => guild.Now.Members.Count < call.Setting.guild.max_group_member && (!autoApprove || guild.Now.AutoApprove))
            .ToArray();
        call.Random.Shuffle(guilds);
        return new() { list = [.. guilds.Take(call.Setting.guild.list_guild_count).Select(guild => Shown(call, guild))] };
    }

    [Endpoint("guild.search")]
    static GuildSearchResponseDto Search(Call call, string? searchId, string? name)
    {
        // As typed, perhaps with a space behind it.
        searchId = searchId?.Trim();
        name = name?.Trim();
        IEnumerable<Guild> found =
            !string.IsNullOrEmpty(searchId) ? new[] { call.Store.Find<Guild>(call.Store.IdOf("guild", searchId)) }.OfType<Guild>()
            : !string.IsNullOrEmpty(name)
                ? call.Store.All<Guild>().Where(guild => guild.Now.Name.Contains(name, StringComparison.OrdinalIgnoreCase))
            : [];
        return new()
        {
            list =
            [
                .. found.Take(call.Setting.guild.list_guild_count).Select(guild => Shown(call, guild)).AllAs<GuildSearchListResponseData>(),
            ],
        };
    }

    [Endpoint("guild.listPendingMine")]
    static GuildListPendingMineResponseDto PendingMine(Call call) =>
        new()
        {
            list =
            [
                .. call
                    .Player.Notes.GuildsAsked.Select(id => call.Store.Find<Guild>(id))
                    .OfType<Guild>()
                    .Select(guild => Shown(call, guild))
                    .AllAs<GuildListPendingMineListResponseData>(),
            ],
        };

    [Endpoint("guild.memberPending")]
    static GuildMemberPendingResponseDto Apply(Call call, List<string>? ids)
    {
        if (Own(call) != null)
            throw new Refusal("guild.create.user_already_joined", "you sit at a table already");
        CheckRejoin(call);
        var approved = new List<string>();
        var guilds = (ids ?? []).Distinct().Select(id => Existing(call, id)).ToList();
        if (guilds.Exists(guild => guild.Now.Members.Count >= call.Setting.guild.max_group_member))
            return new() { success = false, auto_approved_guild_ids = approved };
        foreach (var guild in guilds)
        {
            if (guild.Now.AutoApprove && approved.Count == 0)
            {
                guild.Now.Members[call.Player.Id] = "normal";
                Joined(call, call.Player, guild);
                approved.Add(guild.Id);
            }
            else if (approved.Count == 0)
            {
                if (call.Player.Notes.GuildsAsked.Count >= call.Setting.guild.max_pending_count)
                    throw new Refusal("guild.member.invalid_user_status", "you have asked at enough tables");
                guild.Now.Applicants.Add(call.Player.Id);
                call.Player.Notes.GuildsAsked.Add(guild.Id);
            }
        }
        return new() { success = true, auto_approved_guild_ids = approved };
    }

    [Endpoint("guild.memberCancel")]
    static GuildMemberCancelResponseDto Cancel(Call call, List<string>? ids)
    {
        var isWithdrawn = true;
        foreach (var id in ids ?? [])
        {
            call.Store.Find<Guild>(id)?.Now.Applicants.Remove(call.Player.Id);
            isWithdrawn &= call.Player.Notes.GuildsAsked.Remove(id);
        }
        return new() { success = isWithdrawn };
    }

    [Endpoint("guild.memberApprove")]
    static GuildMemberApproveResponseDto Approve(Call call, string? id, List<string>? userIds)
    {
        var guild = Led(call, id);
        foreach (var other in Applicants(call, guild, userIds))
        {
            if (guild.Now.Members.Count >= call.Setting.guild.max_group_member)
                throw new Refusal("guild.member.invalid_guild_status", "the table is full");
            guild.Now.Members[other.Id] = "normal";
            Joined(call.For(other), other, guild);
        }
        return new() { success = true };
    }

    [Endpoint("guild.memberReject")]
    static GuildMemberRejectResponseDto Reject(Call call, string? id, List<string>? userIds)
    {
        var guild = Led(call, id);
        foreach (var other in Applicants(call, guild, userIds))
        {
            guild.Now.Applicants.Remove(other.Id);
            other.Notes.GuildsAsked.Remove(guild.Id);
        }
        return new() { success = true };
    }

    static List<Player> Applicants(Call call, Guild guild, List<string>? userIds)
    {
        var others = (userIds ?? []).Distinct().Select(call.Other).ToList();
        return others.TrueForAll(other => guild.Now.Applicants.Contains(other.Id))
            ? others
            : throw new Refusal("guild.member.invalid_user_status", "somebody here has not asked, or no longer asks");
    }

    [Endpoint("guild.memberDismiss")]
    static GuildMemberDismissResponseDto Dismiss(Call call, string? id, List<string>? userIds)
    {
        var guild = Led(call, id);
        CheckEvents(call);
        foreach (var other in (userIds ?? []).Distinct().Select(call.Other))
        {
            if (other == call.Player || !guild.Now.Members.Remove(other.Id))
                throw new Refusal("guild.member.not_belong", "nobody of that name can be sent away");
            other.Notes.Guild = null;
        }
        return new() { success = true };
    }

    [Endpoint("guild.memberEditRole")]
    static GuildMemberEditRoleResponseDto EditRole(Call call, string? id, string? userId, string? role)
    {
        var guild = Led(call, id);
        role = role?.ToLowerInvariant();
        if (userId == null || !guild.Now.Members.ContainsKey(userId))
            throw new Refusal("guild.member.not_belong", "this player is not at the table any more");
        if (userId == call.Player.Id || role is not ("leader" or "sub_leader" or "normal"))
            throw new Refusal("nobody can be that here");
        if (role == "sub_leader" && guild.Now.Members.Values.Count(each => each == role) >= call.Setting.guild.max_sub_leader_member)
            throw new Refusal("guild.member.invalid_user_role", "there are enough deputies");
        guild.Now.Members[userId] = role;
        // There is one leader: whoever names another steps back.
        if (role == "leader")
            guild.Now.Members[call.Player.Id] = "normal";
        return new() { success = true };
    }

    [Endpoint("guild.memberLeave")]
    static GuildMemberLeaveResponseDto Leave(Call call, string? id)
    {
        var guild = Belonging(call, id);
        CheckEvents(call);
        var role = guild.Now.Members[call.Player.Id];
        guild.Now.Members.Remove(call.Player.Id);
        call.Player.Notes.Guild = null;
        call.Player.Notes.LeftGuild = call.Now;
        if (guild.Now.Members.Count == 0)
        {
            foreach (var applicant in guild.Now.Applicants.Select(each => call.Store.Find<Player>(each)).OfType<Player>())
                applicant.Notes.GuildsAsked.Remove(guild.Id);
            call.Store.Name("guild", guild.Now.SearchId, null);
            call.Store.Remove(guild);
        }
        else if (role == "leader")
            guild.Now.Members[guild.Now.Members.OrderBy(member => member.Value == "sub_leader" ? 0 : 1).First().Key] = "leader";
        return new() { success = true };
    }

    [Endpoint("guild.memberListMember")]
    static GuildMemberListMemberResponseDto Members(Call call, string? id)
    {
        var guild = Existing(call, id);
        return new()
        {
            list =
            [
                .. guild
                    .Now.Members.Select(member => Row(call, guild, member.Key, "member", member.Value))
                    .OfType<GuildMemberListMemberListResponseData>(),
            ],
        };
    }

    [Endpoint("guild.memberListPending")]
    static GuildMemberListPendingResponseDto Pending(Call call, string? id)
    {
        var guild = Belonging(call, id);
        return new()
        {
            list =
            [
                .. guild
                    .Now.Applicants.Select(user => Row(call, guild, user, "pending", "none"))
                    .OfType<GuildMemberListMemberListResponseData>()
                    .AllAs<GuildMemberListPendingListResponseData>(),
            ],
        };
    }

    static GuildMemberListMemberListResponseData? Row(Call call, Guild guild, string userId, string status, string role)
    {
        if (call.Store.Peek<Player>(userId) is not { } other)
            return null;
        var row = FriendCalls.Row(call, other, status).As<GuildMemberListMemberListResponseData>();
        row.user_id = userId;
        row.guild_id = guild.Id;
        row.role = role;
        return row;
    }

    [Endpoint("guild.getWarpMaterials")]
    static GuildGetWarpMaterialsResponseDto WarpMaterials(Call call) =>
        new()
        {
            list =
            [
                .. call
                    .Data.All<WarpMaterialRow>()
                    .Select(row =>
                    {
                        var shown = row.As<GuildGetWarpMaterialsListResponseData>();
                        if (Own(call)?.Now.Materials.TryGetValue(row.warp_material_id, out var start) == true)
                            shown.term = new() { start = start, end = start + row.effect_minute * 60_000L };
                        return shown;
                    }),
            ],
        };

    [Endpoint("guild.activateWarpMaterial")]
    static GuildActivateWarpMaterialResponseDto ActivateWarpMaterial(Call call, string? id)
    {
        var row = call.Data.Get<WarpMaterialRow>(id);
        if (Own(call) is not { } guild)
            throw new Refusal("guild.warp_material.guild_not_found", "there is no table to tie it to");
        if (guild.Now.Members[call.Player.Id] == "normal")
            throw new Refusal("guild.warp_material.forbidden_user", "only who leads pulls the rope");
        if (Ropes(call, call.Player).Contains(row))
            throw new Refusal("guild.warp_material.already_activated", "this rope holds already");
        if (guild.Now.Level < row.guild_level)
            throw new Refusal("guild.warp_material.level_not_reach", "the guild is too young for this rope");
        if (guild.Now.Gold < row.gold)
            throw new Refusal("guild.warp_material.insufficient_gold", "the guild cannot pay for this yet");
        guild.Now.Gold -= row.gold;
        guild.Now.Materials[row.warp_material_id] = call.Now;
        return new() { success = true };
    }

    /// <summary>Ropes that hold at the moment.</summary>
    public static IEnumerable<WarpMaterialRow> Ropes(Call call, Player player) =>
        call.Store.Peek<Guild>(player.Notes.Guild) is not { } guild
            ? []
            : call
                .Data.All<WarpMaterialRow>()
                .Where(row =>
                    guild.Now.Materials.TryGetValue(row.warp_material_id, out var start)
                    && call.Now >= start
                    && call.Now < start + row.effect_minute * 60_000L
                );

    /// <summary>How much the guild's ropes add to something; 0.1 is a tenth.</summary>
    public static double Lift(Call call, string effect) =>
        Ropes(call, call.Player).Where(row => row.effect_type == effect).Sum(row => row.effect_value) / 10_000.0;

    public static Guild? Own(Call call)
    {
        if (call.Store.Find<Guild>(call.Player.Notes.Guild) is not { } guild)
            return null;
        // The machine's clock may have been ahead then.
        guild.Now.NameUpdated = Math.Min(guild.Now.NameUpdated, call.Now);
        guild.Now.BoostUpdated = Math.Min(guild.Now.BoostUpdated, call.Now);
        return guild;
    }

    /// <summary>When Spring Tide began on the first day of 1970, as clients count it.</summary>
    public static List<long> BoostStarts(Call call, Guild guild) =>
        BoostHours(call, guild).ConvertAll(hour => LocalHours.Start(call.Data, hour));

    static List<int> BoostHours(Call call, Guild guild) =>
        guild.Now.BoostHours ??= guild.Now.BoostStarts.ConvertAll(start =>
            LocalHours.OwnAt(call.Data, JapaneseHour(start), Math.Max(guild.Now.Created, guild.Now.BoostUpdated))
        );

    static int JapaneseHour(long start) => (int)((start + DateUtils.JAPAN) / Hour % 24);

    static Guild Existing(Call call, string? id) =>
        call.Store.Find<Guild>(id) ?? throw new Refusal("guild.member.guild_not_found", "there is no such guild any more");

    static Guild Belonging(Call call, string? id) =>
        Own(call) is { } guild && guild.Id == id ? guild : throw new Refusal("guild.update.not_belong", "this is not your table");

    static Guild Led(Call call, string? id)
    {
        var guild = Belonging(call, id);
        return guild.Now.Members[call.Player.Id] == "leader"
            ? guild
            : throw new Refusal("guild.member.forbidden", "only the leader may do this");
    }

    // What members earn together is theirs together until it has been handed out.
    static void CheckEvents(Call call)
    {
        if (
            call
                .Data.All<EventScheduleMasterResponseData>()
                .Any(row =>
                    row.event_type == "collective"
                    && Conditions.Open(call, row.receipt_term.start, row.receipt_term.end)
                    && Conditions.Met(call, row.condition_set_id)
                )
        )
            throw new Refusal("guild.member.invalid_term", "everybody stays while an event runs");
    }

    static void CheckRejoin(Call call)
    {
        if (call.Player.Notes.LeftGuild != 0 && call.Now - call.Player.Notes.LeftGuild < call.Setting.guild.rejoin_interval_time)
            throw new Refusal("guild.member.invalid_user_status", "you have only just left a table");
    }

    static void Joined(Call call, Player player, Guild guild)
    {
        foreach (var asked in player.Notes.GuildsAsked)
            call.Store.Find<Guild>(asked)?.Now.Applicants.Remove(player.Id);
        player.Notes.GuildsAsked.Clear();
        guild.Now.Applicants.Remove(player.Id);
        player.Notes.Guild = guild.Id;
        call.Count("guild");
    }

    /// <summary>A guild may wear what any of its members has won.</summary>
    static List<string> Won(Call call, Guild guild) =>
        [.. guild.Now.Members.Keys.SelectMany(member => call.Store.Peek<Player>(member)?.Notes.Emblems ?? []).Distinct()];

    static GuildListRandomListResponseData Shown(Call call, Guild guild)
    {
        var now = guild.Now;
        var role = now.Members.GetValueOrDefault(call.Player.Id);
        return new()
        {
            guild_id = guild.Id,
            search_id = now.SearchId,
            name = now.Name,
            description = now.Description,
            emblem_id = now.Emblem,
            reward_emblem_ids = Won(call, guild),
            level = now.Level,
            gold = now.Gold,
            total_gold = now.TotalGold,
            chat_topic = call.Setting.chat.guild_prefix + guild.Id,
            auto_approve = now.AutoApprove,
            tax_rate = now.TaxRate,
            leader_user_id = guild.Leader,
            sub_leader_ids = [.. now.Members.Where(member => member.Value == "sub_leader").Select(member => member.Key)],
            regular_member_count = now.Members.Count,
            user_role = role ?? "none",
            user_status =
                role != null ? "member"
                : now.Applicants.Contains(call.Player.Id) ? "pending"
                : "none",
            time = new()
            {
                create = now.Created,
                update = now.Updated,
                name_update = now.NameUpdated,
                xboost_update = now.BoostUpdated,
                xboost_starts = BoostStarts(call, guild),
            },
        };
    }
}
