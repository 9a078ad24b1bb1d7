namespace Velto.Server;

/// <summary>The Storerooms. The same battles, alone, and everything in one answer.</summary>
static class LabyrinthCalls
{
    [Endpoint("labyrinth.start")]
    static LabyrinthStartResponseDto Start(Call call, string questId, string? roomType)
    {
        var quest = call.Data.Get<QuestRow>(questId);
        if (quest.battle_type != "labyrinth")
            throw new Refusal($"{quest.title} is not in the Storerooms");
        BattleCalls.Leave(call);
        return Info(call, BattleCalls.Begin(call, quest, "solo", null));
    }

    static LabyrinthStartResponseDto Info(Call call, Battle battle) =>
        BattleCalls
            .Info(call, battle)
            .As<LabyrinthStartResponseDto>()
            .With(answer =>
            {
                answer.party = battle.PartyOf(call.Player.Id).As<LabyrinthStartPartyResponseData>();
                answer.labyrinth_battle_count = call.Player.Base.labyrinth_battle_count;
            });

    [Endpoint("labyrinth.restart")]
    static LabyrinthRestartResponseDto Restart(Call call, string? battleId) =>
        Info(call, BattleCalls.Mine(call, battleId)).As<LabyrinthRestartResponseDto>().With(answer => answer.status = "playing");

    [Endpoint("labyrinth.continue")]
    static LabyrinthContinueResponseDto Continue(Call call, string? battleId) =>
        new() { continue_token = BattleCalls.StandUp(call, battleId) };

    [Endpoint("labyrinth.getSnapshot")]
    static LabyrinthGetSnapshotResponseDto GetSnapshot(Call call, string? battleId)
    {
        var battle = BattleCalls.Mine(call, battleId);
        return new() { data = battle.Snapshot.Length == 0 ? null : battle.Snapshot, size = battle.Now.SnapshotSize };
    }

    [Endpoint("labyrinth.updateSnapshot")]
    static LabyrinthUpdateSnapshotResponseDto UpdateSnapshot(
        Call call,
        string? battleId,
        LabyrinthUpdateSnapshotContinuesDto[]? continues,
        byte[]? data,
        int size
    )
    {
        BattleCalls.KeepSnapshot(call, battleId, data, size, (continues ?? []).Select(user => (user?.user_id, user?.continue_count ?? 0)));
        return new() { success = true };
    }

    [Endpoint("labyrinth.waveComplete")]
    static LabyrinthWaveCompleteResponseDto WaveComplete(
        Call call,
        string? battleId,
        int waveIndex,
        int maxDamage,
        int hp,
        int maxHp,
        int elapsed,
        int breaks,
        int combo,
        long totalDamage,
        int points,
        int bonus
    )
    {
        var battle = BattleCalls.CompleteWave(
            call,
            battleId,
            waveIndex,
            maxDamage,
            call.Player.Id,
            hp,
            maxHp,
            elapsed,
            combo,
            totalDamage,
            call.Player.Id,
            bonus
        );
        battle.Now.Score.Users[call.Player.Id] = (Math.Max(0, maxDamage), Math.Max(0, points));
        return new() { current_wave_index = battle.Now.Wave, status = "playing" };
    }

    [Endpoint("labyrinth.retire")]
    static LabyrinthRetireResponseDto Retire(Call call, string? battleId, int specials, int crossSpecials, int changes, int kp)
    {
        var schedule = BattleCalls.GiveUp(call, battleId);
        CountVisit(call);
        return new() { success = true, event_schedule_id = schedule };
    }

    // At its end: the lessons of the first visits go by it, and a battle that is taken up again goes on with its own.
    static void CountVisit(Call call) => call.Player.Base.labyrinth_battle_count++;

    [Endpoint("labyrinth.result")]
    static LabyrinthResultResponseDto Result(
        Call call,
        string? battleId,
        bool hitFlash,
        string? flashCharacter,
        int specials,
        int crossSpecials,
        int quick,
        int changes,
        int maxDamage,
        int kp,
        int guards,
        bool auto
    )
    {
        var battle = BattleCalls.Mine(call, battleId);
        var result = BattleResults.Collect(
            call,
            battle,
            new(hitFlash, flashCharacter, specials, crossSpecials, guards),
            isSameForAll: true
        );
        var known = call.Player.Labyrinth;
        CountVisit(call);
        known.event_schedule_id = battle.Now.Schedule;
        known.latest_quest_id = battle.Now.QuestId;
        known.time = new() { update = call.Now, latest_quest_clear = call.Now };
        if (known.score_detail == null || result.score > known.score_detail.max_score)
            known.score_detail = new() { quest_id = battle.Now.QuestId, max_score = result.score };
        return result
            .As<LabyrinthResultResponseDto>()
            .With(answer =>
            {
                if (answer.score_detail != null)
                    answer.score_detail.battle_score = result.score;
            });
    }
}
