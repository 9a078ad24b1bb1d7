namespace Velto;

/// <summary>Shows one reward, whatever its kind, as a thumbnail.</summary>
public class RewardThumbContainer : Component
{
    [Scene]
    SceneObject _container;

    /// <summary>None when the reward has no picture.</summary>
    public VeltoThumbnailBase? Thumbnail { get; private set; }

    static int Edge(RewardThumbSize size) => Enum.IsDefined(size) ? (int)size : 210;

    public static WeaponThumbData.Size GetWeaponThumbSize(RewardThumbSize size) => (WeaponThumbData.Size)Edge(size);

    public static ItemThumbData.ThumbSize GetItemThumbSize(RewardThumbSize size) => (ItemThumbData.ThumbSize)Edge(size);

    public static CharaThumbData.Size GetCharaThumbSize(RewardThumbSize size) => (CharaThumbData.Size)Edge(size);

    public RewardThumbContainer UpdateData(
        IReward? reward,
        RewardThumbSize size,
        ItemThumbData.ThumbType itemThumbType,
        Action<IReward>? onClick,
        Action<IReward>? onLongClick,
        Action<string, bool>? onComplete,
        bool isForciblyVisibleIcon = false
    )
    {
        if (reward is null)
            return this;
        _container.DestroyChildren();
        Thumbnail = Make(reward, size, itemThumbType, onComplete, isForciblyVisibleIcon);
        if (Thumbnail?.Button is not { } button)
            return this;
        if (onClick is not null)
            button.OnClickHandler = () => onClick(reward);
        if (onLongClick is not null)
            button.OnLongClickHandler = () => onLongClick(reward);
        return this;
    }

    /// <summary>One picture that stands for several rewards.</summary>
    public void ShowSet(string assetId, RewardThumbSize size, Action? onTap)
    {
        _container.DestroyChildren();
        var picture = new ItemThumbData
        {
            assetId = assetId,
            size = GetItemThumbSize(size),
            rarity = Rarity.NONE,
            attr = Attribute.NONE,
        };
        Thumbnail = CommonUIFactory.Instance.CreateItemThumb(picture, _container, null);
        Thumbnail.ButtonEnable = onTap is not null;
        if (Thumbnail.Button is { } button)
            button.OnClickHandler = button.OnLongClickHandler = onTap;
    }

    VeltoThumbnailBase? Make(
        IReward reward,
        RewardThumbSize size,
        ItemThumbData.ThumbType itemThumbType,
        Action<string, bool>? onComplete,
        bool isForciblyVisibleIcon
    )
    {
        var factory = CommonUIFactory.Instance;
        var plain = new ItemThumbData
        {
            size = GetItemThumbSize(size),
            type = itemThumbType,
            useQuantity = reward.Quantity,
        };
        ItemThumb fixedThumb;
        switch (reward.RewardType)
        {
            case RewardType.WEAPON:
                return factory.CreateWeaponThumb(
                    new(reward.Weapon!, GetWeaponThumbSize(size), WeaponThumbData.Type.NONE),
                    _container,
                    onComplete
                );
            case RewardType.ITEM:
                var item = new ItemThumbData(reward.Item!, GetItemThumbSize(size), itemThumbType)
                {
                    useQuantity = reward.Quantity,
                    isForciblyVisibleIcon = isForciblyVisibleIcon,
                };
                return factory.CreateItemThumb(item, _container, onComplete);
            case RewardType.CHARACTER:
                return factory.CreateCharaThumb(
                    new CharaThumbData(reward.Character!) { size = GetCharaThumbSize(size) },
                    _container,
                    onComplete
                );
            case RewardType.STONE:
                plain.assetId = VeltoConfig.STONE_ASSET_ID;
                fixedThumb = factory.CreateItemThumb(plain, _container, onComplete);
                break;
            case RewardType.POINT when reward.PointType == PointType.GOLD:
                fixedThumb = factory.CreateItemGoldThumb(plain, _container, onComplete);
                break;
            case RewardType.POINT when reward.PointType == PointType.GACHA_TICKET:
                fixedThumb = factory.CreateItemTicketThumb(plain, _container, onComplete);
                break;
            case RewardType.POINT when reward.PointType == PointType.STAMINA:
                fixedThumb = factory.CreateItemStaminaThumb(plain, _container, onComplete);
                break;
            default:
                return null;
        }
        fixedThumb.ButtonEnable = false;
        return fixedThumb;
    }
}
