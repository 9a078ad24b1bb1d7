namespace Velto.Server;

/// <summary>Battles from the outside: who fights, against whom, and what it brings. The fighting itself is the clients'.</summary>
static class BattleCalls
{
    const long LongestBattle = 6 * 3_600_000;
    const string Everybody = "all";

    [Endpoint("battle.start")]
    static BattleStartResponseDto Start(Call call, string questId, string? roomType, string? scheduleId)
    {
        var quest = call.Data.Get<QuestRow>(questId);
        if (quest.battle_type == "labyrinth")
            throw new Refusal("the Storerooms have a door of their own");
        var wish = roomType switch
        {
            "solo" => AutoMatchingType.SOLO,
            "closed" => AutoMatchingType.CLOSED,
            _ => AutoMatchingType.OPEN,
        };
        var room = quest.Matching().Grant(wish).ToString().ToLowerInvariant();
        Leave(call);

        var battle = room == "open" ? call.Store.Find<Battle>(call.Store.IdOf("open battle", questId)) : null;
        if (
            battle is { Now.RoomType: "open" }
            // Nobody could win a race that is half over.
            && (battle.Now.Kind != "hunt" || battle.Now.Wave == 0)
            && Welcomes(call, battle)
        )
        {
            Join(call, battle, quest, "normal");
            PayKey(call, quest);
        }
        else
        {
            battle = Begin(call, quest, room, scheduleId);
            if (room == "open")
                call.Store.Name("open battle", questId, battle.Id);
        }
        return Info(call, battle).As<BattleStartResponseDto>().With(answer => answer.auth_token = call.Passes.ToRooms(call.Player.Id));
    }

    /// <summary>A new battle, paid for.</summary>
    public static Battle Begin(Call call, QuestRow quest, string room, string? scheduleId)
    {
        if (quest.type == "adv" || quest.wave is not { Length: > 0 })
            throw new Refusal($"{quest.title} is no battle");
        if (call.Data.All<TutorialBattleRow>().Any(told => told.quest_id == quest.quest_id))
            throw new Refusal($"{quest.title} is only told");
        // A quest may belong to several events; the client says in which of them it is played.
        var named = call.Data.Find<EventScheduleMasterResponseData>(scheduleId);
        var schedule =
            named != null && QuestBook.In(call, named.quest_group_id, quest.quest_id) ? named : QuestBook.ScheduleOf(call, quest.quest_id);

        var battle = new Battle
        {
            Id = Call.NewId(),
            Now =
            {
                QuestId = quest.quest_id,
                Host = call.Player.Id,
                RoomType = room,
                Kind = quest.battle_type ?? "nomal",
                Schedule = schedule?.event_schedule_id,
                Started = call.Now,
            },
        };
        Waves.Fill(call, battle.Now, quest);
        call.Store.Add(battle);
        Join(call, battle, quest, "normal");
        // The lesson of the first idea goes on to a cross, which nobody can do alone.
        if (room != "solo" || battle.Now.Party[0].force_skill_flash)
            battle.Now.Helpers = [.. Helpers.For(call, battle.Now.Party[0])];
        PayKey(call, quest); // last: the free turn may be what has opened the quest
        return battle;
    }

    /// <summary>A free turn comes back every two hours for keys that allow one.</summary>
    static void PayKey(Call call, QuestRow quest)
    {
        if (quest.key_item is not { item_id: not (null or "") } key)
            return;
        if (key.isFreeable && Conditions.IsKeyFree(call))
            call.Player.Base.time.free_key_quest = call.Now;
        else
            call.Player.AddItem(call, key.item_id, -Math.Max(1, key.quantity));
    }

    /// <summary>Who helps his friends or his guild pays nothing, and uses up no try of his own.</summary>
    public static bool IsFavour(string joinType) => joinType is "friend" or "guild" or "recommend_friend" or "recommend_guild";

