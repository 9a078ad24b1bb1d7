namespace Velto;

/// <summary>Everything that a draw has brought, at a glance.</summary>
public class GachaGetWeaponsCell : TableCell
{
    const ItemThumbData.ThumbSize ItemSize = ItemThumbData.ThumbSize.Size180;
    const float AloneScale = 1.8f;

    [Scene]
    SceneObject _weaponsGrid;

    [Scene]
    Template<GachaNewMark> _newTemplate;

    [Scene]
    Template<GachaBestGlow> _glowTemplate;

    [Scene]
    Template<GachaDrawnName> _nameTemplate;

    GachaResultCellData? _shown;

    public void UpdateData(GachaResultCellData data, Action<IWeaponData> onLongTapWeapon, Action<IItemData> onLongTapItem)
    {
        if (_shown == data)
            return; // scrolled away and back
        _shown = data;
        _weaponsGrid.DestroyChildren();
        _weaponsGrid.Scale = new(data.RewardList.Count == 1 ? AloneScale : 1);
        foreach (var reward in data.RewardList)
        {
            var place = new SceneObject("reward", _weaponsGrid) { Size = new(180) };
            if (reward.WeaponReward is { Rarity: Rarity.SSR })
                _glowTemplate.Create(place);
            if ((reward.WeaponReward?.BaseName ?? reward.ItemReward?.Name) is { } name)
                _nameTemplate.Create(place).Show(name);
            if (Thumbnail(reward, place, onLongTapWeapon, onLongTapItem) is { } thumb && reward.IsNew)
                _newTemplate.Create(thumb.Object).Object.Offset = new(0, 120);
        }
    }

    static VeltoThumbnailBase? Thumbnail(
        IGachaRewardData reward,
        SceneObject place,
        Action<IWeaponData> onTapWeapon,
        Action<IItemData> onTapItem
    )
    {
        var factory = CommonUIFactory.Instance;
        var amount = new ItemThumbData
        {
            size = ItemSize,
            type = ItemThumbData.ThumbType.WITH_USEQUANTITY,
            useQuantity = reward.Quantity,
        };
        if (reward.PointType == PointType.GOLD)
            return factory.CreateItemGoldThumb(amount, place, null);
        if (reward.PointType == PointType.GACHA_TICKET)
            return factory.CreateItemTicketThumb(amount, place, null);
        if (reward.WeaponReward is { } weapon)
            return Tappable(
                factory.CreateWeaponThumb(new(weapon, WeaponThumbData.Size.SIZE_180, WeaponThumbData.Type.NONE), place, null),
                () => onTapWeapon(weapon)
            );
        if (reward.ItemReward is not { } item)
            return null;
        var data = new ItemThumbData(item, ItemSize, ItemThumbData.ThumbType.WITH_USEQUANTITY) { useQuantity = reward.Quantity };
        var thumb = factory.CreateItemThumb(data, place, null);
        return reward.PointType == PointType.STONE ? thumb : Tappable(thumb, () => onTapItem(item)); // stones have no details
    }

    static VeltoThumbnailBase Tappable(VeltoThumbnailBase thumb, Action onTap)
    {
        if (thumb.Button is { } button)
            button.OnClickHandler = button.OnLongClickHandler = onTap;
        return thumb;
    }
}
