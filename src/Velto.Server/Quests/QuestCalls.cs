namespace Velto.Server;

/// <summary>Stories, battles that want help, and events.</summary>
static class QuestCalls
{
    /// <summary>On each tab of the battles that want help.</summary>
    const int MostOffered = 20;

    /// <summary>A story that was seen, or skipped: it counts as a cleared quest and pays once.</summary>
    [Endpoint("adv.read")]
    static AdvReadResponseDto Read(Call call, string questId, bool isSkipped)
    {
        if (TutorialCalls.StepOfScene(call, questId) is { } step)
        {
            TutorialCalls.ClearFirstQuestAfter(call, step);
            return new() { rewards = [] };
        }
        var row = call.Data.Get<QuestRow>(questId);
        if (row.type != "adv")
            throw new Refusal($"{row.title} wants to be fought");
        QuestBook.DemandOpen(call, row);
        QuestBook.Of(call, questId).time.read = call.Now;
        QuestBook.Of(call, questId).read = true;
        if (!QuestBook.Clear(call, row))
            return new() { rewards = [] };
        var rewards = (row.once_rewards ?? [])
            .AllAs<RewardDto>()
            .ConvertAll(reward =>
                reward.reward_type == "change_character"
                    ? call.Player.ChangeCharacter(call, reward)
                    : call.Player.Give(call, reward, row.title)
            );
        return new()
        {
            isFirstClear = true,
            rewards = rewards,
            set_skill = call.Player.LearnFromStory(call),
        };
    }

    /// <summary>Battles of others that could use a hand: first those of friends and the guild, then the latest.</summary>
    [Endpoint("quest.listRecommend")]
    static QuestListRecommendResponseDto Recommend(Call call)
    {
        var open = call
            .Store.All<Battle>()
            // A hunt finds its members by itself.
            .Where(battle => battle.Now.Kind == "nomal" && BattleCalls.Welcomes(call, battle))
            .OrderByDescending(static battle => battle.Now.Started)
            .Select(battle =>
                (
                    Quest: call.Data.Get<QuestRow>(battle.Now.QuestId),
                    Shown: new QuestListRecommendNormalsResponseData
                    {
                        battle_id = battle.Id,
                        quest_id = battle.Now.QuestId,
                        current_wave_index = battle.Now.Wave,
                        join_type = JoinType(call, battle),
                        party =
                        [
                            .. battle.Now.Party.Select(party => new QuestListRecommendPartyResponseData
                            {
                                user_id = party.user_id,
                                name = party.name,
                                npc = party.npc,
                                total_power = party.total_power,
                                character = party.characters.FirstOrDefault()?.As<QuestListRecommendCharacterResponseData>(),
                            }),
                        ],
                    }
                )
            )
            .Where(each => QuestBook.WhyClosed(call, each.Quest, isCounted: !BattleCalls.IsFavour(each.Shown.join_type)) is null)
            .OrderByDescending(static each => BattleCalls.IsFavour(each.Shown.join_type))
            .ToList();
        return new()
        {
            normals = [.. open.Where(each => each.Quest.category is "main" or "free").Select(each => each.Shown).Take(MostOffered)],
            events =
            [
                .. open.Where(each => each.Quest.category is not ("main" or "free"))
                    .Select(each => each.Shown)
                    .Take(MostOffered)
                    .AllAs<QuestListRecommendEventsResponseData>(),
            ],
        };
    }

    static string JoinType(Call call, Battle battle) =>
        call.Player.Notes.Friends.Contains(battle.Now.Host) ? "recommend_friend"
        : call.Player.Notes.Guild != null && call.Store.Peek<Player>(battle.Now.Host)?.Notes.Guild == call.Player.Notes.Guild
            ? "recommend_guild"
        : "recommend_normal";

