namespace Velto;

/// <summary>Sizes, places and turns each kind of weapon so that all fill the same frame.</summary>
public class WeaponLayoutAdjusterBase
{
    /// <summary>Turns in degrees. The values for the highest rarity hold where they aren't zero.</summary>
    public record WeaponLayoutInfo(
        float scale,
        Vector3 position = default,
        Vector3 rotation = default,
        float ssrScale = 0,
        Vector3 ssrPosition = default,
        Vector3 ssrRotation = default
    );

    protected WeaponLayoutInfo _defaultSizeInfo = new(1);
    protected readonly Dictionary<WeaponCategory, WeaponLayoutInfo> _sizeInfoDictionary = [];

    public Vector3 GetSize(IWeaponData data) => Pick(data, static info => (new(info.scale), new(info.ssrScale)));

    public Vector3 GetPosition(IWeaponData data) => Pick(data, static info => (info.position, info.ssrPosition));

    public Vector3 GetRotation(IWeaponData data) => Pick(data, static info => (info.rotation, info.ssrRotation));

    Vector3 Pick(IWeaponData data, Func<WeaponLayoutInfo, (Vector3, Vector3)> values)
    {
        var (usual, ssr) = values(_sizeInfoDictionary.GetValueOrDefault(data.Category, _defaultSizeInfo));
        return data.Rarity == Rarity.SSR && ssr != default ? ssr : usual;
    }

    public void ApplyTransform(IWeaponData data, SceneObject go)
    {
        var angles = GetRotation(data);
        go.Scale = GetSize(data);
        go.Position = GetPosition(data);
        go.Rotation = Turn.Degrees(angles);
    }
}
