using static Velto.GameState;

namespace Velto;

/// <summary>Where on the map everything lies, and where the player last was.</summary>
public class MapDataManager : AbsDataManager
{
    public IMapCityData? GetMapCityDataByCityId(string? cityId) => Works.MapCityDataManager.GetData(cityId);

    public IMapRegionData? GetMapRegionDataByRegionId(string? regionId) => Works.MapRegionDataManager.GetData(regionId);

    public IMapWorldData? GetMapWorldDataByWorldId(string? worldId) => Works.MapWorldDataManager.GetData(worldId);

    public List<IMapCityData>? GetCitiesByRegionId(string? regionId) => Works.MapCityDataManager.GetCitiesByRegionId(regionId);

    public List<IMapRegionData>? GetRegionsByWorldId(string? worldId) => Works.MapRegionDataManager.GetRegionsByWorldId(worldId);

    public List<IMapWorldData> GetWorlds() => Works.MapWorldDataManager.GetAllDataList();

    public IMapCityData? GetMapCityDataByQuestId(string? questId) =>
        GetMapCityDataByCityId(Works.UserQuestDataManager.GetData(questId)?.MapCityId);

    /// <summary>Where the story begins.</summary>
    public string? GetDefaultWorldId() =>
        GetMapRegionDataByRegionId(
            GetMapCityDataByCityId(Works.UserQuestDataManager.GetInitialMainQuest()?.MapCityId)?.MapRegionId
        )?.MapWorldId
        ?? GetWorlds().FirstOrDefault()?.MapWorldId;

    // ---- places to go to

    /// <summary>Without a place for a quest that stands nowhere.</summary>
    public TargetMapData? GetTargetMapDataByQuestId(string? questId) =>
        Works.UserQuestDataManager.GetData(questId) is not { } quest ? null
        : string.IsNullOrEmpty(quest.MapCityId) ? new()
        : GetTargetMapDataByCityId(quest.MapCityId);

    public TargetMapData? GetTargetMapDataByCityId(string? cityId)
    {
        if (GetMapCityDataByCityId(cityId) is not { } city)
            return null;
        if (string.IsNullOrEmpty(city.MapRegionId))
            return new() { TargetWorld = GetDefaultWorldId(), TargetCity = cityId };
        var target = GetTargetMapDataByRegionId(city.MapRegionId);
        target?.TargetCity = cityId;
        return target;
    }

    public TargetMapData? GetTargetMapDataByRegionId(string? regionId) =>
        GetMapWorldDataByWorldId(GetMapRegionDataByRegionId(regionId)?.MapWorldId) is not { } world
            ? null
            : new() { TargetWorld = world.MapWorldId, TargetRegion = regionId };

    // ---- what this machine remembers of the player's visits

    public MapStorageData LoadMapStorageData()
    {
        if (VeltoUserDataStorageUtility.GetStorage<MapStorageData>(VeltoUserDataStorageKey.MAP) is { } stored)
            return stored;
        var empty = new MapStorageData();
        SaveMapStorageData(empty);
        return empty;
    }

    public void SaveMapStorageData(MapStorageData data) => VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.MAP, data);

    void Change(Action<MapStorageData> change)
    {
        var data = LoadMapStorageData();
        change(data);
        SaveMapStorageData(data);
    }

    public void SetLatestMapData(ITargetMapData targetMapData) => Change(data => data.LastMapData = CreateLastMapData(targetMapData));

    public TargetMapData? GetLastMapData() => CreateTargetMapData(LoadMapStorageData().LastMapData);

    public void SetLastAccessDate(long date) => Change(data => data.LastAccessDate = date);

    public void SetLastestRegionLastAccessDate(long date) => Change(data => data.LastLastestRegionAccessDate = date);

    /// <summary>Places that have opened, but that the player wasn't shown yet.</summary>
    public List<string> GetNewOpenCities() => LoadMapStorageData().NewOpenCities ?? [];

    public List<string> GetNewOpenRegions() => LoadMapStorageData().NewOpenRegions ?? [];

    public List<string> GetNewOpenWorlds() => LoadMapStorageData().NewOpenWorlds ?? [];

    public void SetNewOpenCities(List<string> cities) => Change(data => data.NewOpenCities = cities);

    public void SetNewOpenRegions(List<string> regions) => Change(data => data.NewOpenRegions = regions);

    public void SetNewOpenWorlds(List<string> worlds) => Change(data => data.NewOpenWorlds = worlds);

    public LastMapData CreateLastMapData(ITargetMapData target)
    {
        var last = new LastMapData
        {
            TargetWorld = target.TargetWorld,
            TargetRegion = target.TargetRegion,
            TargetCity = target.TargetCity,
            MapContentType = (int)target.MapContentType,
        };
        if (target is TargetMapEventData place && QuestUtils.IsTypeForEventList(target.MapContentType))
        {
            last.MapEventContentType = (int)place.MapEventContentType;
            last.EventScheduleId = place.EventScheduleId;
        }
        return last;
    }

    public TargetMapData? CreateTargetMapData(LastMapData? last)
    {
        if (last is null)
            return null;
        var type = (MapContentType)last.MapContentType;
        var target = QuestUtils.IsTypeForEventList(type)
            ? new TargetMapEventData
            {
                MapEventContentType = (MapEventContentType)last.MapEventContentType,
                EventScheduleId = last.EventScheduleId,
            }
            : new TargetMapData();
        target.TargetWorld = last.TargetWorld;
        target.TargetRegion = last.TargetRegion;
        target.TargetCity = last.TargetCity;
        target.MapContentType = type;
        return target;
    }
}
