using static Velto.GameState;

namespace Velto;

/// <summary>Gachas that get better with every step.</summary>
public class StepGachaSetGroupDataManager : AbsCachedDictionaryDataManager<string, IStepGachaSetGroupData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnStepGachaSetGroupMasterChanged += ClearCachedData;
        master.OnGachaMasterChanged += ClearCachedData;
        master.OnGachaSetMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IStepGachaSetGroupData> LoadData() =>
        ById<StepGachaSetGroupMasterResponseData, IStepGachaSetGroupData>(
            Master.step_gacha_set_group?.data,
            static row =>
            {
                if (row.gacha_sets is not { Length: > 0 })
                    Log.Error($"The step gacha '{row.step_gacha_set_group_id}' has no steps.");
                return new StepGachaSetGroupData
                {
                    StepGachaSetGroupId = row.step_gacha_set_group_id,
                    ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
                    Description = row.description,
                    FeaturedList =
                    [
                        .. (row.features ?? []).Select(static feature =>
                            GachaSetDataManager.Feature(feature.character_id, feature.weapon_id)
                        ),
                    ],
                    FeaturedImageId = row.feature_image_id,
                    GachaSets = [.. (row.gacha_sets ?? []).Select(static step => Works.GachaSetDataManager.GetData(step.gacha_set_id)!)],
                    LoopTarget = row.loop_target,
                    NewsUrl = row.news_url,
                    Priority = row.priority,
                    Term = row.term is { } term ? Term(term.start, term.end) : null,
                    LastStep = row.last_step,
                };
            },
            static group => group.StepGachaSetGroupId
        );
}
