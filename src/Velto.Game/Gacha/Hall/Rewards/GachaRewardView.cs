namespace Velto;

/// <summary>Shows the thing that was drawn, in its light.</summary>
public class GachaRewardView : Component
{
    const float TURN = 0.5f,
        FRAMES = 60;

    [Scene]
    SceneObject _rewardItemHaloEffectEmitter,
        _rewardItem3dObjectEmitter,
        _rewardItemInitialTransform;

    bool _turns;
    float _angle;

    public void Initialize() => _rewardItem3dObjectEmitter.Rotation = Turn.Degrees(0, 180, 0);

    public void ShowReward(GachaFacilityModel.Reward data)
    {
        Initialize();
        Tween.Stop(_rewardItem3dObjectEmitter);
        if (data.Type == RewardType.WEAPON)
            ShowWeaponReward(data);
        else if (data.Type == RewardType.POINT)
            ShowPointReward(data);
        else
            ShowItemReward(data);
    }

    public void HideReward()
    {
        _turns = false;
        foreach (var shown in _rewardItem3dObjectEmitter.Children)
            shown.Active = false;
    }

    public void ShowPointReward(GachaFacilityModel.Reward data) =>
        GachaRewardItemManager.Instance.InstantiatePointTypeReward(data, _rewardItem3dObjectEmitter);

    public void ShowWeaponReward(GachaFacilityModel.Reward data)
    {
        if (GachaRewardWeaponManager.Instance.InstantiateRewardWeapon(data, _rewardItem3dObjectEmitter) is not { } weapon)
            return;
        weapon.SetLayer(_rewardItem3dObjectEmitter.Layer);
        _rewardItem3dObjectEmitter.Rotation = Quaternion.Identity;
        (_turns, _angle) = (true, 0);
    }

    public void ShowItemReward(GachaFacilityModel.Reward data) =>
        GachaRewardItemManager.Instance.InstantiateRewardItem(data, _rewardItem3dObjectEmitter)?.SetLayer(_rewardItem3dObjectEmitter.Layer);

    protected override void OnFrame()
    {
        if (!_turns)
            return;
        _angle -= TURN * FRAMES * Clock.Delta;
        _rewardItem3dObjectEmitter.Rotation = Turn.Degrees(0, _angle, 0);
    }

    public void ShowHaloEffect(string key) => GachaEffectManager.Instance.PlayEffect(key, _rewardItemHaloEffectEmitter);

    public void HideHaloEffect(string key) => GachaEffectManager.Instance.RemoveEffect(key);
}
