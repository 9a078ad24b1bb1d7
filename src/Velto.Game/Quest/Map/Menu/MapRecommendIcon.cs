namespace Velto;

/// <summary>From the map to the battles of others who could use a hand.</summary>
public class MapRecommendIcon : MapGlobalMenuIconBase
{
    public void Setup(MapAnimationContext context, MapRecommendDisplayData data)
    {
        Object.Active = data.IsVisible;
        Button.OnClickHandler = () => context.root.OnOpenRecommend?.Invoke();
        Setup();
    }
}
