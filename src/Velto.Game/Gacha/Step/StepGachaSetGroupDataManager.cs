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
        ById(Master.step_gacha_set_group?.data, ConvertStepGachaGroupMasterResponse, static group => group.StepGachaSetGroupId);

    public IStepGachaSetGroupData ConvertStepGachaGroupMasterResponse(StepGachaSetGroupMasterResponseData row)
    {
        if (row.gacha_sets is not { Length: > 0 })
            Log.Error("StepGachaSetGroupDataManager. GachaSets is null.");
        return new StepGachaSetGroupData
        {
            StepGachaSetGroupId = row.step_gacha_set_group_id,
            ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
            Description = row.description,
            FeaturedList = [.. (row.features ?? []).Select(ConvertGachaSetFeaturedIdsResponse).OfType<IGachaSetFeatureData>()],
            FeaturedImageId = row.feature_image_id,
            GachaSets = [.. (row.gacha_sets ?? []).Select(static step => Works.GachaSetDataManager.GetData(step.gacha_set_id)!)],
            LoopTarget = row.loop_target,
            NewsUrl = row.news_url,
            Priority = row.priority,
            Term = row.term is { } term ? Term(term.start, term.end) : null,
            LastStep = row.last_step,
        };
    }

    public IGachaSetFeatureData? ConvertGachaSetFeaturedIdsResponse(StepGachaSetGroupFeaturesMasterResponseData? feature) =>
        Works.GachaSetDataManager.Converter.ConvertGachaSetFeaturedIdsResponse(feature?.As<GachaSetFeaturesMasterResponseData>());
}
