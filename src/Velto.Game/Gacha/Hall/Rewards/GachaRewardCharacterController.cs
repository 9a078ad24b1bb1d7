namespace Velto;

/// <summary>The entrance of somebody who comes with a thing.</summary>
public class GachaRewardCharacterController : Component
{
    /// <summary>How far each one's picture is moved, so that his head is in the middle: it is framed with his weapon, which may be larger than he.</summary>
    public static readonly IReadOnlyDictionary<string, Vector2> ToTheHead = new Dictionary<string, Vector2>
    {
        ["chara_human_001_L00_M00"] = new(-350, 0),
        ["chara_human_001_L00_M01"] = new(-300, 0),
        ["chara_human_002_L00_M00"] = new(-610, 0),
        ["chara_human_003_L00_M00"] = new(-330, 0),
        ["chara_human_004_L00_M00"] = new(-290, 215),
        ["chara_human_005_L00_M00"] = new(-50, 0),
        ["chara_human_006_L00_M00"] = new(-25, 0),
        ["chara_irvanthe_007_L00_M00"] = new(-70, 0),
        ["chara_human_008_L00_M00"] = new(-60, 0),
        ["chara_human_009_L00_M00"] = new(-135, 0),
        ["chara_human_010_L00_M00"] = new(-255, 500),
        ["chara_human_011_L00_M00"] = new(-130, 60),
        ["chara_giant_012_L00_M00"] = new(-630, 155),
    };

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
    public void LoadThumb(GachaFacilityModel.Character data, Action<string, bool>? callback)
    {
        _thumb?.Object.Offset = ToTheHead.GetValueOrDefault(data.AssetId);
        _thumb?.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(data.AssetId, 0), callback);
    }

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
