namespace Velto.OutGame.LabyrinthMap;

/// <summary>The aura round a floor on which a boss waits.</summary>
public class LabyrinthMapCellBossEffectContainer : Component
{
    [Scene(3)]
    SceneObject[] _bossEffects;

    bool _isBossFloor,
        _effectEnable,
        _isReady;

    protected override void OnWake() => VisibleBossEffect(false);

    protected override void OnEnabled() => UpdateEffect();

    public void UpdateData(IUserLabyrinthMapQuestData questData)
    {
        _isBossFloor = !string.IsNullOrEmpty(questData.IntroAssetId);
        UpdateEffect();
    }

    public void SetEffectEnable()
    {
        _effectEnable = true;
        UpdateEffect();
    }

    void UpdateEffect()
    {
        VisibleBossEffect(_isBossFloor && _effectEnable);
        if (!_isBossFloor || !_effectEnable || _isReady || !Object.ActiveInTree)
            return;
        Play(0, 192, 0.8f);
        Play(1, 144, 0.6f);
        Play(2, 144, 0.5f);
        _isReady = true;
    }

    void Play(int layer, float scale, float alpha) =>
        EffectViewManager.Instance.Live?.PlayEffect(
            new(_bossEffects[layer])
            {
                id = LabyrinthMapDefine.LABYRINTH_MAP_BOSS_EFFECT,
                scaleFactor = scale,
                color = new(1, 0, 0.5f, alpha),
            }
        );

    void VisibleBossEffect(bool isVisible) => Array.ForEach(_bossEffects, layer => layer.Active = isVisible);
}
