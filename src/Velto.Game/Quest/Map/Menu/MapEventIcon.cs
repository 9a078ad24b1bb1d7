namespace Velto;

/// <summary>From the map to the events, with their number.</summary>
public class MapEventIcon : MapGlobalMenuIconBase
{
    [Scene]
    SceneObject _notiAnchor;

    public void Setup(MapAnimationContext context, MapEventDisplayData data)
    {
        var badge = CommonUIFactory.Instance.CreateNotiCircle(_notiAnchor);
        if (data.IsGuerrilla)
            badge.SetNotiText("!", NotiCircle.NotiSize.SIZE_60);
        else
            badge.SetNotiNumber(data.EventCount, NotiCircle.NotiSize.SIZE_60);
        Button.OnClickHandler = () => context.root.OnOpenEvent?.Invoke();
        Setup();
    }
}
