/*
 * Describes a group of missions: its kind, its place in the order, its event, the ids of its
 * missions and which of them are featured. TrophyGroupDtoConverter fills it from the server's
 * record.
 */
namespace Velto;

/// <inheritdoc cref="ITrophyGroupData"/>
public class TrophyGroupData : ITrophyGroupData
{
    public string TrophyGroupId { get; set; } = "";
    public TrophyGroupType Type { get; set; }
    public int Order { get; set; }
    public string EventScheduleId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public List<string> Trophies { get; set; } = [];
    public ITermData? Term { get; set; }
    public List<int> FeaturedIndexes { get; set; } = [];
    public List<string> FeaturedMissions { get; set; } = [];

    public TrophyGroupData() { }

    /// <summary>
    /// A null source leaves the defaults. The two featured lists are made anew and a null one
    /// becomes empty, but Trophies is the source's own list, so a change to it shows in both
    /// groups.
    /// </summary>
    public TrophyGroupData(ITrophyGroupData? source)
    {
        if (source is null)
            return;
        TrophyGroupId = source.TrophyGroupId;
        Type = source.Type;
        Order = source.Order;
        EventScheduleId = source.EventScheduleId;
        AssetId = source.AssetId;
        Trophies = source.Trophies;
        Term = new TermData(source.Term);
        FeaturedIndexes = [.. source.FeaturedIndexes ?? []];
        FeaturedMissions = [.. source.FeaturedMissions ?? []];
    }

    /// <summary>
    /// Each id is followed by a comma, the last one too: "a, b, ".
    /// </summary>
    public override string ToString() =>
        $"[TrophyGroupData: TrophyGroupId={TrophyGroupId}, Type={Type}, Order={Order}, "
        + $"EventScheduleId={EventScheduleId}, AssetId={AssetId}, "
        + $"Trophies={string.Concat(Trophies?.Select(trophy => trophy + ", ") ?? [])}, Term={Term}]";
}
