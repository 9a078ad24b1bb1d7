namespace Velto.Server;

/// <summary>What a won battle brings: experience, solka, finds, and friends to ask.</summary>
static class BattleResults
{
    /// <summary>What all bring together is counted in bells, and everybody has more than one.</summary>
    const int BellsPerPoint = 25;
    static readonly string[] Grades = ["c", "b", "a", "s", "ss"];

    /// <summary>What the client counted while fighting.</summary>
    public sealed record Deeds(bool HadIdea, string? IdeaOf, int Specials, int CrossSpecials, int Guards);

    /// <summary>Of anything that is counted in one battle.</summary>
    public static int Believed(int count) => Math.Clamp(count, 0, 999);

    [Endpoint("battle.result")]
    static BattleResultResponseDto Result(
        Call call,
        string? battleId,
        bool hitFlash,
        string? flashCharacter,
        int specials,
        int crossSpecials,
        int quick,
        bool talk,
        int changes,
        int maxDamage,
        int kp,
        bool client,
        int guards,
        bool auto
    )
    {
        var battle = BattleCalls.Mine(call, battleId);
        var others = battle
            .Now.Party.Where(party => party.user_id != call.Player.Id)
            .Select(party => call.Store.Peek<Player>(party.user_id))
            .OfType<Player>()
            .ToList();
        if (others.Count > 0)
            call.Count("together");
        var result = Collect(call, battle, new(hitFlash, flashCharacter, specials, crossSpecials, guards));
        result.friend_space = FriendCalls.RoomToAsk(call.Player);
        result.users =
        [
            .. others
                .Where(other => MayBeAsked(call.Player, other.Id))
                .Select(other => FriendCalls.Row(call, other, "none"))
                .Select(row => new BattleResultUsersResponseData
                {
                    user_id = row.friend_user_id,
                    name = row.name,
                    rank = row.rank,
                    total_power = row.total_power.current,
                    comment = row.comment,
                    is_max_friend = !FriendCalls.HasRoomFor(call.Player, call.Store.Peek<Player>(row.friend_user_id)!),
                    character = row.leader_character?.As<BattleResultCharacterResponseData>(),
                }),
        ];
        return result;
    }

    // Who has asked him is offered too: his own question is the answer.
    static bool MayBeAsked(Player player, string other) =>
        FriendCalls.StatusOf(player, other) is "none" or "unapproved" && !player.Refuses(other);

    /// <summary>Pays one player, once, and lets that player go.</summary>
    /// <param name="isSameForAll">The game will hear of one experience for everybody, so nobody learns faster.</param>
    public static BattleResultResponseDto Collect(Call call, Battle battle, Deeds deeds, bool isSameForAll = false)
    {
        if (!battle.IsWon)
            throw new Refusal("this battle is not won yet");
        var player = call.Player;
        var now = battle.Now;
        var quest = call.Data.Get<QuestRow>(now.QuestId);
        var schedule = call.Data.Find<EventScheduleMasterResponseData>(now.Schedule);
        var rank = player.Rank;
        var stamina = player.Point("stamina").max;
        var friends = player.Point("friend_limit").current;

        var flash = SkillFlashes.Learn(call, battle.PartyOf(player.Id), deeds.HadIdea, deeds.IdeaOf);
        int Lifted(int amount, string effect) => (int)(amount * (1 + GuildCalls.Lift(call, effect)));
        var exp = Lifted(now.CharacterExp, "character_exp_up");
        var rankExp = Lifted(quest.reward_rank_exp, "rank_exp_up");
        var gold = Lifted(now.Gold, "gold_up");
        var characters = player
            .CurrentDeck.characters.Where(chair => chair.character_id != "")
            .Select(chair => Grow(call, chair.character_id, exp, isSameForAll ? null : BoostOf(call, chair.character_id)))
            .ToArray();
        var first = QuestBook.Clear(call, quest, isCounted: !now.Favours.Contains(player.Id));
        var once = first ? (quest.once_rewards ?? []).AllAs<RewardDto>().ConvertAll(reward => player.Give(call, reward, quest.title)) : [];
        var drops = Waves.Finds(now);
        foreach (var reward in drops)
            player.Give(call, reward, quest.title);
        var tax = Tax(call, gold);
        player.AddPoints(call, "gold", gold - tax);
        player.AddRankExp(call, rankExp);

        var result = new BattleResultResponseDto
        {
            quest_id = quest.quest_id,
            battle_type = now.Kind,
            status = "win",
            character_exp = exp,
            rank_exp = rankExp,
            gold = gold - tax,
            guild_tax = tax,
            rank_up = new()
            {
                status = player.Rank > rank,
                stamina_up = player.Point("stamina").max - stamina,
                friend_up = player.Point("friend_limit").current - friends,
            },
            skill_flash = flash,
            drop_rewards = drops,
            once_rewards = once,
            additional_rewards = [],
            score_rewards = [],
            characters = characters,
            users = [],
            isFirstClear = first,
            event_schedule_id = now.Schedule,
            score_bonus_up = now.Score.Bonus,
        };
        if (schedule != null)
            result.event_point = EventPoints(call, schedule, now.CharacterExp);
        // Every victory shows who dealt how much.
        result.score_detail = Details(battle);
        if (quest.isScoreQuest || quest.battle_type == "hunt")
            Judge(call, battle, result, schedule);
        PayBonuses(call, battle, quest, result);

        call.Count("special", amount: Believed(deeds.Specials));
        call.Count("cross", amount: Believed(deeds.CrossSpecials));
        call.Count("guard", amount: Believed(deeds.Guards));
        foreach (
            var boss in now
                .Waves.SelectMany(wave => wave.enemies)
                .Where(enemy => call.Data.Get<EnemyMasterResponseData>(enemy.enemy_id).grade is "boss" or "exboss")
        )
            call.Count("boss", boss.enemy_id);
        BattleCalls.Leave(call);
        return result;
    }