    static int Stamina(Call call, QuestRow quest, int wave, string joinType)
    {
        if (IsFavour(joinType))
            return 0;
        var cost = wave == 0 ? quest.stamina : quest.stamina / quest.wave.Length * (quest.wave.Length - wave);
        var campaigns = call
            .Data.All<StaminaAdjustmentMasterResponseData>()
            .Where(row => row.term != null && Conditions.Open(call, row.term.start, row.term.end))
            .ToList();
        if (
            joinType is "group" or "recommend_group" or "recommend_normal"
            && campaigns.Find(row => row.stamina_adjustment_type == "recommend") is { } helpers
        )
            cost = (cost * helpers.adjustment + 99) / 100;
        return
            campaigns.Find(row => row.stamina_adjustment_type != "recommend" && row.quest_ids?.Contains(quest.quest_id) == true)
                is { } campaign
            ? (cost * campaign.adjustment + 99) / 100
            : cost;
    }

    /// <summary>The same rules for whoever begins a battle and whoever comes to it.</summary>
    static void Join(Call call, Battle battle, QuestRow quest, string joinType)
    {
        QuestBook.DemandOpen(call, quest, isCounted: !IsFavour(joinType));
        if (quest.battle_type == "hunt" && call.Data.Find<EventScheduleMasterResponseData>(battle.Now.Schedule) is { } hunt)
            Hunts.DemandOpen(call, hunt);
        call.Player.SpendStamina(call, Stamina(call, quest, battle.Now.Wave, joinType));
        var party = Fighters.Of(call, call.Player, quest);
        SkillFlashes.Promise(call, party, quest, battle.Now.Waves.Count);
        battle.Now.Party.Add(party);
        if (IsFavour(joinType))
            battle.Now.Favours.Add(call.Player.Id);
        var known = QuestBook.Of(call, quest.quest_id);
        known.read = true;
        known.time.start = call.Now;
        call.Player.Battle = new()
        {
            status = "playing",
            battle_id = battle.Id,
            quest_id = quest.quest_id,
            room_type = battle.Now.RoomType,
            battle_type = battle.Now.Kind,
            pallo_status = "ready",
        };
    }

    [Endpoint("battle.startById")]
    static BattleStartByIdResponseDto StartById(Call call, string questId, string? battleId, string? chatId, string? joinType)
    {
        var battle = call.Store.Find<Battle>(battleId);
        // A place is never given again, not even to who gave it up.
        if (battle == null || battle.IsWon || battle.Now.Gone.Count == battle.Now.Party.Count || battle.Now.Gone.Contains(call.Player.Id))
            return new() { response_type = "end" };
        if (!battle.Now.Party.Exists(party => party.user_id == call.Player.Id))
        {
            if (!battle.HasRoom)
                return new() { response_type = "max" };
            if (!IsOpenTo(call, battle))
                return new() { response_type = "end" };
            var quest = call.Data.Get<QuestRow>(battle.Now.QuestId);
            Leave(call);
            Join(call, battle, quest, Relation(call, battle, joinType));
        }
        return Info(call, battle)
            .As<BattleStartByIdResponseDto>()
            .With(answer =>
            {
                answer.auth_token = call.Passes.ToRooms(call.Player.Id);
                answer.response_type = "success";
            });
    }

    /// <summary>Whether the player can be led there: somebody fights in it, and nobody whom he has blocked.</summary>
    public static bool Welcomes(Call call, Battle battle) =>
        battle is { HasRoom: true, Now.IsDeserted: false }
        && battle.Now.Gone.Count < battle.Now.Party.Count
        && battle.Now.Party.TrueForAll(party => party.user_id != call.Player.Id && !call.Player.Refuses(party.user_id))
        && IsOpenTo(call, battle);

