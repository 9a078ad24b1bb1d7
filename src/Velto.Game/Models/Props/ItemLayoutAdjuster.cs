namespace Velto;

/// <summary>Sizes, places and turns the model of each kind of item so that all fill the same frame.</summary>
[Spare]
public sealed class ItemLayoutAdjuster
{
    /// <summary>Turns in degrees.</summary>
    public sealed record ItemLayoutInfo(float scale, Vector3 position = default, Vector3 rotation = default);

    readonly ItemLayoutInfo _defaultSizeInfo = new(1);
    readonly Dictionary<ItemType, ItemLayoutInfo> _sizeInfoDictionary = new()
    {
        [ItemType.ENHANCE] = new(1.6f, rotation: new(345, 40, 2.4f)),
        [ItemType.EVOLVE] = new(17, new(0, -0.13f, 0), new(0, 350, 0)),
        [ItemType.LIMITBREAK] = new(11, rotation: new(2, 5, 10)),
        [ItemType.SKILLUP] = new(2.6f, rotation: new(351, 22.7f, 4.35f)),
    };

    ItemLayoutInfo InfoOf(IItemData data) => _sizeInfoDictionary.GetValueOrDefault(data.Type, _defaultSizeInfo);

    public Vector3 GetSize(IItemData data) => new(InfoOf(data).scale);

    public Vector3 GetPosition(IItemData data) => InfoOf(data).position;

    public Vector3 GetRotation(IItemData data) => InfoOf(data).rotation;

    /// <param name="weaponSize">One table serves all sizes.</param>
    public void ApplyTransform(IItemData data, ItemSize weaponSize, SceneObject go)
    {
        go.Scale = GetSize(data);
        go.Position = GetPosition(data);
        go.Rotation = Turn.Degrees(GetRotation(data));
    }
}
