namespace Velto;

// A full row of charge skills of one attribute earns an attack that belongs to nobody alone.
public partial class BattleLabyrinthCommandHandler
{
    public async Routine OnChargeConnect(ChargeConnectCommand command)
    {
        var info = CreateChargeConnectInfo(command);
        await ExecuteCommand(command);
        await ExecuteChargeConnect(info);
        await CompleteCommand(command);
        LabyrinthVMHelper.SyncChargeConnectVM();
    }

    public ChargeConnectInfo CreateChargeConnectInfo(ChargeConnectCommand command)
    {
        var result = command.GetChargeConnectResult();
        Controller.RemoveMyTriggerCommand(command.CommandData.Id);
        return new()
        {
            UserId = BattleWork.GetMyBattleUser().Id,
            SkillData = result?.ExecuteSkillData,
            CommandResult = result is null ? null : new ChargeConnectCommandResult { SkillResults = result.SkillResultList },
        };
    }

    public async Routine ExecuteChargeConnect(ChargeConnectInfo? info)
    {
        if (info?.CommandResult is not { } result || LabyrinthVMHelper.LabyrinthSkillResultVM is not { } shown)
            return;
        var results = result.SkillResults;
        using var blow = BeginBlow(results);
        await ExecuteLastAttack(null, results);
        var isMirrored = false;
        var isComplete = false;
        using (GetChargeConnectHitDisposable(info, Land))
        using (About(info, shown.ChargeConnectComplete).Subscribe(_ => isComplete = true))
        {
            shown.ChargeConnectInfos.Add(info);
            await Wait.Until(() => isComplete);
        }
        Land();
        await LogDamages(null, results, BattleLogType.CHARGE_CONNECT_DAMAGE, "INGAME_BATTLE_LOG_CHARGE_CONNECT_DAMAGE");
        await LogRevive(null, results, BattleLogType.CHARGE_CONNECT_SKILL);
        await LogEffects(
            null,
            WithoutRevivals(results),
            BattleLogType.CHARGE_CONNECT_SKILL,
            BattleLogType.CHARGE_CONNECT_RECOVER,
            "INGAME_BATTLE_LOG_CHARGE_CONNECT_RECOVER"
        );

        void Land()
        {
            if (isMirrored)
                return;
            isMirrored = true;
            VMSyncOnChargeConnectHit(info);
        }
    }

    public void VMSyncOnChargeConnectHit(ChargeConnectInfo info)
    {
        var results = info.CommandResult!.SkillResults;
        EndBlow(results);
        Mirror(results);
        LabyrinthVMHelper.LabyrinthSkillResultVM!.ChargeConnectInfos.Remove(info);
    }

    public IDisposable GetChargeConnectHitDisposable(ChargeConnectInfo info, Action? vmSyncAction) =>
        About(info, LabyrinthVMHelper.LabyrinthSkillResultVM!.ChargeConnectHit).Subscribe(_ => vmSyncAction?.Invoke());
}
