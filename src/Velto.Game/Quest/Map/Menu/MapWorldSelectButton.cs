namespace Velto;

/// <summary>To the next world, once there are two; marked while the story goes on in another.</summary>
public class MapWorldSelectButton : MapGlobalMenuIconBase
{
    [Scene]
    SceneObject _nextAnchor;

    [Scene]
    Template<MapNextIcon> _nextTemplate;

    MapDisplayData _data = null!;

    public void Setup(MapDisplayData data)
    {
        _data = data;
        _nextTemplate.Create(_nextAnchor).Object.Scale = Vector3.One;
        _nextAnchor.Active = false;
        Object.Active = data.worldSelectDisplayData.ConditionSatisfiedWorldSelectWorlds.Count > 1;
        Setup();
    }

    public void UpdateData(MapInfo info)
    {
        if (_data is { IsAllMainQuestCleared: false, worldSelectDisplayData.NextWorld: { } next })
            _nextAnchor.Active = next.WorldData.MapWorldId != info.world?.WorldData.MapWorldId;
    }
}
