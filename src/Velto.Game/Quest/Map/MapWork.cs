using static Velto.GameState;

namespace Velto;

/// <summary>The map of the world: what is open there, what is new, and where the story goes on.</summary>
public class MapWork : BaseWork
{
    /// <summary>A quest and the places in which it lies.</summary>
    public record QuestWorldPath(string QuestId, string CityId, string RegionId, string WorldId);

    MapWorldSelectDisplayData? _cachedMapWorldSelectDisplayData;
    MapWorldDisplayData? _cachedMapWorldDisplayData;
    QuestWorldPath? _nextMainQuestPath,
        _lastQuestPath;
    List<string> _newOpenCityIds = [],
        _newOpenRegionIds = [],
        _newOpenWorldIds = [];
    List<ModuleLockDefine.Target>? _moduleUnLockIds;
    bool _isRecommendVisible;
    long _lastAccessDate,
        _lastLastesRegionAccessDate;

    static MapDataManager Map => Works.MapDataManager;

    /// <summary>Whether the player should be asked what he thinks of the game.</summary>
    public bool IsShowReviewPopup { get; private set; }

    /// <summary>Whether the player has just come to the end of the story as far as it is told.</summary>
    public bool IsAllMainQuestClearSession { get; private set; }

    public void ReadReviewPopup() => IsShowReviewPopup = false;

    public void ReadAllMainQuestClearSession() => IsAllMainQuestClearSession = false;

    /// <summary>Features that have opened since the last visit.</summary>
    public ModuleUnLockData? GetModuleUnLockData() => _moduleUnLockIds is null ? null : new() { ModuleUnLock = _moduleUnLockIds };

    /// <summary>The player hears of them now, and has seen the new places: nothing is left to tell of these first clears.</summary>
    public void ReadModuleUnLock()
    {
        _moduleUnLockIds = null;
        VeltoUserDataStorageUtility.DeleteStorage(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST);
    }

    /// <summary>The map shows next time what this quest or story has opened.</summary>
    public static void AddFirstClear(string? questId) =>
        VeltoUserDataStorageUtility.SaveStorage(
            VeltoUserDataStorageKey.FIRST_CLEAR_QUEST,
            string.Join(' ', FirstClears().Append(questId).Distinct())
        );

