namespace Velto;

/// <summary>What lies flat over the map: the name of the place, the ways to other worlds and other quests, and a block while it moves.</summary>
public class MapUI : Component
{
    [Scene]
    MapLocation _worldName,
        _regionName;

    [Scene]
    MapEventIcon _eventButton;

    [Scene]
    MapRecommendIcon _recommendButton;

    [Scene]
    MapWorldSelectButton _worldSelectButton;

    [Scene]
    MapCharacterQuestIcon _characterQuestIcon;

    [Scene]
    MapWorldSelect _worldSelect;

    [Scene]
    SceneObject _interactionBlock;

    MapInfo? _info;
    MapDisplayData _displayData = null!;
    MapAnimationContext _context = null!;

    MapGlobalMenuIconBase[] Menu => [_eventButton, _recommendButton, _characterQuestIcon];

    public void Setup(MapAnimationContext context, MapDisplayData displayData)
    {
        _context = context;
        _displayData = displayData;
        _worldName.Setup();
        _regionName.Setup();
        _worldSelect.SetUp(context, displayData);
        _worldSelect.SetActive(false);
        _worldSelectButton.Setup(displayData);
        _worldSelectButton.Button.OnClickHandler = GotoNextWorld;
        _worldSelectButton.Button.OnLongClickHandler = ShowWorldSelect;
        _eventButton.Setup(context, displayData.eventDisplayData);
        _recommendButton.Setup(context, displayData.recommendDisplayData);
        _characterQuestIcon.Setup(context, displayData.characterQuestDisplayData);
        HideIcon();
    }

    public void HideIcon() => _worldSelectButton.Hide();

    public void ShowIcon() => _worldSelectButton.Show();

    /// <summary>The ways to the quests beside the story; not on the first day, which has one way only.</summary>
    public void ShowMenu()
    {
        if (!_displayData.IsTutorial)
            Array.ForEach(Menu, static icon => icon.Show());
    }

    public void HideMenu() => Array.ForEach(Menu, static icon => icon.Hide());

    public void ShowCurrentName() => (_info?.region is null ? _worldName : _regionName).Show();

    public void HideCurrentName()
    {
        _worldName.Hide();
        _regionName.Hide();
    }

    public void UpdateData(MapInfo info)
    {
        _info = info;
        if (info.world?.WorldData is { } world)
            _worldName.UpdateName(world.Name);
        if (info.region is { } region)
            _regionName.UpdateName(region.RegionData.Name);
        _worldSelectButton.UpdateData(info);
    }

    public void EnableInteraction(bool enable)
    {
        _interactionBlock.Active = !enable;
        if (!enable)
            _worldSelect.SetActive(false); // the back key can leave the region below it
    }

    public void ShowWorldSelect() => _worldSelect.SetActive(true);

    public void GotoNextWorld()
    {
        var worlds = _displayData.worldSelectDisplayData.ConditionSatisfiedWorldSelectWorlds;
        var shown = worlds.FindIndex(world => world.WorldData.MapWorldId == _info?.world?.WorldData.MapWorldId);
        _context.root.OnGotoWorld?.Invoke(worlds[(shown + 1) % worlds.Count].WorldData.MapWorldId);
    }
}