    /// <summary>Whether the player may come by himself: to an open battle, to that of a friend or of his guild, and wherever his circle was called.</summary>
    static bool IsOpenTo(Call call, Battle battle) =>
        call.Data.Get<QuestRow>(battle.Now.QuestId).Matching() != QuestMatching.ALONE
        // Whoever has blocked him is left in peace.
        && !battle.Now.Party.Exists(party =>
            battle.HasMember(party.user_id) && call.Store.Peek<Player>(party.user_id)?.Refuses(call.Player.Id) == true
        )
        && (
            battle.Now.RoomType == "open"
            || battle.Now.Called.Contains(Everybody)
            || battle.Now.Called.Overlaps(call.Player.Notes.Groups)
            || (battle.Now.RoomType == "closed" || battle.Now.Called.Contains("friend")) && IsOfFriends(call, battle)
            || (battle.Now.RoomType == "closed" || battle.Now.Called.Contains("guild")) && IsOfGuild(call, battle)
        );

    static bool IsOfFriends(Call call, Battle battle) =>
        call.Player.Notes.Friends.Overlaps(battle.Now.Party.Select(party => party.user_id));

    static bool IsOfGuild(Call call, Battle battle) =>
        GuildCalls.Own(call) is { } guild && battle.Now.Party.Exists(party => guild.Now.Members.ContainsKey(party.user_id));

    /// <summary>Friends and guild come for nothing, so that somebody says so is not enough.</summary>
    static string Relation(Call call, Battle battle, string? joinType) =>
        joinType switch
        {
            "friend" or "recommend_friend" when !IsOfFriends(call, battle) => "normal",
            "guild" or "recommend_guild" when !IsOfGuild(call, battle) => "normal",
            _ => joinType ?? "normal",
        };

    [Endpoint("battle.restart")]
    static BattleRestartResponseDto Restart(Call call, string? battleId)
    {
        var battle = Mine(call, battleId);
        call.Player.Battle.pallo_status = "ready";
        return Info(call, battle)
            .As<BattleRestartResponseDto>()
            .With(answer =>
            {
                answer.auth_token = call.Passes.ToRooms(call.Player.Id);
                answer.status = "playing";
            });
    }

    [Endpoint("battle.getInfo")]
    static BattleGetInfoResponseDto GetInfo(Call call, string? battleId) => Info(call, Mine(call, battleId));

    public static BattleGetInfoResponseDto Info(Call call, Battle battle) =>
        new()
        {
            battle_id = battle.Id,
            quest_id = battle.Now.QuestId,
            host_id = battle.Now.Host,
            battle_type = battle.Now.Kind,
            wave = [.. battle.Now.Waves],
            // The wave from which on finds are his: whoever comes later gets those of the first ones too.
            participation_index = 0,
            party = [.. battle.Seats.Select(party => Seen(call, party))],
            pallo_users =
            [
                .. battle.Now.Party.Select(party => new BattleGetInfoPalloUsersResponseData
                {
                    user_id = party.user_id,
                    status = battle.Now.Gone.Contains(party.user_id) ? "retire" : "ready",
                    party_length = party.characters.Length,
                }),
            ],
        };

    /// <summary>A member as the player knows him.</summary>
    static BattleGetInfoPartyResponseData Seen(Call call, BattleGetInfoPartyResponseData party) =>
        party
            .As<BattleGetInfoPartyResponseData>()
            .With(shown =>
            {
                shown.friend = call.Player.Notes.Friends.Contains(party.user_id);
                shown.guild =
                    call.Player.Notes.Guild != null && call.Store.Peek<Player>(party.user_id)?.Notes.Guild == call.Player.Notes.Guild;
            });

    [Endpoint("battle.getUsersInfo")]
    static BattleGetUsersInfoResponseDto GetUsersInfo(Call call, string? battleId, List<string>? userIds)
    {
        var battle = Mine(call, battleId);
        return new()
        {
            current_wave_index = battle.Now.Wave,
            // A helper whose place is taken fights on until the player has arrived, so members may still ask for him.
            users =
            [
                .. battle
                    .Now.Party.Index()
                    .Concat(battle.Now.Helpers.Select((helper, place) => (place + 1, helper)))
                    .Where(seat => userIds?.Contains(seat.Item2.user_id) == true)
                    .Select(seat =>
                        Seen(call, seat.Item2).As<BattleGetUsersInfoUsersResponseData>().With(shown => shown.party_index = seat.Item1)
                    ),
            ],
        };
    }

