namespace Velto;

/// <summary>All worlds to choose from. A tap beside them puts the choice away.</summary>
public class MapWorldSelect : Component
{
    [Scene]
    Grid _list;

    [Scene]
    Template<MapWorldEntry> _buttonTemplate;

    [Scene]
    VeltoButtonBase _veil;

    public void SetUp(MapAnimationContext context, MapDisplayData data)
    {
        var choice = data.worldSelectDisplayData;
        _veil.OnClickHandler = () => Object.Active = false;
        foreach (var world in choice.WorldSelectWorlds)
        {
            var entry = _buttonTemplate.Create(_list.Object);
            entry.Show(world, isNext: world == choice.NextWorld);
            entry.OnClickHandler = () =>
            {
                context.root.OnGoto?.Invoke(world.WorldData.MapWorldId, null, null);
                Object.Active = false;
            };
        }
    }
}
