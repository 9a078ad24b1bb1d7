using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of a hunt, and with every blow that lands the scores.</summary>
public class BattleHuntCommandHandler : BaseCommandHandler
{
    public BattleHuntViewModelHelper? HuntVMHelper => VMHelper as BattleHuntViewModelHelper;
    public BattleHuntWork? BattleHuntWork => BattleWork as BattleHuntWork;

    public Routine OnHuntContinue(HuntContinueCommand command) => ExecuteHuntContinueCommand(command);

    public Routine OnHuntInitCompleteEvent(HuntInitCompleteEventCommand command) => ExecuteAndCompleteCommand(command);

    public override void VMSyncOnChainSkillHit(ChainSkillInfo info)
    {
        base.VMSyncOnChainSkillHit(info);
        UpdateScore(info.ExecuteBattheCharaId, info.CommandResult?.SkillResults);
    }

    public override void VMSyncOnChargeSkillHit(ChargeSkillInfo info)
    {
        base.VMSyncOnChargeSkillHit(info);
        UpdateScore(info.ExecuteBattheCharaId, info.CommandResult?.SkillResults);
    }

    public override void VMSyncOnSpecialSkillExecute(SpecialSkillInfo[] infos)
    {
        base.VMSyncOnSpecialSkillExecute(infos);
        foreach (var info in infos)
            UpdateScore(info.ExecuteBattheCharaId, info.CommandResult?.SkillResults);
    }

    void UpdateScore(string? executeCharaId, ISkillResult[]? results)
    {
        if (results is not null && executeCharaId is not null && BattleWork.GetBattleCharacter(executeCharaId) is { } character)
            HuntVMHelper?.UpdateHuntScore(character.BattleUser.Id, results);
    }
}
