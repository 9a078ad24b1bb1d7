/*
 * Considers only each user's active character and, for those not steered as enemies, takes the
 * first decision that a fixed row of inherited checks yields.
 */
namespace Velto;

/// <summary>The computer's mind in battles of quests.</summary>
public class BattleAi : BaseBattleAi
{
    protected override bool IsOnField(BattleCharacter character) => IsInFront(character);

    protected override AiExecuteSkill? GetExecuteNpcSkill(BattleCharacter execCharacter, BattleRandom random, bool isAuto)
    {
        if (execCharacter.IsCanNotAct())
            return CheckCharacterChange(execCharacter, 0);
        if (CheckBossDefenseCancel(execCharacter) is { } cancel)
            return cancel;
        // A defending character gets this far too, but may only cancel his defence.
        if (execCharacter.ActionState != BattleActionState.IDLE)
            return null;
        // The order is the priority, as `??` stops at the first decision. Changing characters and
        // boss defence are left to auto play.
        return CheckCrossWait(execCharacter)
            ?? CheckChargeSkill(execCharacter)
            ?? (isAuto ? CheckCharacterChange(execCharacter, ChangeKp) : null)
            ?? CheckChainSkill(execCharacter, random, isAuto)
            ?? (isAuto ? CheckBossDefense(execCharacter) : null);
    }

    protected override bool HasTarget(BattleCharacter battleChara, AiExecuteSkill decision) =>
        battleChara.BattleUser.TargettingBattleUser is not null;
}
