using Velto.Content;
using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>Stages, music and stories, with all that a story names.</summary>
sealed class WantedScenes : IWants
{
    // What is played in the hall of the draws and on the polishing bench; no code of the client names them yet.
    // csharpier-ignore
    static readonly string[] HallEffects =
    [
        "ef_cm_sunlight_00", "ef_ga_stonelight_00", "ef_ga_clystalkira_00", "ef_ga_stoneaura_00", "ef_ga_impact_00", "ef_ga_kira_00", "ef_ga_godlay_00", "ef_ga_getlight_00", "ef_ga_getlight_10", "ef_ga_getlight_20",
        "ef_ga_getlight_01", "ef_ga_getlight_11", "ef_ga_getlight_21", "ef_ga_stonemove_00", "ef_ga_colorchenge_00", "ef_ga_kira_01", "ef_ga_chraura_00", "ef_ga_impact_10", "ef_ga_impact_11", "ef_ga_impact_12", "ef_ga_chrinpact_00",
        "ef_cm_magicring_00", "ef_cm_auraF_00", "ef_cm_auraP_00", "ef_cm_lightlay_00",
    ];

    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.ByRows<QuestMasterResponseData>(
                data,
                static row =>
                    [.. Named(row.field_id), .. Named(row.bgm_id), .. (row.wave ?? []).SelectMany(static wave => Named(wave.bgm_id))]
            ),
            .. StoryScript.In(Story.FolderOf(data)).SelectMany(id => InStory(data, id)),
            .. Want.Always([.. Named(Places.GUILD), Places.CULTIVATION, Places.GACHA, Places.TABLETS]),
            .. Want.Always(StoryScript.Effects.Append("weapon_shining").Select(static name => GetEffectName($"ef_ad_{name}"))),
            .. Want.Always(HallEffects.Select(GetEffectName)),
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