    static string[] FirstClears() =>
        (VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST) ?? "").Split(
            ' ',
            StringSplitOptions.RemoveEmptyEntries
        );

    public void Init()
    {
        _cachedMapWorldSelectDisplayData = null;
        _cachedMapWorldDisplayData = null;
        var quests = Works.UserQuestDataManager;
        var next = quests.GetNextMainQuest();
        _nextMainQuestPath = PathOf(next);
        _lastQuestPath = PathOf(quests.GetData(Works.QuestWork.GetLastOpenQuestId()));
        LoadQuestDrivenData();
        _isRecommendVisible = next is null || next.Chapter > VeltoCommonSetting.quest.MAP_RECOMMEND_VISIBLE_CONDITION_CHAPTER;
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    static QuestWorldPath? PathOf(IQuestData? quest) =>
        quest is not null && Map.GetTargetMapDataByQuestId(quest.QuestId) is { TargetRegion: not null } place
            ? new(quest.QuestId, place.TargetCity!, place.TargetRegion, place.TargetWorld!)
            : null;

    /// <summary>Quests and stories that were finished for the first time since the last visit open places and features.</summary>
    public void LoadQuestDrivenData()
    {
        var cleared = FirstClears().Select(Works.UserQuestDataManager.GetData).OfType<IQuestData>().ToList();
        _newOpenCityIds = [.. Map.GetNewOpenCities().Union(cleared.SelectMany(static quest => quest.NextCityIds ?? []))];
        _newOpenRegionIds = [.. Map.GetNewOpenRegions().Union(cleared.SelectMany(static quest => quest.NextRegionIds ?? []))];
        _newOpenWorldIds = [.. Map.GetNewOpenWorlds().Union(cleared.SelectMany(static quest => quest.NextWorldIds ?? []))];
        if (cleared.Count > 0)
            SaveNewPlaces();
        var features = cleared.SelectMany(static quest => Works.ModuleLockWork.GetModuleLockTargetByQuestId(quest.QuestId) ?? []).ToList();
        _moduleUnLockIds = features.Count > 0 ? features : null;
        IsShowReviewPopup = cleared.Exists(static quest => quest.QuestId == VeltoCommonSetting.quest.REVIEW_QUEST_ID);
        IsAllMainQuestClearSession = cleared.Exists(static quest =>
            quest.QuestId != VeltoCommonSetting.quest.LAST_MAIN_QUEST_ID
            && quest.QuestId == Works.UserQuestDataManager.GetPlayableLastMainQuest()?.QuestId
        );
        var stored = Map.LoadMapStorageData();
        _lastAccessDate = stored.LastAccessDate;
        _lastLastesRegionAccessDate = stored.LastLastestRegionAccessDate;
        Map.SetLastAccessDate(Now);
    }

    void SaveNewPlaces()
    {
        Map.SetNewOpenCities(_newOpenCityIds);
        Map.SetNewOpenRegions(_newOpenRegionIds);
        Map.SetNewOpenWorlds(_newOpenWorldIds);
    }

    /// <summary>The player has seen them.</summary>
    public void DeleteQuestDrivenData()
    {
        _newOpenCityIds = [];
        _newOpenRegionIds = [];
        _newOpenWorldIds = [];
        SaveNewPlaces();
    }

    public bool HasNewOpenWorld() => _newOpenWorldIds.Count > 0;

    public bool HasNewOpenCity() => _newOpenCityIds.Count > 0;

    public string? GetNewOpenWorldId() => _newOpenWorldIds.FirstOrDefault();

    public void UpdateLastLastesRegionAccessDate() => Map.SetLastestRegionLastAccessDate(Now);

    public bool IsTodayFirstAccess() => !DateUtils.IsServerDateEquals(_lastAccessDate, Now);

    public bool IsTodayFirstLastestRegionAccess() => !DateUtils.IsServerDateEquals(_lastLastesRegionAccessDate, Now);

    // ---- what the screen shows

    public MapDisplayData GetMapDisplayData(bool isTutorial) =>
        new()
        {
            IsTodayFirst = IsTodayFirstAccess(),
            IsTodayFirstLastestRegion = IsTodayFirstLastestRegionAccess(),
            IsTutorial = isTutorial,
            character = GetMapCharacterData(),
            eventDisplayData = GetMapEventDisplayData(),
            recommendDisplayData = GetMapRecommendDisplayData(),
            characterQuestDisplayData = GetMapCharacterQuestDisplayData(),
            worldSelectDisplayData = GetMapWorldSelectDisplayData(),
            IsAllMainQuestCleared = _nextMainQuestPath is null,
        };

    static bool IsOpen(string? conditionSetId) => Works.ConditionDataManager.CheckConditionSetSatisfied(conditionSetId);

    static IConditionSetData? Condition(string? conditionSetId) => Works.ConditionDataManager.GetData(conditionSetId);

    public MapWorldSelectDisplayData GetMapWorldSelectDisplayData()
    {
        if (_cachedMapWorldSelectDisplayData is { } cached)
            return cached;
        var worlds = Map.GetWorlds()
            .ConvertAll(static world => new MapConditionalWorldData
            {
                WorldData = world,
                WorldCondition = Condition(world.ConditionSetId),
                IsConditionSatisfied = IsOpen(world.ConditionSetId),
            });
        var open = worlds.FindAll(static world => world.IsConditionSatisfied);
        return _cachedMapWorldSelectDisplayData = new()
        {
            WorldSelectWorlds = worlds,
            ConditionSatisfiedWorldSelectWorlds = open,
            NextWorld = open.Find(world => world.WorldData.MapWorldId == _nextMainQuestPath?.WorldId),
        };
    }

    /// <summary>Closed regions are left out.</summary>
    public MapWorldDisplayData? GetMapWorldDisplayData(string? worldId)
    {
        if (Map.GetMapWorldDataByWorldId(worldId ?? Map.GetDefaultWorldId()) is not { } world)
        {
            Log.Error("Display World is not found");
            return null;
        }
        List<MapConditionalRegionData> regions =
        [
            .. (Map.GetRegionsByWorldId(world.MapWorldId) ?? []).Where(static region => IsOpen(region.ConditionSetId)).Select(Region),
        ];
        return _cachedMapWorldDisplayData = new()
        {
            WorldData = world,
            WorldRegions = regions,
            NextWorldRegion = regions.Find(region => region.RegionData.MapRegionId == _nextMainQuestPath?.RegionId),
        };
    }

    MapConditionalRegionData Region(IMapRegionData region) =>
        new()
        {
            RegionData = region,
            RegionCondition = Condition(region.ConditionSetId),
            IsConditionSatisfied = true,
            IsNewOpen = _newOpenRegionIds.Contains(region.MapRegionId),
            UnClearedQuestCount = GetUnclearedQuestCountOfRegion(region.MapRegionId, out var hasUnclearedMainQuest),
            HasUnclearedMainQuest = hasUnclearedMainQuest,
        };

    /// <summary>Closed cities are shown as such.</summary>
    public MapRegionDisplayData? GetMapRegionDisplayData(string? regionId)
    {
        if (string.IsNullOrEmpty(regionId))
            return null;
        if (Map.GetMapRegionDataByRegionId(regionId) is not { } region)
        {
            Log.Error("Display Region is not found");
            return null;
        }
        var cities = (Map.GetCitiesByRegionId(regionId) ?? []).ConvertAll(City);
        return new()
        {
            RegionData = region,
            RegionCities = cities,
            HasNewOpenCity = cities.Exists(static city => city.IsNewOpen),
            LastRegionCity =
                OpenCity(_lastQuestPath?.CityId) ?? cities.MaxBy(static city => city.IsConditionSatisfied ? city.CityData.Order : -1),
            NextRegionCity = OpenCity(_nextMainQuestPath?.CityId),
        };
        MapConditionalCityData? OpenCity(string? id) => cities.Find(city => city.IsConditionSatisfied && city.CityData.MapCityId == id);
    }

    MapConditionalCityData City(IMapCityData city)
    {
        var condition = Condition(city.ConditionSetId);
        var opener = Works.ConditionDataManager.FindTargetConditionTypeFromSet(condition, ConditionType.QUEST)?.FirstOrDefault();
        var cell = new MapConditionalCityData
        {
            CityData = city,
            CityCondition = condition,
            IsConditionSatisfied = IsOpen(city.ConditionSetId),
            HasMainQuest = hasMainQuest(city.MapCityId),
            ParentCityData = Map.GetMapCityDataByQuestId(opener?.QuestId),
        };
        if (!cell.IsConditionSatisfied)
            return cell;
        cell.IsNewOpen = _newOpenCityIds.Contains(city.MapCityId);
        cell.UnClearedQuestCount = GetUnclearedQuestCountOfCity(city.MapCityId, out var hasUnclearedMainQuest);
        cell.HasUnclearedMainQuest = hasUnclearedMainQuest;
        return cell;
    }

    public void OpendRegionData(string? regionId) =>
        _cachedMapWorldDisplayData?.WorldRegions.Find(region => region.RegionData.MapRegionId == regionId)?.IsNewOpen = false;

    public int GetUnclearedQuestCountOfRegion(string? regionId, out bool hasUnclearedMainQuest)
    {
        var count = 0;
        hasUnclearedMainQuest = false;
        foreach (var city in Map.GetCitiesByRegionId(regionId) ?? [])
        {
            if (!IsOpen(city.ConditionSetId))
                continue;
            count += GetUnclearedQuestCountOfCity(city.MapCityId, out var hasMain);
            hasUnclearedMainQuest |= hasMain;
        }
        return count;
    }

    public int GetUnclearedQuestCountOfCity(string? cityId, out bool hasUnclearedMainQuest)
    {
        var listed = Works.QuestWork.OrderAndFilterCityQuests(Works.UserQuestDataManager.GetQuestListOfCity(cityId) ?? []);
        var left = listed.FindAll(static quest => !quest.IsClear);
        hasUnclearedMainQuest = left.Exists(static quest => quest.Category == QuestCategory.MAIN);
        return left.Count;
    }

    /// <summary>In a closed city also quests count that are not open yet.</summary>
    public bool hasMainQuest(string? cityId)
    {
        var quests = IsOpen(GetCityDataById(cityId)?.ConditionSetId)
            ? Works.UserQuestDataManager.GetOpenQuestListOfCity(cityId)
            : Works.UserQuestDataManager.GetQuestListOfCity(cityId);
        return quests?.Exists(static quest => quest.Category == QuestCategory.MAIN) ?? false;
    }

    public IMapCityData? GetCityDataById(string? cityId) => Map.GetMapCityDataByCityId(cityId);

    public IUserCharacterData? GetMapCharacterData() => Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter;

    public MapEventDisplayData GetMapEventDisplayData() =>
        new()
        {
            EventCount = Works.EventTopWork.GetOpenEvents(MapContentType.EVENT).Count,
            IsGuerrilla = Works.EventScheduleDataManager.IsOpenEventTypeWithReceiptTerm(EventType.GUERRILLA),
        };

    public MapRecommendDisplayData GetMapRecommendDisplayData() => new() { IsVisible = _isRecommendVisible };

    public MapCharacterQuestDisplayData GetMapCharacterQuestDisplayData() =>
        new()
        {
            IsLock = Works.ModuleLockWork.IsLocked(ModuleLockDefine.Target.CHARACTER_QUEST),
            UnLockChapter = Works.ModuleLockWork.GetTargetChapter(ModuleLockDefine.Target.CHARACTER_QUEST),
            QuestCount = Works.QuestGroupDataManager.GetCharacterQuests().Count,
        };

    // ---- where the map opens

    /// <summary>Completes a target with the places around it. Null when there is no such place.</summary>
    public TargetMapData? ValidateTargetMapData(TargetMapData? targetMap)
    {
        if (targetMap is null || !string.IsNullOrEmpty(targetMap.TargetCity) && string.IsNullOrEmpty(targetMap.TargetRegion))
            return null;
        var place =
            !string.IsNullOrEmpty(targetMap.TargetCity) ? Map.GetTargetMapDataByCityId(targetMap.TargetCity)
            : !string.IsNullOrEmpty(targetMap.TargetRegion) ? Map.GetTargetMapDataByRegionId(targetMap.TargetRegion)
            : targetMap;
        if (place is null)
            return null;
        targetMap.TargetWorld = place.TargetWorld;
        targetMap.TargetRegion = place.TargetRegion;
        targetMap.TargetCity = place.TargetCity;
        return targetMap;
    }

    /// <summary>What the target leaves open comes from the last visit.</summary>
    public TargetMapData? MargeTargetMapData(TargetMapData targetMapDate, TargetMapData? latestTargetMapDate)
    {
        if (latestTargetMapDate is not { } latest)
            return targetMapDate;
        var city = Or(targetMapDate.TargetCity, latest.TargetCity);
        var region = Or(targetMapDate.TargetRegion, latest.TargetRegion);
        var world = Or(targetMapDate.TargetWorld, latest.TargetWorld);
        var merged = targetMapDate.MapContentType == MapContentType.HISTORY ? latest : targetMapDate;
        merged.TargetCity = city;
        merged.TargetRegion = region;
        merged.TargetWorld = world;
        merged.OpenQuestList = targetMapDate.OpenQuestList;
        return merged;
        static string? Or(string? wanted, string? last) => string.IsNullOrEmpty(wanted) ? last : wanted;
    }

    public void SetLatestMapData(ITargetMapData targetMapdate) => Map.SetLatestMapData(targetMapdate);

    public TargetMapData? GetLastMapData() => Map.GetLastMapData();

    public string? GetLastQuestId() => Works.UserQuestDataManager.GetLastQuestId();
}
