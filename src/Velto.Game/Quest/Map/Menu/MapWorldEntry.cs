namespace Velto;

/// <summary>One world in the choice of all. A closed one has no region to show, so it can't be chosen.</summary>
public class MapWorldEntry : VeltoButtonBase
{
    [Scene]
    Label _name;

    [Scene]
    MapNotiBalloon _balloon;

    public void Show(MapConditionalWorldData world, bool isNext)
    {
        _name.Text = world.WorldData.Name;
        _balloon.SetNotiText(isNext ? "!" : null);
        if (!world.IsConditionSatisfied)
            DisableTap();
    }
}
