/*
 * Gives each kind of command a method that returns a Routine, which the caller can wait for before
 * taking up the next command. OnEmpty alone has no body: an implementer must write it, and
 * whatever he doesn't override ends there. A new kind of command can thus be added with a default
 * body without touching existing handlers.
 */
using Velto.InGame;

namespace Velto;

/// <summary>Leads each kind of command through its two steps, with whatever there is to see between them.</summary>
/// <remarks>A kind that has nothing of its own is simply done.</remarks>
public interface ICommandHandler
{
    /// <summary>
    /// An override must match name and parameter exactly. With a slip in either, the class merely
    /// gains another method and this default goes on running without a compile error. Defaults are
    /// also reachable only through the interface type, not through a variable of the class.
    /// </summary>
    Routine OnPreAction(PreActionCommand command) => OnEmpty(command);
    Routine OnSkillComplete(SkillCompleteCommand command) => OnEmpty(command);
    Routine OnJoinUserEvent(JoinUserEventCommand command) => OnEmpty(command);
    Routine OnJoinWaveEvent(JoinWaveEventCommand command) => OnEmpty(command);
    Routine OnRequestSnapshotEvent(RequestSnapshotEventCommand command) => OnEmpty(command);
    Routine OnMigrationHostEvent(MigrationHostEventCommand command) => OnEmpty(command);
    Routine OnMigrationHostCompleteEvent(MigrationHostCompleteEventCommand command) => OnEmpty(command);
    Routine OnContinue(ContinueCommand command) => OnEmpty(command);
    Routine OnReadyWaveEvent(ReadyWaveEventCommand command) => OnEmpty(command);
    Routine OnStartWaveEvent(StartWaveEventCommand command) => OnEmpty(command);
    Routine OnClearWaveEvent(ClearWaveEventCommand command) => OnEmpty(command);
    Routine OnChainSkill(ChainSkillCommand command) => OnEmpty(command);
    Routine OnChargeSkill(ChargeSkillCommand command) => OnEmpty(command);
    Routine OnSpecialSkill(SpecialSkillCommand command) => OnEmpty(command);
    /// <summary>
    /// Written with InGame because a type of the same name in Velto would win over the using
    /// directive above. Keep the prefix, here and at OnDefense.
    /// </summary>
    Routine OnSpRegeneration(InGame.SpRegenerationCommand command) => OnEmpty(command);
    Routine OnSpRegenerationStart(SpRegenerationStartCommand command) => OnEmpty(command);
    Routine OnCrossWait(CrossWaitCommand command) => OnEmpty(command);
    Routine OnDefense(InGame.DefenseCommand command) => OnEmpty(command);
    Routine OnChangeChara(ChangeCharaCommand command) => OnEmpty(command);
    Routine OnChangeTarget(ChangeTargetCommand command) => OnEmpty(command);
    Routine OnChangeTargetChara(ChangeTargetCharaCommand command) => OnEmpty(command);
    Routine OnEnemySkill(EnemySkillCommand command) => OnEmpty(command);
    Routine OnEnemySkillReserve(EnemySkillReserveCommand command) => OnEmpty(command);
    Routine OnEnemySkillReserveTargetChara(EnemySkillReserveTargetCharaCommand command) => OnEmpty(command);
    Routine OnExpireBreak(ExpireBreakCommand command) => OnEmpty(command);
    Routine OnExpireBuff(ExpireBuffCommand command) => OnEmpty(command);
    Routine OnExpireCombo(ExpireComboCommand command) => OnEmpty(command);
    Routine OnPoison(PoisonCommand command) => OnEmpty(command);
    Routine OnRegeneration(RegenerationCommand command) => OnEmpty(command);
    /// <summary>
    /// Must finish the command by itself, since for the kinds not overridden nothing else runs. It
    /// must not call one of the defaults, which would lead straight back here.
    /// </summary>
    Routine OnEmpty(ICommand command);
    Routine OnActiveStartEvent(ActiveStartEventCommand command) => OnEmpty(command);
    Routine OnEnemyDeadEvent(EnemyDeadEventCommand command) => OnEmpty(command);
    Routine OnMyCharacterDeadEvent(MyCharacterDeadEventCommand command) => OnEmpty(command);
}
