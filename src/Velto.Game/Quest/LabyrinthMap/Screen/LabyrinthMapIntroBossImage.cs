namespace Velto.OutGame.LabyrinthMap;

/// <summary>The boss of a floor, looming out of the dark.</summary>
public class LabyrinthMapIntroBossImage : Component
{
    static readonly Color Aura = new(0.4f, 0, 0.35f, 0.5f);

    // Out of sight: it would show that it is loading.
    [Scene]
    VeltoRawImage _loader;

    [Scene]
    Image _image;

    [Scene]
    SceneObject _efffectAnchor;

    EffectBase? _efffect;
    LabyrinthMapDisplayData _data = null!;

    public void Setup(LabyrinthMapDisplayData data) => _data = data;

    /// <param name="callback">Learns whether there is a picture.</param>
    public void Load(Action<bool> callback)
    {
        _loader.Object.Alpha = 0;
        if (_data.LabyrinthMapQuestDataForIntro is not { IntroAssetId: { Length: > 0 } assetId })
        {
            callback(false);
            return;
        }
        _loader.UpdateCharaHalfImage(
            assetId,
            0,
            (_, isLoaded) =>
            {
                if (isLoaded)
                    SetTexture(_image, _loader);
                callback(isLoaded);
                _loader.Object.Active = false;
            }
        );
    }

    /// <summary>Takes over the picture with its mask, and leaves it unseen.</summary>
    public void SetTexture(Image target, VeltoRawImage src)
    {
        target.Sprite = src.Thumbnail.Sprite;
        target.Look = src.SpriteMaskMat;
        target.Color = Color.White with { A = 0 };
    }

    public void Show()
    {
        _image.FadeTo(0.8f, 2);
        _image.Object.ScaleTo(1.5f, 5, Ease.Linear);
        _efffect = EffectViewManager.Instance.Live?.PlayEffect(
            new(_efffectAnchor)
            {
                id = LabyrinthMapDefine.LABYRINTH_MAP_BOSS_EFFECT,
                scaleFactor = 1300,
                frameRate = 15,
                color = Aura,
            }
        );
    }

    public void Hide() => _image.FadeTo(0, 1, Ease.InQuad);

    protected override void OnFrame()
    {
        if (_efffect.Live is { } aura)
            aura.SetColor(aura.GetColor() with { A = _image.Alpha });
    }
}
