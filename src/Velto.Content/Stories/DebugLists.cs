namespace Velto.Content;

/// <summary>What developers choose from in the debug menu and in the check scenes: a name on each line.</summary>
static class DebugLists
{
    public static IEnumerable<ContentItem> Items() =>
        [
            Of("adv_story_jsonlist", StoryScript.In(GameDataFolder.Of("stories"))),
            Of(
                "Debug/stages",
                Places
                    .Items()
                    .Concat(Arenas.Items())
                    .Select(static item => item.Path)
                    .Where(static path =>
                        path.StartsWith("stage_battle_", StringComparison.Ordinal) && path.EndsWith("_M00", StringComparison.Ordinal)
                    )
                    .Order(StringComparer.Ordinal)
            ),
        ];

    static ContentItem Of(string path, IEnumerable<string> names)
    {
        var text = string.Join('\n', names);
        return new(path, ["Stories/DebugLists"], () => new BundleWriter().Text(path.Split('/')[^1], text).ToArray()) { Data = text };
    }
}
