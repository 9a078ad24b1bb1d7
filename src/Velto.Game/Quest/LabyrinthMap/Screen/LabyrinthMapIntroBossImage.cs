namespace Velto.OutGame.LabyrinthMap;

/// <summary>The boss of a floor, looming out of the dark.</summary>
public class LabyrinthMapIntroBossImage : Component
{
    static readonly Color Aura = new(0.4f, 0, 0.35f, 0.5f);

    [Scene]
    VeltoRawImage _image;

    [Scene]
    SceneObject _effectAnchor;

    /// <param name="callback">Learns whether there is a picture.</param>
    public void Load(string assetId, Action<bool> callback)
    {
        Object.Alpha = 0;
        _image.SetShowImmediate();
        if (string.IsNullOrEmpty(assetId))
            callback(false);
        else
            _image.UpdateCharaHalfImage(assetId, 0, (_, isLoaded) => callback(isLoaded));
    }

    public void Show()
    {
        Object.FadeTo(0.8f, 2);
        _image.Object.ScaleTo(1.5f, 5, Ease.Linear);
        EffectViewManager.Instance.Live?.PlayEffect(
            new(_effectAnchor)
            {
                id = LabyrinthMapDefine.LABYRINTH_MAP_BOSS_EFFECT,
                scaleFactor = 1300,
                frameRate = 15,
                color = Aura,
            }
        );
    }

    public void Hide() => Object.FadeTo(0, 1, Ease.InQuad);
}
