namespace Velto;

/// <summary>Keeps the pictures of the items that were drawn.</summary>
public class GachaRewardItemManager : GachaRewardManager<GachaRewardItemManager>
{
    readonly Dictionary<string, SceneObject> _rewardItemDictionary = [];

    public override void Setup()
    {
        foreach (var item in _rewardItemDictionary.Values)
            item.Destroy();
        _rewardItemDictionary.Clear();
    }

    protected override string? AssetIdOf(IGachaRewardData reward) => reward.ItemReward?.AssetId;

    protected override void LoadOne(IGachaRewardData reward, Action onLoadEnd, Action onLoadFailed) =>
        LoadAsset(reward, onLoadEnd, onLoadFailed);

    public void LoadAsset(IGachaRewardData data, Action? onLoadEnd, Action? onLoadFailed)
    {
        var item = data.ItemReward!;
        ItemFactory.Instance.Create(
            item,
            Object,
            made =>
            {
                if (made == null)
                {
                    Log.Error($"itemObject == null ItemId:{item.AssetId}");
                    onLoadFailed.SafeInvoke();
                    return;
                }
                _rewardItemDictionary[item.AssetId] = made;
                made.Active = false;
                made.Get<VeltoBillBoard>()?.SetFrontPos(GACHA_FRONT_POS);
                onLoadEnd.SafeInvoke();
            }
        );
    }

    public SceneObject? InstantiateRewardItem(GachaFacilityModel.Reward itemReward, SceneObject parent)
    {
        if (!_rewardItemDictionary.TryGetValue(itemReward.AssetId, out var item))
        {
            Log.Error($"rewardItemObject == null itemId :{itemReward.AssetId}");
            return null;
        }
        item.Active = true;
        item.Parent = parent;
        return item;
    }

    public void InstantiatePointTypeReward(GachaFacilityModel.Reward reward, SceneObject parent)
    {
        var board = reward.PointType switch
        {
            PointType.GACHA_TICKET => ItemFactory.Instance.CreateTicketSprite(parent),
            PointType.GOLD => ItemFactory.Instance.CreateGoldSprite(parent),
            _ => null,
        };
        board?.SetFrontPos(GACHA_FRONT_POS);
    }
}
