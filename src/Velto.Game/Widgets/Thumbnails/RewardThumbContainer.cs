namespace Velto;

/// <summary>Shows one reward, whatever its kind, as a thumbnail.</summary>
public class RewardThumbContainer : Component
{
    [Scene]
    SceneObject _container;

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

    /// <summary>Several share the place of one, each with its count and its own taps.</summary>
    public void UpdateData(List<IReward> rewards, RewardThumbSize size, Action<IReward> onClick, Action<IReward> onLongClick)
    {
        const int AllInOne = 4;
        _container.DestroyChildren();
        var isAlone = rewards.Count == 1;
        var step = Edge(size) / 4f;
        foreach (var (index, reward) in rewards.Take(AllInOne).Index())
        {
            var thumb = Make(reward, isAlone ? size : RewardThumbSize.SIZE_90, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, false);
            if (!isAlone)
                thumb.Object.Offset = new(index % 2 == 0 ? -step : step, index < 2 ? step : -step);
            thumb.Button?.OnClickHandler = () => onClick(reward);
            thumb.Button?.OnLongClickHandler = () => onLongClick(reward);
            Thumbnail = thumb;
        }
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

    VeltoThumbnailBase Make(
        IReward reward,
        RewardThumbSize size,
        ItemThumbData.ThumbType itemThumbType,
        Action<string, bool>? onComplete,
        bool isForciblyVisibleIcon
    )
    {
        var factory = CommonUIFactory.Instance;
        var look = RewardLook.Of(reward);
        return look.Frame switch
        {
            RewardFrame.WEAPON => factory.CreateWeaponThumb(
                new(reward.Weapon!, GetWeaponThumbSize(size), WeaponThumbData.Type.NONE),
                _container,
                onComplete
            ),
            RewardFrame.PERSON => factory.CreateCharaThumb(
                new CharaThumbData(reward.Character!) { size = GetCharaThumbSize(size) },
                _container,
                onComplete
            ),
            RewardFrame.THING => Thing(),
        };

        ItemThumb Thing()
        {
            var data = reward.Item is { } item ? new ItemThumbData(item, GetItemThumbSize(size), itemThumbType) : new ItemThumbData();
            data.size = GetItemThumbSize(size);
            data.type = itemThumbType;
            data.useQuantity = reward.Quantity;
            data.isForciblyVisibleIcon = isForciblyVisibleIcon;
            if (reward.RewardType == RewardType.STONE)
                data.assetId = VeltoConfig.STONE_ASSET_ID; // it has a stand-in of its own
            var thumb = factory.CreateItemThumb(data, look, _container, onComplete);
            if (reward.Item is null)
                thumb.ButtonEnable = false; // there are no details to show
            return thumb;
        }
    }
}
