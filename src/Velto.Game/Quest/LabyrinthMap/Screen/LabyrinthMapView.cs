namespace Velto;

/// <summary>The screen of a labyrinth's map.</summary>
public class LabyrinthMapView : LabyrinthMapViewBase
{
    [Scene]
    Template<OutGame.LabyrinthMap.LabyrinthMap> _labyrinthMapTemplate;

    OutGame.LabyrinthMap.LabyrinthMap? _labyrinthMap;

    protected override async Routine OnLoadContentView()
    {
        if (LabyrinthMap?.MapDisplayData is not { } data)
            return;
        var isLoaded = false;
        _labyrinthMap = _labyrinthMapTemplate.Create(Object);
        _labyrinthMap.Setup(
            data,
            new()
            {
                OnLoad = _ => isLoaded = true,
                OnShowQuestPopup = floor => ExecuteStartLabyrinthQuest(floor.QuestData),
                OnShowFriendListPopup = floor => ExecuteShowLabyrinthFriendPopup(floor.FriendList),
                OnReadNewOpen = ExecuteReadNewOpen,
                OnShowRulePopup = ExecuteShowHowToPlayLabyrinth,
            }
        );
        await Wait.Until(() => isLoaded);
    }

    protected override void OnStartContentView() => _labyrinthMap?.Show();
}
