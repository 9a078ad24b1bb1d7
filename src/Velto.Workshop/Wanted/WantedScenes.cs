using Velto.Content;
using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>Stages, music and stories, with all that a story names.</summary>
sealed class WantedScenes : IWants
{
    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.ByRows<QuestMasterResponseData>(
                data,
                static row =>
                    [.. Named(row.field_id), .. Named(row.bgm_id), .. (row.wave ?? []).SelectMany(static wave => Named(wave.bgm_id))]
            ),
            .. StoryScript.In(Story.FolderOf(data)).SelectMany(id => InStory(data, id)),
            .. Want.Always(["adv_story_jsonlist", "Debug/stages"]), // the debug menu's and the check scenes'
            .. Want.Always([.. Named(Places.GUILD), Places.CULTIVATION, Places.GACHA, Places.TABLETS]),
        ];

    static IEnumerable<Want> InStory(GameData data, string id) =>
        StoryScript
            .Load(Story.FolderOf(data), id)
            .Assets.Prepend(new(id, 1))
            .SelectMany(asset => Want.All(data.LineOf($"stories/{id}.story", asset.Value), Named(asset.Key)));

    /// <summary>The files behind an id that says by its beginning what it is.</summary>
    public static object?[] Named(string? id) =>
        id?.Split('_') switch
        {
            null or [""] => [],
            ["stage", ..] or ["bgm", ..] or ["adv", "bgm", ..] => [id, GetPropertyABInfo(id)],
            ["ef", ..] => [GetEffectName(id)],
            ["prop", ..] => [GetPropModelName(id)],
            ["chara", ..] => WantedBeings.Looks(id, 0),
            _ => [id],
        };
}
