namespace Velto;

/// <summary>The camera's poses over the map's levels, which are stacked along y, and where the clouds of the dives end.</summary>
public static class MapDefine
{
    public static readonly MapCameraTransformInfo ROOT_DEF_CAMERA_POSITION = new()
    {
        position = new(0, 4700, -72),
        rotation = new(86, 0, 0),
        zEase = Ease.InQuad,
        rotationEase = Ease.InQuad,
    };

    public static readonly MapCameraTransformInfo WORLD_DEF_CAMERA_POSITION = new()
    {
        position = new(0, 765, -624),
        rotation = new(57, 0, 0),
    };

    public static readonly MapCameraTransformInfo REGION_ZOOM_OUT_CAMERA_POSITION = new()
    {
        rotation = new(90, 0, 0),
        rotationEase = Ease.InQuad,
    };

    public static readonly MapCameraTransformInfo REGION_DEF_CAMERA_POSITION = new()
    {
        position = new(0, -1825, 0),
        rotation = new(90, 0, 0),
    };

    public static readonly MapCameraTransformInfo REGION_OPEN_TITLTE_BEFORE_CAMERA_POSITION = new()
    {
        position = new(0, -1450, -221),
        rotation = new(80, 0, 0),
    };

    public static readonly MapCameraTransformInfo REGION_OPEN_TITLTE_CAMERA_POSITION = new()
    {
        position = new(0, -1600, -221),
        rotation = new(80, 0, 0),
        xEase = Ease.Linear,
        yEase = Ease.Linear,
        zEase = Ease.Linear,
        rotationEase = Ease.Linear,
    };

    public static readonly string[] MAP_EFFECTS = [EffectDefine.EF_GODLAY_00, EffectDefine.EF_GODLAY_01];
    public static readonly Vector3 MAP_WORLD_CROUDS_POSITION = new(0, 0, -9000);
    public static readonly Vector3 MAP_REGION_CROUDS_POSITION = new(0, 0, -9000);
    public static readonly Vector3 MAP_REGION_OPEN_CROUDS_POSITION = new(0, 0, -6000);
    public static readonly Vector2 CITY_ICON_SIZE = new(256, 256);
}