    static CharacterExpAdjustmentMasterResponseData? BoostOf(Call call, string characterId) =>
        call
            .Data.All<CharacterExpAdjustmentMasterResponseData>()
            .FirstOrDefault(row =>
                row.character_ids.Contains(characterId) && row.term != null && Conditions.Open(call, row.term.start, row.term.end)
            );

    static BattleResultCharactersResponseData Grow(Call call, string characterId, int exp, CharacterExpAdjustmentMasterResponseData? boost)
    {
        var character = call.Player.Character(characterId);
        if (boost != null)
            exp = exp * boost.adjustment / 100;
        var special = character.special_attack?.skill_id;
        var passive = character.passive_skill?.skill_id;
        var story = Stories(call, characterId);
        var grown = call.Player.AddCharacterExp(call, character, exp);
        var learnt = new BattleResultReinforcedSkillResponseData
        {
            special_attack =
                character.special_attack?.skill_id == special
                    ? null
                    : new() { before_id = special, after_id = character.special_attack!.skill_id },
            passive_skill =
                character.passive_skill?.skill_id == passive
                    ? null
                    : new() { before_id = passive, after_id = character.passive_skill!.skill_id },
        };
        return new()
        {
            character_id = characterId,
            exp = exp,
            level_up = grown,
            is_exp_adjustment = boost != null,
            open_quest = Stories(call, characterId) > story,
            reinforced_skill = learnt.special_attack == null && learnt.passive_skill == null ? null : learnt,
        };
    }

    /// <summary>How many of somebody's own quests are open; none as long as the door to all of them is closed.</summary>
    static int Stories(Call call, string characterId) =>
        !Conditions.Met(call, call.Data.Find<ModuleLockMasterResponseData>("CHARACTER_QUEST")?.condition_set_id)
            ? 0
            : call.Data.Find<QuestGroupMasterResponseData>(call.Data.Get<CharacterRow>(characterId).quest_group_id)
                ?.quests.Count(child => Conditions.Met(call, call.Data.Get<QuestRow>(child.id).condition_set_id))
                ?? 0;

    static int Tax(Call call, int gold)
    {
        if (GuildCalls.Own(call) is not { } guild)
            return 0;
        var tax = gold * guild.Now.TaxRate / 100;
        guild.Now.Gold += tax;
        guild.Now.TotalGold += tax;
        // A guild grows by what its members bring.
        guild.Now.Level = 1 + (int)Math.Sqrt(guild.Now.TotalGold / 500);
        return tax;
    }

    static int EventPoints(Call call, EventScheduleMasterResponseData schedule, int points)
    {
        var mine = call.Player.EventPoints.Find(each => each.event_schedule_id == schedule.event_schedule_id);
        if (mine == null)
            call.Player.EventPoints.Add(
                mine = new()
                {
                    event_schedule_id = schedule.event_schedule_id,
                    time = new() { create = call.Now },
                }
            );
        if (schedule.event_type == "collective")
            points *= BellsPerPoint;
        mine.point = checked(mine.point + points);
        mine.time.update = call.Now;
        if (Together.In(call, schedule.event_schedule_id) is not { } together)
            return points;
        together.Now.Points += points;
        foreach (var reward in Together.Due(call, schedule.event_schedule_id))
            call.Player.Send(
                call,
                reward,
                $"{schedule.title}: {together.Now.Points} so far. Everybody pulled.",
                Player.PrizeDeadline(call.Now)
            );
        return points;
    }

