using static Velto.GameState;

namespace Velto;

/// <summary>The steps of the tutorial as the server lists them.</summary>
public class TutorialDataManager : AbsCachedDictionaryDataManager<TutorialProgress, TutorialProgressData>
{
    public TutorialDataConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnTutorialMasterChanged += ClearCachedData;

    protected override Dictionary<TutorialProgress, TutorialProgressData> LoadData()
    {
        var steps = new Dictionary<TutorialProgress, TutorialProgressData>();
        foreach (var step in (Master.tutorial?.data ?? []).Select(Converter.ConvertTutorialMasterResponse))
            steps.TryAdd(step.progress, step);
        return steps;
    }
}
