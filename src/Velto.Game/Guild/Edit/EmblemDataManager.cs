using static Velto.GameState;

namespace Velto;

/// <summary>The signs that a guild can bear.</summary>
public class EmblemDataManager : AbsCachedDictionaryDataManager<string, IEmblemData>
{
    public EmblemDtoConverter Converter { get; } = new();

    public List<IEmblemData> GetEmblemDataList(EmblemType type) => GetAllDataList().FindAll(emblem => emblem.EmblemType == type);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnEmblemMasterChanged += ClearCachedData;

    protected override Dictionary<string, IEmblemData> LoadData() =>
        ById(Master.emblem?.data, Converter.ConvertEmblemMasterResponse, static emblem => emblem.EmblemId);
}
