/*
 * Chooses the next action of a fighter in a hunt through overrides of BaseBattleAi.
 * GetExecuteNpcSkill tries its checks one after another and takes the first that yields a
 * decision, so their order is the priority. CanExecuteAi settles who may decide at all; HasTarget
 * and PauseAfterSkill set the terms for carrying a decision out.
 */
namespace Velto;

/// <summary>The computer's mind in hunts, where time is short.</summary>
public class BattleHuntAi : BaseBattleAi
{
    const float PlayerPause = 0.02f;

    protected override bool CanExecuteAi(BattleCharacter battleChara, string myUserId, bool isHost) =>
        IsFighting(battleChara)
        && (battleChara.BattleUser is { IsAuto: true } user && user.Id == myUserId || IsMine(battleChara.BattleUser, isHost))
        && battleChara.ActionState is BattleActionState.IDLE or BattleActionState.DEFENSE;

    protected override bool IsOnField(BattleCharacter character) => IsInFront(character);

    protected override AiExecuteSkill? GetExecuteNpcSkill(BattleCharacter execCharacter, BattleRandom random, bool isAuto)
    {
        if (execCharacter.IsCanNotAct())
            return CheckCharacterChange(execCharacter, 0);
        // Stands before the test for IDLE, because a fighter in DEFENSE would be turned away there
        // and could not end its defence.
        if (CheckBossDefenseCancel(execCharacter) is { } cancel)
            return cancel;
        if (execCharacter.ActionState != BattleActionState.IDLE)
            return null;
        return CheckCrossWait(execCharacter)
            ?? CheckChargeSkill(execCharacter)
            ?? CheckCharacterChange(execCharacter, ChangeKp)
            ?? CheckChainSkill(execCharacter, random, false)
            ?? CheckBossDefense(execCharacter);
    }

    protected override bool HasTarget(BattleCharacter battleChara, AiExecuteSkill decision) =>
        decision.TargetBattleUser is null || battleChara.BattleUser.TargettingBattleUser is not null;

    protected override float PauseAfterSkill(BattleCharacter battleChara) =>
        battleChara.IsPlayer() ? PlayerPause : base.PauseAfterSkill(battleChara);
}
