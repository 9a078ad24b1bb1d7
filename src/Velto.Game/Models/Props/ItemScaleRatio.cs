namespace Velto;

/// <summary>How large the items of each category are among models.</summary>
public sealed class ItemScaleRatio
{
    /// <param name="size">For each <see cref="ItemSize"/>.</param>
    public sealed record ItemScaleInfo(params float[] size);

    readonly ItemScaleInfo _defaultSizeInfo = new(15, 15, 15);

    /// <summary>Only the categories that differ from the others.</summary>
    readonly Dictionary<ItemCategory, ItemScaleInfo> _sizeInfoDictionary = [];

    public float GetScale(IItemData data, ItemSize itemSize) =>
        _sizeInfoDictionary.GetValueOrDefault(data.Category, _defaultSizeInfo).size[(int)itemSize];
}
