namespace Velto;

/// <summary>The unveiling of a thing, and the light that tells its rarity.</summary>
public class GachaRewardController : Component
{
    [Scene]
    GachaRewardView _view;

    GachaRewardModel _model = new();

    public void Setup() => _model = new();

    public void ShowReward(GachaFacilityModel.Reward data) => _view.ShowReward(data);

    public void HideReward() => _view.HideReward();

    public void ShowHaloEffect(Rarity rarity)
    {
        if (!_model.HaloEffectDic.TryGetValue(rarity, out var key))
            return;
        _view.ShowHaloEffect(key);
        _view.ShowBacklight(rarity);
    }

    public void HideHaloEffect(Rarity rarity)
    {
        if (_model.HaloEffectDic.TryGetValue(rarity, out var key))
            _view.HideHaloEffect(key);
    }

    public void HideAllHaloEffect()
    {
        foreach (var key in _model.HaloEffectDic.Values)
            _view.HideHaloEffect(key);
        _view.HideBacklight();
    }
}
