namespace Velto.Server;

/// <summary>The first day of work: battles that are told, and steps that are never asked for twice.</summary>
static class TutorialCalls
{
    [Endpoint("tutorial.progress")]
    static TutorialProgressResponseDto Progress(Call call, string tutorialId)
    {
        var row = call.Data.Get<TutorialMasterResponseData>(tutorialId);
        var step = call.Player.Tutorials.Find(each => each.tutorial_id == row.tutorial_id);
        if (step == null) call.Player.Tutorials.Add(step = new() { tutorial_id = row.tutorial_id, time = new() { create = call.Now } });
        if (step.clear) return new() { success = true };
        step.clear = true;
        step.time.clear = call.Now;
        // The first scenes are the first quest, told at length.
        if (tutorialId == "ADV3" && call.Data.All<QuestRow>().FirstOrDefault(quest => quest.category == "main" && quest.condition_set_id == null) is { } first && !call.Player.IsCleared(first.quest_id)) QuestBook.Clear(call, first);
        return new() { success = true };
    }

    [Endpoint("tutorial.tweet")]
    static TutorialTweetResponseDto Tweet(Call call) => new() { success = true };

    [Endpoint("tutorial.startBattle")]
    static TutorialStartBattleResponseDto StartBattle(Call call, string tutorialId)
    {
        var row = call.Data.Get<TutorialBattleRow>(tutorialId);
        var waves = new Battle.State();
        Waves.Fill(call, waves, call.Data.Get<QuestRow>(row.quest_id));
        return new()
        {
            tutorial_id = tutorialId, quest_id = row.quest_id, wave = [.. waves.Waves.AllAs<TutorialStartBattleWaveResponseData>()],
            party = [new() { player_id = call.Player.Id, name = call.Player.Base.name, characters = [.. row.party.Select(fighter => Helpers.Lend(call, fighter, row.level, fighter == row.party[0])).AllAs<TutorialStartBattleCharactersResponseData>()] }],
        };
    }

    [Endpoint("tutorial.resultBattle")]
    static TutorialResultBattleResponseDto ResultBattle(Call call, string tutorialId)
    {
        var row = call.Data.Get<TutorialBattleRow>(tutorialId);
        return new()
        {
            quest_id = row.quest_id, rank_up = new(), drop_rewards = [], once_rewards = [], additional_rewards = [],
            characters = [.. row.party.Select(fighter => new TutorialResultBattleCharactersResponseData { character_id = fighter.character_id })],
        };
    }

    [Endpoint("user.getTutorialBattle")]
    static UserGetTutorialBattleResponseDto Running(Call call) => new();

    [Endpoint("user.getChatBlock")]
    static UserGetChatBlockResponseDto ChatBlock(Call call) => new() { term = new() };
}
