namespace Velto;

/// <summary>Once the first battle's last blow is struck, the picture stays as the story left it.</summary>
public class BattleTutorialViewModelHelper : BattleViewModelHelper
{
    public BattleTutorialHelper TutorialHelper => field = field.Live ?? Object.GetOrAdd<BattleTutorialHelper>();

    public override void UpdateBattleUserVMAfterSkillResult(BattleUser? battleUser, BattleUserViewModel? battleUserVM)
    {
        if (!TutorialHelper.IsDisabledVMSync)
            base.UpdateBattleUserVMAfterSkillResult(battleUser, battleUserVM);
    }

    public override void UpdateBattleCharaVMAfterSkillResult(BattleCharacter? battleChara, ISkillResult? result)
    {
        if (!TutorialHelper.IsDisabledVMSync)
            base.UpdateBattleCharaVMAfterSkillResult(battleChara, result);
    }
}
