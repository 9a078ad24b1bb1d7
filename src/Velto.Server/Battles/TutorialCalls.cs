/*
 * Records which tutorial steps a player has cleared and runs the battles of the tutorial. An id
 * with a TutorialBattleRow is a staged battle: StartBattle shows waves and a lent party from a
 * state that it doesn't keep, and ResultBattle fills the waves anew to pay for them. An id without
 * such a row is looked up as a tutorial step, and its quest is fought as a real solo battle
 * through BattleCalls and BattleResults, so there StartBattle has to come before ResultBattle.
 * Progress also clears the first main quest once the player is far enough along.
 */
namespace Velto.Server;

/// <summary>The first day of work: battles that are told, and steps that are never asked for twice.</summary>
static class TutorialCalls
{
    [Endpoint("tutorial.progress")]
    static TutorialProgressResponseDto Progress(Call call, string tutorialId)
    {
        var row = call.Data.Get<TutorialMasterResponseData>(tutorialId);
        var step = call.Player.Tutorials.Find(each => each.tutorial_id == row.tutorial_id);
        // The assignment inside Add leaves step pointing at the stored entry, so a step reported
        // for the first time is cleared further down in the same call.
        if (step == null)
            call.Player.Tutorials.Add(
                step = new()
                {
                    tutorial_id = row.tutorial_id,
                    time = new() { create = call.Now },
                }
            );
        // A repeated report succeeds too, but keeps the first clear time and clears no quest.
        if (step.clear)
            return new() { success = true };
        step.clear = true;
        step.time.clear = call.Now;
        ClearFirstQuestAfter(call, row);
        return new() { success = true };
    }

    /// <summary>The scenes of the first day are no quests.</summary>
    public static TutorialMasterResponseData? StepOfScene(Call call, string sceneId) =>
        call.Data.Find<QuestRow>(sceneId) is null
            ? call.Data.All<TutorialMasterResponseData>().FirstOrDefault(step => step.quest_id == sceneId)
            : null;

    /// <summary>The first scenes are the first quest, told at length. The client goes on when a report is lost, so any later one says the same.</summary>
    public static void ClearFirstQuestAfter(Call call, TutorialMasterResponseData step)
    {
        // Only "force" steps from ADV3 onward count. If ADV3 had order 5, a step of order 4 would
        // return here, while 5 and 7 would go on.
        if (step.category != "force" || step.order < call.Data.Get<TutorialMasterResponseData>("ADV3").order)
            return;
        var first = call.Data.All<QuestRow>().FirstOrDefault(quest => quest.category == "main" && quest.condition_set_id == null);
        // Later steps come through here as well, so the check keeps them from clearing the quest
        // again.
        if (first is not null && !call.Player.IsCleared(first.quest_id))
            QuestBook.Clear(call, first);
    }

    [Endpoint("tutorial.tweet")]
    static TutorialTweetResponseDto Tweet(Call call)
    {
        // The note is read before it is set below, so a second call sends nothing. A setting that
        // is absent, disabled or has no stones sends nothing either.
        if (call.Setting.tutorial_tweet is { enable: true, stone: > 0 and var stones } && !call.Player.Notes.HasToldOthers)
            call.Player.Send(call, new() { reward_type = "stone", quantity = stones }, "For telling your friends.");
        call.Player.Notes.HasToldOthers = true;
        return new() { success = true };
    }

    [Endpoint("tutorial.startBattle")]
    static TutorialStartBattleResponseDto StartBattle(Call call, string tutorialId)
    {
        if (call.Data.Find<TutorialBattleRow>(tutorialId) is not { } row)
            return OwnBattle(call, tutorialId);
        var waves = new Battle.State();
        // Fill needs a state to write into; only its waves go into the answer.
        Waves.Fill(call, waves, call.Data.Get<QuestRow>(row.quest_id));
        return new()
        {
            tutorial_id = tutorialId,
            quest_id = row.quest_id,
            wave = [.. waves.Waves.AllAs<TutorialStartBattleWaveResponseData>()],
            party =
            [
                new()
                {
                    player_id = call.Player.Id,
                    name = call.Player.Base.name,
                    characters =
                    [
                        .. row
                            .party.Select(fighter => Helpers.Lend(call, fighter, row.level, fighter == row.party[0]))
                            .AllAs<TutorialStartBattleCharactersResponseData>(),
                    ],
                },
            ],
        };
    }

