namespace Velto;

/// <summary>The entrance of somebody who comes with a thing.</summary>
public class GachaRewardCharacterController : Component
{
    [Scene]
    GachaRewardCharacterView _view;

    VeltoRawImage? _thumb;
    GachaRewardCharacterModel _model = new();

    /// <summary>Where the flat picture hangs, which announces who comes.</summary>
    public void Join(VeltoRawImage picture) => _thumb = picture;

    public void Setup()
    {
        _model = new();
        _thumb.SetActive(false);
    }

    /// <summary>Calls back in any case.</summary>
    public void LoadThumb(GachaFacilityModel.Character data, Action<string, bool>? callback) =>
        _thumb?.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(data.AssetId, 0), callback);

    public void ShowRewardCharacter(GachaFacilityModel.Character? character, GachaFacilityModel.Reward? reward) =>
        _view.ShowRewardCharacter(character, reward);

    public void ShowEffect() => _view.ShowEffect();

    public void PlayMotionAndVoice() => _view.PlayMotionAndVoice();

    public void HideRewardCharacter()
    {
        _view.HideRewardCharacter();
        _thumb.SetActive(false);
    }

    public void HideHaloEffect(Rarity rarity)
    {
        if (_model.HaloEffectDic.TryGetValue(rarity, out var key))
            _view.HideHaloEffect(key);
    }
}
