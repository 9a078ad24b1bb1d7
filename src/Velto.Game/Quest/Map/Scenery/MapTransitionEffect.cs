namespace Velto;

/// <summary>The clouds that rush past while the camera dives or climbs, and the title of a new region.</summary>
public class MapTransitionEffect : Component
{
    [Scene]
    Camera _camera;

    [Scene]
    SceneObject _worldCrounds,
        _regionCrounds;

    [Scene]
    RegionTitle _regionTitle;

    Tween? _flight;

    protected override void OnWake()
    {
        _camera.Layers.Add(Object.Layer);
        _camera.Enabled = false;
        _worldCrounds.Active = false;
        _regionCrounds.Active = false;
        _regionCrounds.Position = MapDefine.MAP_REGION_CROUDS_POSITION; // behind the camera: the first flight may lead up
        _regionTitle.SetActive(false);
    }

    public void PlayRoot2World() => Fly(_worldCrounds, Vector3.Zero, MapDefine.MAP_WORLD_CROUDS_POSITION, 0.65f);

    public void PlayWorld2Region() => Fly(_regionCrounds, Vector3.Zero, MapDefine.MAP_REGION_CROUDS_POSITION, 0.5f);

    public void PlayRegion2World() => Fly(_regionCrounds, _regionCrounds.Position, Vector3.Zero, 0.25f);

    void Fly(SceneObject clouds, Vector3 from, Vector3 to, float seconds)
    {
        _flight?.Finish(); // or its end would switch the camera off in the middle of this one
        _camera.Enabled = true;
        clouds.Active = true;
        clouds.Position = from;
        _flight = clouds
            .MoveTo(to, seconds, Ease.InOutQuad)
            .OnDone(() =>
            {
                _camera.Enabled = false;
                clouds.Active = false;
            });
    }

    public async Routine LoadRegionTitle(string assetId)
    {
        _regionTitle.SetActive(true);
        await Wait.Frame;
        await _regionTitle.Load(assetId);
        _regionTitle.SetActive(false);
    }

    public void PlayOpenRegion()
    {
        _camera.Enabled = true;
        _regionTitle.SetActive(true);
        _regionTitle.Play(() => _camera.Enabled = false);
    }
}