    [Endpoint("labyrinth.top")]
    static LabyrinthTopResponseDto Labyrinth(Call call, string scheduleId)
    {
        var schedule = call.Data.Get<EventScheduleMasterResponseData>(scheduleId);
        var friends = call
            .Player.Notes.Friends.Select(id => call.Store.Peek<Player>(id))
            .OfType<Player>()
            .Where(friend => friend.Labyrinth.latest_quest_id != null)
            .ToList();
        return new()
        {
            latest_quest_id = call.Player.Labyrinth.latest_quest_id,
            list =
            [
                .. call
                    .Data.All<LabyrinthQuestSettingMasterResponseData>()
                    .Where(node => QuestBook.In(call, schedule.quest_group_id, node.quest_id))
                    .Select(node =>
                    {
                        var open = Conditions.Met(call, call.Data.Get<QuestRow>(node.quest_id).condition_set_id);
                        return new LabyrinthTopListResponseData
                        {
                            quest_id = node.quest_id,
                            is_open = open,
                            is_new = open && call.Player.Notes.Floors.Add(node.quest_id) && !call.Player.IsCleared(node.quest_id),
                            is_display_condition = !open && node.category == "sub",
                            friends =
                            [
                                .. friends
                                    .Where(friend => friend.Labyrinth.latest_quest_id == node.quest_id)
                                    .Select(friend => FriendCalls.Row(call, friend, "friend"))
                                    .AllAs<LabyrinthTopFriendsResponseData>(),
                            ],
                        };
                    }),
            ],
        };
    }

    /// <summary>What everybody has done together for an event.</summary>
    [Endpoint("event_achievement.getEventAchievements")]
    static EventAchievementGetEventAchievementsResponseDto Achievements(Call call, List<string>? scheduleIds) =>
        new()
        {
            list =
            [
                .. (scheduleIds ?? [])
                    .Distinct()
                    .Select(id => call.Data.Get<EventScheduleMasterResponseData>(id).event_schedule_id)
                    .Select(id => new EventAchievementGetEventAchievementsListResponseData
                    {
                        event_schedule_id = id,
                        event_achievements = Together.In(call, id) is { Now: var now }
                            ? [Reached("guild_event_schedule_point", id, now.Points), Reached("guild_enemy_subjugation", id, now.Kills)]
                            : [],
                    }),
            ],
        };

    static EventAchievementGetEventAchievementsEventAchievementsResponseData Reached(string type, string scheduleId, int quantity) =>
        new()
        {
            achievement_type = type,
            achievement_type_ids = [scheduleId],
            quantity = quantity,
        };

    [Endpoint("event_achievement.provideReward")]
    static EventAchievementProvideRewardResponseDto AchievementReward(Call call, string scheduleId)
    {
        var schedule = call.Data.Get<EventScheduleMasterResponseData>(scheduleId);
        var rewards = Together.Due(call, schedule.event_schedule_id);
        // Nothing is added after the end, so the game need not ask again.
        call.Player.EventAchievements.Single(each => each.event_schedule_id == schedule.event_schedule_id).reward_provided =
            schedule.term.end <= call.Now;
        foreach (var reward in rewards)
            call.Player.Give(call, reward, "Everybody pulled.");
        return new() { rewards = rewards };
    }

    /// <summary>What a hunt's grade is worth, once its event is over.</summary>
    [Endpoint("event_schedule.provideReward")]
    static EventScheduleProvideRewardResponseDto HuntReward(Call call, string scheduleId)
    {
        var schedule = call.Data.Get<EventScheduleMasterResponseData>(scheduleId);
        var mine =
            call.Player.HuntRates.Find(each => each.event_schedule_id == scheduleId) ?? throw new Refusal("you never counted a shelf");
        if (mine.reward_provided || schedule.term.end > call.Now)
            throw new Refusal("condition.time.after_end", "the counting is not over, or paid already");
        var grade = Hunts.GradeOf(call, schedule, mine.matching_rate);
        mine.reward_provided = true;
        mine.fixed_grade = grade?.grade;
        var rewards = (grade?.display_rewards).AllAs<RewardDto>();
        foreach (var reward in rewards)
            call.Player.Give(call, reward, schedule.title);
        return new() { fixed_grade = mine.fixed_grade, rewards = rewards };
    }
}
