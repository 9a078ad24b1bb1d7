namespace Velto;

/// <summary>Chooses what "download everything" means: not the voices of stories already told, and no events but the open ones.</summary>
public static class FullDownload
{
    const string Story = "adv-",
        StoryVoice = "adv_voice_",
        WholeVoice = "adv_voice_full_",
        FreeStory = "adv-free-",
        Event = "event_";

    public static List<string> Choose(
        IReadOnlyList<string> all,
        IEnumerable<string> clearedStories,
        IReadOnlyCollection<IEventScheduleData> openEvents
    )
    {
        var told = clearedStories
            .Where(static quest => !Has(quest, FreeStory))
            .Select(static quest => quest.Replace(Story, WholeVoice, StringComparison.Ordinal))
            .ToArray();
        // The pages of the open events come with the events' own screens.
        var pages = openEvents
            .Where(static open => open.AssetId is { Length: > 0 } && Has(open.AssetId, Event))
            .SelectMany(static open =>
                (string?[])[open.AssetId + "_top_header", open.AssetId + "_top_title", open.AssetId + "_top_list", open.FeatureHomeAssetId]
            )
            .Where(static page => !string.IsNullOrEmpty(page))
            .Select(static page => page + ".dat")
            .ToArray();
        return
        [
            .. all.Where(name =>
                Has(name, Story) || Has(name, StoryVoice)
                    ? !told.Any(story => Has(name, story))
                    : !Has(name, Event) || openEvents.Count > 0 && !pages.Any(page => Has(name, page))
            ),
        ];
    }

    static bool Has(string name, string part) => name.Contains(part, StringComparison.Ordinal);
}