    [Endpoint("battle.getUserInfo")]
    static BattleGetUserInfoResponseDto GetUserInfo(Call call, string? battleId, string? userId)
    {
        var battle = Mine(call, battleId);
        var place = battle.Seats.FindIndex(party => party.user_id == userId);
        return place < 0
            ? throw new Refusal("nobody of that name fights here")
            : Seen(call, battle.Seats[place]).As<BattleGetUserInfoResponseDto>().With(shown => shown.party_index = place);
    }

    [Endpoint("battle.getOverview")]
    static BattleGetOverviewResponseDto GetOverview(Call call, string? battleId, string? joinType)
    {
        if (call.Store.Find<Battle>(battleId) is not { } battle)
            return new()
            {
                battle_id = battleId,
                status = new() { type = "end" },
            };
        var why = WhyNot(call, battle, joinType);
        return new()
        {
            battle_id = battle.Id,
            quest_id = battle.Now.QuestId,
            host_id = battle.Now.Host,
            battle_type = battle.Now.Kind,
            current_wave_index = battle.Now.Wave,
            party =
            [
                .. battle.Now.Party.Select(party =>
                    party
                        .As<BattleGetOverviewPartyResponseData>()
                        .With(shown => shown.character = party.characters.FirstOrDefault()?.As<BattleGetOverviewCharacterResponseData>())
                ),
            ],
            status = new() { available = why is null, type = why },
        };
    }

    /// <summary>What would keep him from joining; null when nothing does.</summary>
    static string? WhyNot(Call call, Battle battle, string? joinType)
    {
        if (battle.HasMember(call.Player.Id))
            return null;
        var quest = call.Data.Get<QuestRow>(battle.Now.QuestId);
        return battle.IsWon || battle.Now.Gone.Count == battle.Now.Party.Count ? "end"
            // His friends still fight there. The game has no text for it and says that he can't join any more.
            : battle.Now.Gone.Contains(call.Player.Id) ? "left"
            : !IsOpenTo(call, battle) ? "end"
            : !battle.HasRoom ? "max"
            : call.Player.Point("stamina").current < Stamina(call, quest, battle.Now.Wave, Relation(call, battle, joinType)) ? "stamina"
            : null;
    }

    [Endpoint("battle.getHost")]
    static BattleGetHostResponseDto GetHost(Call call, string? battleId) => new() { host_id = Mine(call, battleId).Now.Host };

    [Endpoint("battle.callRescue")]
    static BattleCallRescueResponseDto CallRescue(Call call, string? battleId, string? questId, string? joinType, string? chatId)
    {
        var circle = joinType switch
        {
            "friend" or "recommend_friend" => "friend",
            "guild" or "recommend_guild" => "guild",
            "group" or "recommend_group" => chatId ?? "",
            _ => Everybody,
        };
        Mine(call, battleId).Now.Called.Add(circle);
        return new() { success = true };
    }

    [Endpoint("battle.continue")]
    static BattleContinueResponseDto Continue(Call call, string? battleId) => new() { continue_token = StandUp(call, battleId) };

    /// <summary>Everybody gets up again, for stones. Whose game ended before he stood has paid already.</summary>
    public static string StandUp(Call call, string? battleId)
    {
        var battle = Mine(call, battleId);
        var quest = call.Data.Get<QuestRow>(battle.Now.QuestId);
        var times = battle.Now.Continues.GetValueOrDefault(call.Player.Id);
        if (times > battle.Now.Risen.GetValueOrDefault(call.Player.Id))
            return Call.NewId();
        if (quest.continue_count_limit > 0 ? times >= quest.continue_count_limit : quest.continue_forbidden)
            throw new Refusal("nobody gets up again here");
        call.Player.PayStones(call.Setting.battle.continue_consumption_stone);
        battle.Now.Continues[call.Player.Id] = times + 1;
        return Call.NewId();
    }

