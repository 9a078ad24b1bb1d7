using Velto.Content;
using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>Stages, music and stories, with all that a story names.</summary>
sealed class WantedScenes : IWants
{
    // What is played on the polishing bench; no code of the client names them yet.
    static readonly string[] BenchEffects = ["ef_cm_magicring_00", "ef_cm_auraF_00", "ef_cm_auraP_00", "ef_cm_lightlay_00"];

    static IEnumerable<string> HallEffects =>
        Enum.GetNames<GachaDefine.GahcaEffectType>().Select(static name => name.ToLowerInvariant()).Append("ef_ga_chrinpact_00");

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
            .. Want.Always(StoryScript.Effects.Append("weapon_shining").Select(static name => GetEffectName($"ef_ad_{name}"))),
            .. Want.Always(HallEffects.Concat(BenchEffects).Select(GetEffectName)),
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
