namespace Velto;

/// <summary>Has the battle's stage loaded and reports when it stands.</summary>
public class BattleStageView : BattleStageViewBase
{
    InGameStage _stage => Object.Get<InGameStage>()!;

    protected override void Bind()
    {
        _stage.onExecuteCreatedBattleStage += ExecuteCreatedBattleStage;
        base.Bind();
    }

    protected override void AssetIdChanged(string? value) => _stage.AssetIdChanged(value);
}
