using Velto.Server;

namespace Velto.Workshop;

/// <summary>Missions and challenges show one reward for each step: a second one would come unannounced.</summary>
sealed class StepsGiveOneThing : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        from mission in data.All<MissionMasterResponseData>()
        from phase in mission.phase ?? []
        where phase.rewards is { Length: > 1 }
        select new Finding(
            data.PlaceOf("mission", mission.mission_id),
            $"the step of {phase.quantity} gives {phase.rewards.Length} things, and shows one"
        );
}
