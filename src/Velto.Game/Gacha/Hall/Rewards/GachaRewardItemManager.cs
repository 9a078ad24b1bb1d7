namespace Velto;

/// <summary>Keeps the pictures of the items that were drawn, and of gold and tickets.</summary>
public class GachaRewardItemManager : GachaRewardManager<GachaRewardItemManager>
{
    readonly Dictionary<string, SceneObject> _rewardItemDictionary = [];
    readonly List<SceneObject> _points = [];

    public override void Setup()
    {
        foreach (var picture in _rewardItemDictionary.Values.Concat(_points))
            picture.Destroy();
        _rewardItemDictionary.Clear();
        _points.Clear();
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
                    onLoadFailed?.Invoke();
                    return;
                }
                _rewardItemDictionary[item.AssetId] = made;
                made.Active = false;
                made.Get<VeltoBillBoard>()?.SetFrontPos(GACHA_FRONT_POS);
                onLoadEnd?.Invoke();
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
        if (board is null)
            return;
        board.SetFrontPos(GACHA_FRONT_POS);
        _points.Add(board.Object);
    }
}