    [Endpoint("battle.getSnapshot")]
    static BattleGetSnapshotResponseDto GetSnapshot(Call call, string? battleId)
    {
        var battle = Mine(call, battleId);
        return new() { data = battle.Snapshot.Length == 0 ? null : battle.Snapshot, size = battle.Now.SnapshotSize };
    }

    [Endpoint("battle.updateSnapshot")]
    static BattleUpdateSnapshotResponseDto UpdateSnapshot(
        Call call,
        string? battleId,
        BattleUpdateSnapshotContinuesDto[]? continues,
        byte[]? data,
        int size
    )
    {
        KeepSnapshot(call, battleId, data, size, (continues ?? []).Select(user => (user?.user_id, user?.continue_count ?? 0)));
        return new() { success = true };
    }

    /// <param name="continues">Who has gotten up again in it, and how often.</param>
    public static void KeepSnapshot(Call call, string? battleId, byte[]? data, int size, IEnumerable<(string?, int)> continues)
    {
        const int largest = 4 << 20; // unpacked
        if (data == null || size < 0 || size > largest)
            throw new Refusal("this is no snapshot");
        var battle = Led(call, battleId);
        battle.Snapshot = data;
        battle.Now.SnapshotSize = size;
        foreach (var (userId, count) in continues)
            // Who fell again before the first time was known has gotten up twice for one payment. The next one counts all the same.
            if (userId is not null && battle.Now.Continues.TryGetValue(userId, out var paid))
                battle.Now.Risen[userId] = Math.Min(count, paid);
    }

    [Endpoint("battle.waveStart")]
    static BattleWaveStartResponseDto WaveStart(Call call, string? battleId)
    {
        Mine(call, battleId);
        return new() { success = true };
    }

    [Endpoint("battle.waveComplete")]
    static BattleWaveCompleteResponseDto WaveComplete(
        Call call,
        string? battleId,
        int waveIndex,
        int maxDamage,
        string? maxDamageUser,
        int hp,
        int maxHp,
        int elapsed,
        int breaks,
        int combo,
        long totalDamage,
        string? totalDamageUser,
        BattleWaveCompleteUserTotalDamagesDto[]? damages,
        BattleWaveCompleteUserScoresDto[]? scores,
        int bonus
    )
    {
        var battle = CompleteWave(
            call,
            battleId,
            waveIndex,
            maxDamage,
            maxDamageUser,
            hp,
            maxHp,
            elapsed,
            combo,
            totalDamage,
            totalDamageUser,
            bonus
        );
        foreach (var user in damages ?? [])
            battle.Now.Score.TotalDamages[Seated(battle, user?.user_id)] = Math.Max(0, user!.total_damage);
        foreach (var user in scores ?? [])
            battle.Now.Score.Users[Seated(battle, user?.user_id)] = (Math.Max(0, user!.max_damage), Math.Max(0, user.battle_score));
        return new() { current_wave_index = battle.Now.Wave, status = "playing" };
    }

    static string Seated(Battle battle, string? userId) => Known(battle, userId) ?? throw new Refusal("nobody of that name fights here");

    static string? Known(Battle battle, string? userId) => battle.Find(userId)?.user_id;

    public static Battle CompleteWave(
        Call call,
        string? battleId,
        int waveIndex,
        int maxDamage,
        string? maxDamageUser,
        int hp,
        int maxHp,
        int elapsed,
        int combo,
        long totalDamage,
        string? totalDamageUser,
        int bonus
    )
    {
        var battle = Led(call, battleId);
        // A new host may report the wave again that the old one has reported.
        if (waveIndex < 0 || waveIndex > battle.Now.Wave || waveIndex >= battle.Now.Waves.Count)
            throw new Refusal("this wave has not begun");
        if (waveIndex == battle.Now.Wave)
        {
            battle.Now.Wave++;
            if (Together.In(call, battle.Now.Schedule) is { } together)
                together.Now.Kills += battle.Now.Waves[waveIndex].enemies.Length;
        }
        var score = battle.Now.Score;
        score.MaxDamage = maxDamage;
        score.MaxDamageUser = Known(battle, maxDamageUser);
        score.Hp = hp;
        score.MaxHp = maxHp;
        score.ElapsedTime = elapsed;
        score.TotalDamage = totalDamage;
        score.TotalDamageUser = Known(battle, totalDamageUser);
        score.Bonus = Math.Max(score.Bonus, bonus);
        score.Combo = Math.Max(score.Combo, BattleResults.Believed(combo));
        return battle;
    }

