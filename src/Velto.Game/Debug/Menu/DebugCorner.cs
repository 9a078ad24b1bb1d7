using static Velto.GameState;

namespace Velto;

/// <summary>The developers' buttons under the header: where to go, and who is logged in.</summary>
public class DebugCorner : Component
{
    static HeaderController Controller => Engine.Current.Kernel.Container.Controller<HeaderController>()!;

    [Scene]
    VeltoButtonBase _menuButton,
        _userButton,
        _filesButton;

    [Scene]
    HeaderDebugMenu _menu;

    DebugScreen? _user;
    CommonDebugManager? _files;

    protected override void OnWake()
    {
        _menu.Object.Active = false;
        _menu.Setup(
            new()
            {
                onClickToIngame = StartNextBattle,
                onClickToADV = OpenStory,
                onClickToQuest = OpenCity,
                onClickToLabyrinthMap = OpenLabyrinth,
            }
        );
        _menuButton.OnClickHandler = () => _menu.Object.Active = !_menu.Object.Active;
        _userButton.OnClickHandler = ShowUser;
        _filesButton.OnClickHandler = CheckFiles;
    }

    void ShowUser()
    {
        if (_user.Live is not null || Works.UserProfileDataManager.GetMyProfile() is not { } profile)
            return;
        _user = Object.AddChild<DebugScreen>();
        _user.UpdateDebugInfo(profile);
    }

    // What it finds goes to the log.
    void CheckFiles()
    {
        _files = _files.Live ?? new SceneObject(nameof(CommonDebugManager), Object).Add<CommonDebugManager>();
        _files.CheckMasterAssets();
    }

    void Leave(Action way)
    {
        _menu.Object.Active = false;
        way();
    }

    void StartNextBattle()
    {
        var quests = Works.UserQuestDataManager;
        var open = quests
            .GetQuestListOfCategory(QuestCategory.MAIN)
            .Where(quest => quest.Type == QuestType.BATTLE && quests.IsOpenQuest(quest));
        if (open.OrderBy(static quest => quest.IsClear).FirstOrDefault() is not { } battle)
        {
            Log.Error("No battle is open.");
            return;
        }
        var settings = new InGameSceneSettings
        {
            QuestId = battle.QuestId,
            DeckId = Works.UserDeckDataManager.GetCurrentDeckData()?.DeckId,
            MatchingType = AutoMatchingType.SOLO,
            InGameType = InGameType.NORMAL,
        };
        Leave(() =>
            Controller.PublishLoadingStartEvent(
                LoadingType.DOWNLOAD,
                TipsCategory.BEFORE_BATTLE,
                () => VeltoSceneManager.LoadInGameScene(settings)
            )
        );
    }

    static void OpenStory(string id) =>
        Engine.Current.Kernel.Events.Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.ADV,
                nextSubContentData = new ADVInitSubContentData { advId = id },
            }
        );

    void OpenCity(string path) => Leave(() => Controller.MoveToQuest(ResolveCity(path)));

    void OpenLabyrinth()
    {
        if (
            Works.EventScheduleDataManager.GetAllDataList().Find(static happening => happening.Type == EventType.LABYRINTH) is { } happening
        )
            Leave(() => Controller.MoveToLabyrinthMap(happening.EventScheduleId));
        else
            Log.Error("No event has a labyrinth.");
    }

    /// <summary>Finds the city behind a path that counts its steps, such as "map-world-001/map-region-001/map-city-001-001".</summary>
    public static string ResolveCity(string path)
    {
        var map = Works.MapDataManager;
        var names = path.Split('/');
        if (map.GetMapCityDataByCityId(names[^1]) is not null)
            return path;
        var world = Counted(map.GetWorlds(), names.GetSafeValue(0));
        var region = Counted(map.GetRegionsByWorldId(world?.MapWorldId), names.GetSafeValue(1));
        var city = Counted(map.GetCitiesByRegionId(region?.MapRegionId), names.GetSafeValue(2));
        return $"{world?.MapWorldId}/{region?.MapRegionId}/{city?.MapCityId}";
    }

    static T? Counted<T>(List<T>? all, string? name)
        where T : class => int.TryParse(name?.Split('-')[^1], out var number) ? all?.ElementAtOrDefault(number - 1) : null;
}
