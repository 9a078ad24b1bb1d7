namespace Velto;

/// <summary>Shows the thing that was drawn, in its light.</summary>
public class GachaRewardView : Component
{
    const float TURN = 0.5f,
        FRAMES = 60,
        BACKLIGHT = -1.2f;

    [Scene]
    SceneObject _rewardItemHaloEffectEmitter,
        _rewardItem3dObjectEmitter,
        _rewardItemInitialTransform;

    /// <summary>Rays that stand behind the thing for as long as it is shown.</summary>
    [Scene]
    SceneObject _backlight;

    [Scene]
    Image _glow;

    [Scene]
    Rays _rays;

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
        _turns = true;
        _angle = 0;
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

    public void ShowBacklight(Rarity rarity)
    {
        var color = Color.Parse(
            rarity switch
            {
                Rarity.SSR => "FFE278",
                Rarity.SR => "D9A8FF",
                Rarity.R => "7FD0FF",
                _ => "C7D2DA",
            }
        );
        _glow.Color = color with { A = 0.75f };
        _rays.Color = color with { A = rarity is Rarity.SR or Rarity.SSR ? 0.9f : 0.45f };
        _backlight.Position = new(0, 0, BACKLIGHT);
        _backlight.Active = true;
        _backlight.Alpha = 0;
        _backlight.FadeTo(1, 0.4f);
    }

    public void HideBacklight() => _backlight.Active = false;

    public void HideHaloEffect(string key) => GachaEffectManager.Instance.RemoveEffect(key);
}
