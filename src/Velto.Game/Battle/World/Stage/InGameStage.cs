namespace Velto;

/// <summary>The arena: dark while a boss is strong, bright when it is nearly beaten.</summary>
public class InGameStage : InGameViewModuleBase
{
    // Under all that lies on the ground.
    static readonly Vector3 Sunk = new(0, -0.01f, 0);

    StageController _stageController => Object.GetOrAdd<StageController>();

    public event Action? onExecuteCreatedBattleStage;

    public StageColorChanger? StageColorChanger => _stageController.Stage.Live?.CustomColor;

    protected override void OnWake() => Object.Position = Sunk;

    public void AssetIdChanged(string? assetId) => _stageController.StartLoad(assetId, Object, Show);

    void Show()
    {
        // A hunt's lobby hides the field, and the frame that shows it has enough to do.
        Run(Model.MakeReady(Object));
        onExecuteCreatedBattleStage?.Invoke();
    }

    public void ChangeStageColor(Color color) => StageColorChanger?.CustomColor = color;

    public void ResetStageColor() => ChangeStageColor(Color.White);

    public void UpdateModel() => StageColorChanger?.Bright = InGameView.Data.IsBossWave() ? BrightnessAt(InGameView.Data.BossHpRatio) : 0;

    public void ResetBlight() => StageColorChanger?.Bright = 0;

    static float BrightnessAt(float bossHpRatio) =>
        bossHpRatio <= InGameDefine.BOSS_FINAL_STAGE_HP_RATIO ? InGameDefine.BRIGHT_STAGE_DEFAULT_RATIO
        : bossHpRatio <= InGameDefine.BOSS_2ND_STAGE_HP_RATIO ? 0
        : InGameDefine.DARK_STAGE_DEFAULT_RATIO;
}
