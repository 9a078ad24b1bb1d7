namespace Velto;

/// <summary>The sky above all worlds, through which the camera gets from one to another.</summary>
public class RootMap : MapTemplate
{
    protected override async Routine OnPassing(MapInfo info, MapGotoInfo mapGotoInfo, RoutingType routingType)
    {
        await MoveCamera(MapDefine.ROOT_DEF_CAMERA_POSITION, 0.6f);
        await Wait.Seconds(0.3f);
    }
}