    /// <summary>More solka for a good rank, and for a host whose guests have stayed. Hunts and labyrinths have prizes of their own.</summary>
    static void PayBonuses(Call call, Battle battle, QuestRow quest, BattleResultResponseDto result)
    {
        if (quest.battle_type is "hunt" or "labyrinth")
            return;
        var guests = battle.Now.Party[0].user_id == call.Player.Id ? battle.Now.Party.Count - 1 - battle.Now.GivenUp.Count : 0;
        result.additional_rewards = Pay(guests);
        result.score_rewards = Pay(
            result.rank?.total switch
            {
                "ss" => 4,
                "s" => 2,
                "a" => 1,
                _ => 0,
            }
        );

        List<RewardDto> Pay(int quarters)
        {
            var bonus = Waves.Solka(battle.Now.Gold * quarters / 4);
            bonus.ForEach(reward => call.Player.Give(call, reward, quest.title));
            return bonus;
        }
    }

    static int HpPercent(Battle.Score score) => score.MaxHp == 0 ? 100 : (int)(100L * score.Hp / score.MaxHp);

    static BattleResultScoreDetailResponseData Details(Battle battle)
    {
        var score = battle.Now.Score;
        // A helper whose place was taken has no line and no place in the picture any more; only the largest blow may still be his.
        var seats = battle.Seats.Select(party => party.user_id).ToHashSet();
        var damages = score.TotalDamages.Where(user => seats.Contains(user.Key)).ToList();
        var best =
            damages.Count == 0 || seats.Contains(score.TotalDamageUser ?? "")
                ? new(score.TotalDamageUser ?? "", score.TotalDamage)
                : damages.MaxBy(user => user.Value);
        string? NameOf(string? id) => battle.Find(id)?.name;
        return new()
        {
            max_damage = score.MaxDamage,
            max_damage_user_id = score.MaxDamageUser,
            max_damage_username = NameOf(score.MaxDamageUser),
            total_damage = best.Value,
            total_damage_user_id = best.Key,
            total_damage_username = NameOf(best.Key),
            participant_num = battle.Now.Party.Count,
            hp_percentage = HpPercent(score),
            elapsed_time = score.ElapsedTime,
            user_total_damages =
            [
                .. damages.Select(user => new BattleResultUserTotalDamagesResponseData
                {
                    user_id = user.Key,
                    total_damage = user.Value,
                    name = NameOf(user.Key),
                }),
            ],
            user_scores =
            [
                .. score
                    .Users.Where(user => seats.Contains(user.Key))
                    .Select(user => new BattleResultUserScoresResponseData
                    {
                        user_id = user.Key,
                        name = NameOf(user.Key),
                        max_damage = user.Value.MaxDamage,
                        battle_score = user.Value.Points,
                        total_damage = score.TotalDamages.GetValueOrDefault(user.Key),
                    }),
            ],
        };
    }

    static void Judge(Call call, Battle battle, BattleResultResponseDto result, EventScheduleMasterResponseData? schedule)
    {
        var score = battle.Now.Score;
        var percent = HpPercent(score);
        var mine = score.Users.GetValueOrDefault(call.Player.Id).Points;
        var isRace = battle.Now.Kind == "hunt" && score.Users.ContainsKey(call.Player.Id);
        // A boss brings more when it falls while a skill has marked it.
        var worth = 1 + score.Bonus / (double)call.Setting.common.double_to_int_rate;
        result.score =
            mine != 0 || isRace
                ? mine
                : (int)Math.Min(int.MaxValue, worth * score.TotalDamages.GetValueOrDefault(call.Player.Id, score.TotalDamage));
        static int Step(int value, params int[] steps) => steps.Count(step => value >= step);
        var hp = Step(percent, 20, 50, 80, 100);
        var damage = Step(score.MaxDamage, 1000, 3000, 6000, 10000);
        var participant = Step(battle.Now.Party.Count, 2, 3, Battle.MostPlayers, Battle.MostPlayers);
        var time = Step(600 - score.ElapsedTime / 1000, 300, 420, 480, 540);
        // The middle of those that the player sees beside it.
        int[] judged = battle.Now.Kind == "labyrinth" ? [hp, damage, time] : [hp, damage, time, participant];
        result.rank = new()
        {
            hp = Grades[hp],
            damage = Grades[damage],
            participant = Grades[participant],
            time = Grades[time],
            total = Grades[(int)Math.Round(judged.Average(), MidpointRounding.AwayFromZero)],
        };
        if (battle.Now.Kind != "hunt" || schedule == null)
            return;
        // Among those whom he sees beside him: helpers race like everybody else, but not those whose place was taken.
        var place = 1 + result.score_detail.user_scores.Count(user => user.battle_score > mine);
        result.hunt_rate = Hunts.Add(call, schedule, result.score, place);
        result.hunt_matching_rate_reward_id = schedule.hunt_matching_rate_reward_id;
    }
}
