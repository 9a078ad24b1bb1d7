using static Velto.GameState;

namespace Velto;

/// <summary>The happy boxes that can be bought, and who presents them.</summary>
public class HappyBoxDataManager : AbsCachedDictionaryDataManager<string, IHappyBoxData>
{
    public HappyBoxDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnHappyBoxMasterChanged += ClearCachedData;

    protected override Dictionary<string, IHappyBoxData> LoadData()
    {
        var presenters = GetHappyBoxCharacterDataList();
        return ById<HappyBoxMasterResponseData, IHappyBoxData>(
            Master.happy_box?.data,
            row =>
            {
                var box = Converter.ConvertHappyBoxMasterResponse(row);
                box?.HappyBoxCharacterGroupDataList = presenters;
                return box;
            },
            static box => box.HappyBoxId
        );
    }

    /// <summary>Empty without a readable table: then nobody stands by the boxes.</summary>
    public List<IHappyBoxCharacterGroupData> GetHappyBoxCharacterDataList()
    {
        var file = GameDataFolder.Of("home/HappyBoxCharacter.json");
        return Converter.ConvertHappyBoxCharacterGroupDataList(File.Exists(file) ? File.ReadAllText(file) : null) ?? [];
    }
}
