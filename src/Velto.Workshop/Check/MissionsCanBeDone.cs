using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A mission moves on when the services count a deed by its type, and its button leads to a screen that the client knows by name. Any other word does nothing, in silence. Each of its steps needs a star in its row.</summary>
sealed partial class MissionsCanBeDone : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var deeds = SourceFile
            .Below("Velto.Server", ".cs")
            .SelectMany(static source => Counted.Matches(source.Text))
            .Select(static call => call.Groups[1].Value)
            .ToHashSet();
        var screens = new WorkUtility().TrophyDestinations;
        foreach (var mission in data.All<MissionMasterResponseData>())
        {
            var place = data.PlaceOf("mission", mission.mission_id);
            if (!deeds.Contains(mission.type))
                yield return new(place, $"nothing counts the type '{mission.type}', only {string.Join(", ", deeds.Order())}");
            if (mission.phase is { Length: > TrophyListCellContent.MOST_PHASES } steps)
                yield return new(place, $"it has {steps.Length} steps, and its row only {TrophyListCellContent.MOST_PHASES} stars");
            if (!string.IsNullOrEmpty(mission.destination) && !screens.Contains(mission.destination))
                yield return new(
                    place,
                    $"there is no destination '{mission.destination}'; {RowBinder.Nearest(mission.destination, screens)}"
                );
        }
    }

    [GeneratedRegex("""\.Count\(\s*"(\w+)"[,)]""")]
    static partial Regex Counted { get; }
}