    [Endpoint("battle.cleanup")]
    static BattleCleanupResponseDto CleanUp(Call call, string? battleId)
    {
        Leave(call);
        return new() { success = true };
    }

    [Endpoint("battle.retire")]
    static BattleRetireResponseDto Retire(Call call, string? battleId, int specials, int crossSpecials, bool talk, int changes, int kp) =>
        new() { success = true, event_schedule_id = GiveUp(call, battleId) };

    /// <summary>Gives the battle's event, if it has one. What is gone already is given up without more ado.</summary>
    public static string? GiveUp(Call call, string? battleId)
    {
        ForgetGone(call);
        if (call.Store.Peek<Battle>(battleId) is null)
            return null;
        var schedule = Mine(call, battleId).Now.Schedule;
        Leave(call);
        return schedule;
    }

    [Endpoint("user.getBattle")]
    static UserGetBattleResponseDto GetBattle(Call call)
    {
        ForgetGone(call);
        var own = call.Player.Battle;
        // Others have won it without him, or his game ended before he was paid. Whoever they never saw fight goes in once more.
        return call.Store.Peek<Battle>(own.battle_id) is { IsWon: true } battle && battle.Now.Score.Users.ContainsKey(call.Player.Id)
            ? own.As<UserGetBattleResponseDto>()
                .With(won =>
                {
                    won.status = "win";
                    won.pallo_status = "disconnect";
                })
            : call.Player.UndecidedBattle() ?? own;
    }

    static void ForgetGone(Call call)
    {
        if (call.Player.Battle.battle_id is { } id && call.Store.Peek<Battle>(id) is null)
            call.Player.Battle = new();
    }

    /// <summary>When the services begin. Nobody is in a room yet, and nobody comes back to a battle after so long, except for his pay.</summary>
    public static void Tidy(Store store, long now)
    {
        foreach (var battle in store.All<Battle>().Where(static battle => !battle.IsWon))
            if (now - battle.Now.Started > LongestBattle)
                store.Remove(battle);
            else
                battle.Now.IsDeserted = true;
    }

    /// <summary>Takes the player out of whatever battle there is; the last to go takes the battle along.</summary>
    public static void Leave(Call call)
    {
        var battle = call.Store.Find<Battle>(call.Player.Battle.battle_id);
        call.Player.Battle = new();
        if (battle == null)
            return;
        battle.Now.Gone.Add(call.Player.Id);
        if (!battle.IsWon)
            battle.Now.GivenUp.Add(call.Player.Id);
        // Its host has reported it, but all have struck in a row.
        call.Count("combo", value: battle.Now.Score.Combo);
        if (battle.Now.Party.TrueForAll(party => battle.Now.Gone.Contains(party.user_id)))
        {
            call.Store.Remove(battle);
            if (call.Store.IdOf("open battle", battle.Now.QuestId) == battle.Id)
                call.Store.Name("open battle", battle.Now.QuestId, null);
        }
        else if (battle.Now.Host == call.Player.Id)
            battle.Now.Host = battle.Now.Party.First(party => !battle.Now.Gone.Contains(party.user_id)).user_id;
    }

    /// <summary>A battle that the caller takes part in.</summary>
    public static Battle Mine(Call call, string? battleId)
    {
        if (string.IsNullOrEmpty(battleId) || call.Player.Battle.battle_id != battleId)
            throw new Refusal("you do not take part in this battle");
        return call.Store.Find<Battle>(battleId) ?? throw new Refusal("this battle is over");
    }

    static Battle Led(Call call, string? battleId) =>
        Mine(call, battleId) is var battle && battle.Now.Host == call.Player.Id
            ? battle
            : throw new Refusal("only the host reports on the battle");
}
