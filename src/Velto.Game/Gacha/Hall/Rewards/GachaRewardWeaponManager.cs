namespace Velto;

/// <summary>Keeps the weapons that were drawn.</summary>
public class GachaRewardWeaponManager : GachaRewardManager<GachaRewardWeaponManager>
{
    const float PICTURE_SCALE = 0.006f;

    readonly Dictionary<string, SceneObject> _rewardWeaponDictionary = [];

    public override void Setup()
    {
        foreach (var weapon in _rewardWeaponDictionary.Values)
            weapon.Destroy();
        _rewardWeaponDictionary.Clear();
    }

    protected override string? AssetIdOf(IGachaRewardData reward) => reward.WeaponReward?.AssetId;

    protected override void LoadOne(IGachaRewardData reward, Action onLoadEnd, Action onLoadFailed) =>
        LoadWeapon(reward.WeaponReward!, onLoadEnd, onLoadFailed);

    public void LoadWeapon(IWeaponData weaponReward, Action? onLoadEnd, Action? onLoadFailed)
    {
        Run(WeaponFactory.Instance.Create(weaponReward, Object, Object, Take));

        void Take(SceneObject? made)
        {
            if (made == null)
            {
                Log.Error($"weaponObject == null weaponID:{weaponReward.AssetId}");
                onLoadFailed?.Invoke();
                return;
            }
            if (WeaponUtil.Is2DProp(weaponReward) && made.Get<VeltoBillBoard>() is { } board)
            {
                board.Scale = new(PICTURE_SCALE);
                board.SetFrontPos(GACHA_FRONT_POS);
            }
            if (!_rewardWeaponDictionary.TryAdd(weaponReward.AssetId, made))
            {
                Log.Error($"dupliate key: {weaponReward.AssetId}");
                made.Destroy();
            }
            made.Active = false;
            onLoadEnd?.Invoke();
        }
    }

    public SceneObject? InstantiateRewardWeapon(GachaFacilityModel.Reward weaponReward, SceneObject parent)
    {
        if (!_rewardWeaponDictionary.TryGetValue(weaponReward.AssetId, out var weapon))
        {
            Log.Error($"rewardObject == null weaponId:{weaponReward.AssetId}");
            return null;
        }
        weapon.Active = true;
        weapon.Parent = parent;
        return weapon;
    }
}
