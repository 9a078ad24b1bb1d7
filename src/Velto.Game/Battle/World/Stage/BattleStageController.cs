namespace Velto;

/// <summary>Notes that the stage stands; a battle's start waits for that.</summary>
public class BattleStageController : BattleStageControllerBase
{
    protected override void CreatedBattleStage(BattleStageViewModel viewModel) => viewModel.IsCreated = true;
}
