namespace Velto;

/// <summary>Notes that a character's figure stands, for which the set-up of a battle waits.</summary>
public class BattleCharacterController : BattleCharacterControllerBase
{
    protected override void CreatedBattleChara(BattleCharacterViewModel viewModel) => viewModel.IsCreated = true;
}
