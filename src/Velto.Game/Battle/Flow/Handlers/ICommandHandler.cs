/*
 * Gives each kind of battle command its own entry point, so that the code which runs commands
 * needn't know how they are shown. BaseCommandHandler implements the contract, and subclasses
 * override single steps. The returned Routine ends when the handler has finished with the command,
 * including any presentation it awaits, so awaiting it holds back whatever comes next.
 */
using Velto.InGame;

namespace Velto;

/// <summary>Leads each kind of command through its two steps, with whatever there is to see between them.</summary>
public interface ICommandHandler
{
    Routine OnPreAction(PreActionCommand command);
    Routine OnSkillComplete(SkillCompleteCommand command);
    Routine OnJoinUserEvent(JoinUserEventCommand command);
    Routine OnJoinWaveEvent(JoinWaveEventCommand command);
    Routine OnRequestSnapshotEvent(RequestSnapshotEventCommand command);
    Routine OnMigrationHostEvent(MigrationHostEventCommand command);
    Routine OnMigrationHostCompleteEvent(MigrationHostCompleteEventCommand command);
    Routine OnContinue(ContinueCommand command);
    /// <summary>
    /// A wave passes through ready, start, active start and clear, in that order; the next one
    /// begins with ready again.
    /// </summary>
    Routine OnReadyWaveEvent(ReadyWaveEventCommand command);
    Routine OnStartWaveEvent(StartWaveEventCommand command);
    Routine OnClearWaveEvent(ClearWaveEventCommand command);
    Routine OnChainSkill(ChainSkillCommand command);
    Routine OnChargeSkill(ChargeSkillCommand command);
    Routine OnSpecialSkill(SpecialSkillCommand command);
    /// <summary>
    /// Ends the display of gathering that OnSpRegenerationStart switches on.
    /// </summary>
    Routine OnSpRegeneration(InGame.SpRegenerationCommand command);
    Routine OnSpRegenerationStart(SpRegenerationStartCommand command);
    Routine OnCrossWait(CrossWaitCommand command);
    Routine OnDefense(InGame.DefenseCommand command);
    Routine OnChangeChara(ChangeCharaCommand command);
    Routine OnChangeTarget(ChangeTargetCommand command);
    Routine OnChangeTargetChara(ChangeTargetCharaCommand command);
    Routine OnEnemySkill(EnemySkillCommand command);
    Routine OnEnemySkillReserve(EnemySkillReserveCommand command);
    Routine OnEnemySkillReserveTargetChara(EnemySkillReserveTargetCharaCommand command);
    Routine OnExpireBreak(ExpireBreakCommand command);
    Routine OnExpireBuff(ExpireBuffCommand command);
    Routine OnExpireCombo(ExpireComboCommand command);
    Routine OnPoison(PoisonCommand command);
    Routine OnRegeneration(RegenerationCommand command);
    /// <summary>
    /// Takes the bare ICommand, for commands that have nothing of their own to show.
    /// </summary>
    Routine OnEmpty(ICommand command);
    Routine OnActiveStartEvent(ActiveStartEventCommand command);
    /// <summary>
    /// The fall is shown only after special skills and blows on that character have ended, so this
    /// may finish well after the command itself.
    /// </summary>
    Routine OnEnemyDeadEvent(EnemyDeadEventCommand command);
    Routine OnMyCharacterDeadEvent(MyCharacterDeadEventCommand command);
}
