namespace Velto.Server;

/// <summary>
/// The notice board. Calls report what was done ("clear", "enhance", "draw"); a mission whose type is that word counts it,
/// and whose phases name a quest, a rarity or a category count only what fits.
/// </summary>
static class Missions
{
    /// <summary>Counts something done, or a height reached when <paramref name="value"/> is given.</summary>
    public static void Count(this Call call, string deed, string? thing = null, string? category = null, int amount = 1, int? value = null)
    {
        foreach (var row in call.Data.All<MissionMasterResponseData>())
        {
            if (row.type != deed || !Fits(row, thing, category) || !IsOn(call, row))
                continue;
            var mission = Of(call, row);
            if (mission.complete)
                continue;
            mission.current = value is { } height ? Math.Max(mission.current, height) : mission.current + amount;
            Reach(call, row, mission);
        }
    }

    static void Reach(Call call, MissionMasterResponseData row, UserGetMissionListResponseData mission)
    {
        for (var i = 0; i < row.phase.Length; i++)
            if (!mission.phase[i].accomplish && mission.current >= row.phase[i].quantity)
            {
                mission.phase[i].accomplish = true;
                mission.time.clear = call.Now;
                if (!IsHidden(call, row))
                    call.Accomplished.Add(new() { mission_id = row.mission_id, phase = i });
            }
        mission.clear = mission.phase.All(phase => phase.accomplish);
    }

    /// <summary>An update may give a mission more steps or fewer, and ask for a quest that was cleared long before.</summary>
    public static void FollowMissions(this Call call)
    {
        foreach (var row in call.Data.All<MissionMasterResponseData>())
        {
            var mission = call.Player.Missions.Find(each => each.mission_id == row.mission_id);
            if (
                mission == null
                && row is { type: "clear", quest_id: { } quest, category: not "daily" }
                && call.Player.IsCleared(quest)
                && IsOn(call, row)
            )
                (mission = Of(call, row)).current = 1;
            if (mission == null)
                continue;
            // Who had everything has been paid for all that he has reached.
            var isPaid = mission.complete;
            mission.phase =
            [
                .. row.phase.Select(
                    (step, i) =>
                        isPaid && mission.current >= step.quantity
                            ? new() { accomplish = true, open = true }
                            : mission.phase.ElementAtOrDefault(i) ?? new UserGetMissionPhaseResponseData()
                ),
            ];
            Reach(call, row, mission);
            mission.complete = mission.phase.All(static phase => phase.open);
        }
    }

    static bool Fits(MissionMasterResponseData row, string? thing, string? category) =>
        (row.quest_id ?? row.weapon_id ?? row.enemy_id) is var wanted
        && (wanted == null || wanted == thing)
        && (row.quest_category == null || row.quest_category == category);

    static bool IsOn(Call call, MissionMasterResponseData row) =>
        (row.term == null || Conditions.Open(call, row.term.start, row.term.end)) && Conditions.Met(call, row.open_condition_set_id);

    /// <summary>The board doesn't offer somebody who is here already.</summary>
    static bool IsHidden(Call call, MissionMasterResponseData row) =>
        row
            .phase.SelectMany(static phase => phase.rewards)
            .Any(reward => call.Player.Characters.Exists(character => character.character_id == reward.character_id));

    public static UserGetMissionListResponseData Of(Call call, MissionMasterResponseData row)
    {
        var mission = call.Player.Missions.Find(each => each.mission_id == row.mission_id);
        if (mission == null)
            call.Player.Missions.Add(
                mission = new()
                {
                    mission_id = row.mission_id,
                    open = true,
                    phase = [.. row.phase.Select(_ => new UserGetMissionPhaseResponseData())],
                    time = new(),
                }
            );
        return mission;
    }

    [Endpoint("mission.open")]
    static MissionOpenResponseDto Open(Call call, string missionId, int phaseOrder)
    {
        var row = call.Data.Get<MissionMasterResponseData>(missionId);
        var mission = Of(call, row);
        if (phaseOrder < 0 || phaseOrder >= row.phase.Length || !mission.phase[phaseOrder].accomplish || mission.phase[phaseOrder].open)
            throw new Refusal("mission.out_of_term", "this part of the mission pays nothing now");
        mission.phase[phaseOrder].open = true;
        mission.complete = mission.phase.All(phase => phase.open);
        if (mission.complete)
            mission.time.complete = call.Now;
        return new()
        {
            rewards = row.phase[phaseOrder].rewards.AllAs<RewardDto>().ConvertAll(reward => call.Player.Give(call, reward, row.name)),
        };
    }

    /// <summary>What this batch has brought to an end; the client asks last.</summary>
    [Endpoint("mission.popup")]
    static MissionPopupResponseDto Popup(Call call) => new() { popups = [.. call.Accomplished] };
}
