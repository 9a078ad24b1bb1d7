using static Velto.GameState;

namespace Velto;

/// <summary>Everybody who appears in stories without ever fighting.</summary>
public class NpcDataManager : AbsCachedDictionaryDataManager<string, INpcData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnNpcMasterChanged += ClearCachedData;

    protected override Dictionary<string, INpcData> LoadData() =>
        ById<NpcMasterResponseData, INpcData>(
            Master.npc?.data,
            static row => new NpcData
            {
                Id = row.npc_id,
                Name = row.name,
                AssetId = row.asset_id,
                VoiceId = row.voice_id,
                SkeletonType = row.skeleton_type,
                CV = row.cv,
            },
            static npc => npc.Id
        );
}