    /// <summary>The last battle of the day is a real one, with the player's own people. It costs and brings what it always does.</summary>
    static TutorialStartBattleResponseDto OwnBattle(Call call, string tutorialId)
    {
        var quest = call.Data.Get<QuestRow>(call.Data.Get<TutorialMasterResponseData>(tutorialId).quest_id);
        BattleCalls.Leave(call);
        // ResultBattle accepts nothing but a "solo" battle with a party of one, so the room type
        // here must agree with its check.
        var battle = BattleCalls.Begin(call, quest, "solo", null);
        return new()
        {
            tutorial_id = tutorialId,
            quest_id = quest.quest_id,
            wave = [.. battle.Now.Waves.AllAs<TutorialStartBattleWaveResponseData>()],
            party =
            [
                battle.PartyOf(call.Player.Id).As<TutorialStartBattlePartyResponseData>().With(party => party.player_id = call.Player.Id),
            ],
        };
    }

    [Endpoint("tutorial.resultBattle")]
    static TutorialResultBattleResponseDto ResultBattle(Call call, string tutorialId)
    {
        // The same test as in StartBattle, so an id takes the same branch at both ends of its
        // battle.
        if (call.Data.Find<TutorialBattleRow>(tutorialId) is not { } row)
        {
            var battle = BattleCalls.Mine(call, call.Player.Battle.battle_id);
            // What follows counts all waves as fought, so a battle of another quest or one shared
            // with others must be refused first.
            if (
                battle.Now.QuestId != call.Data.Get<TutorialMasterResponseData>(tutorialId).quest_id
                || battle.Now is not { RoomType: "solo", Party.Count: 1 }
            )
                throw new Refusal("this is another battle");
            // Nobody has reported its waves.
            battle.Now.Wave = battle.Now.Waves.Count;
            return BattleResults.Collect(call, battle, new(false, null, 0, 0, 0), isSameForAll: true).As<TutorialResultBattleResponseDto>();
        }
        // Add is true only for an id not yet noted, so Pay runs once for each lesson. A repeat
        // gets the same answer with zero gold and no finds.
        var (gold, finds) = call.Player.Notes.PaidLessons.Add(tutorialId) ? Pay(call, call.Data.Get<QuestRow>(row.quest_id)) : (0, []);
        return new()
        {
            quest_id = row.quest_id,
            gold = gold,
            rank_up = new(),
            drop_rewards = finds,
            once_rewards = [],
            additional_rewards = [],
            characters =
            [
                .. row.party.Select(fighter => new TutorialResultBattleCharactersResponseData { character_id = fighter.character_id }),
            ],
        };
    }

    /// <summary>What he saw fall, which no chance decides here. His fighters were only lent, and learn nothing.</summary>
    static (int Gold, List<RewardDto> Finds) Pay(Call call, QuestRow quest)
    {
        // The waves shown at the start weren't kept, so they are filled again. The sums agree as
        // long as the quest leaves nothing to chance, such as one enemy set in each wave and loot
        // of probability 0, which Waves treats as certain.
        var fought = new Battle.State();
        Waves.Fill(call, fought, quest);
        // The sum already holds gold found as loot, and Finds leaves gold out, so nothing is paid
        // twice. Waves of 100 and 150 with a gold loot of 50 add 300 here.
        call.Player.AddPoints(call, "gold", fought.Gold);
        var finds = Waves.Finds(fought);
        foreach (var reward in finds)
            call.Player.Give(call, reward, quest.title);
        return (fought.Gold, finds);
    }

    [Endpoint("user.getTutorialBattle")]
    static UserGetTutorialBattleResponseDto Running(Call call) => new();

    [Endpoint("user.getChatBlock")]
    static UserGetChatBlockResponseDto ChatBlock(Call call) => new() { term = new() };
}
