namespace Velto.OutGame.LabyrinthMap;

/// <summary>The aura round a floor on which a boss waits.</summary>
public class LabyrinthMapCellBossEffectContainer : Component
{
    [Scene]
    SceneObject _bossEffect1,
        _bossEffect2,
        _bossEffect3;

    IUserLabyrinthMapQuestData? _questData;
    bool _effectEnable,
        _isReady;

    protected override void OnWake() => VisibleBossEffect(false);

    protected override void OnEnabled() => UpdateEffect();

    /// <summary>It needs nothing beforehand.</summary>
    [Spare]
    public void Setup() { }

    public void UpdateData(LabyrinthMapDisplayData data, IUserLabyrinthMapQuestData questData)
    {
        _questData = questData;
        UpdateEffect();
    }

    public void SetEffectEnable()
    {
        _effectEnable = true;
        UpdateEffect();
    }

    public void UpdateEffect()
    {
        var isShown = _effectEnable && _questData is { IntroAssetId.Length: > 0 };
        VisibleBossEffect(isShown);
        if (!isShown || _isReady || !IsRunning)
            return;
        Play(_bossEffect1, 192, 0.8f);
        Play(_bossEffect2, 144, 0.6f);
        Play(_bossEffect3, 144, 0.5f);
        _isReady = true;
    }

    static void Play(SceneObject anchor, float scale, float alpha) =>
        EffectViewManager.Instance.Live?.PlayEffect(
            new(anchor)
            {
                id = LabyrinthMapDefine.LABYRINTH_MAP_BOSS_EFFECT,
                scaleFactor = scale,
                color = new(1, 0, 0.5f, alpha),
            }
        );

    public void VisibleBossEffect(bool flg) => _bossEffect1.Active = _bossEffect2.Active = _bossEffect3.Active = flg;
}
