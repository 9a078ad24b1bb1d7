using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of the labyrinth, where charge skills join into attacks of their own.</summary>
public class BattleLabyrinthCommandHandler : BaseCommandHandler
{
    public BattleLabyrinthWork BattleLabyrinthWork => (BattleLabyrinthWork)BattleWork;

    protected override async Routine BeginFight()
    {
        // The first visits explain themselves before anybody moves.
        if (BattleWork.IsTutorialMode)
        {
            BattleLabyrinthWork.SetIsTutorial(false);
            BattleWork.StartAi();
        }
        await base.BeginFight();
        BattleWork.TryExecuteChargeConnect();
    }

    public override async Routine OnSkillComplete(SkillCompleteCommand command)
    {
        await base.OnSkillComplete(command);
        if (
            command.ExtendCommandData.ExecuteCommandType == (int)CommandType.CHARGE_SKILL
            && BattleWork.BattleProgressState == BattleProgressState.BATTLE
        )
            BattleWork.TryExecuteChargeConnect();
    }

    /// <summary>All four are his, and none stands apart.</summary>
    public override SpecialSkillInfo? CreateSpecialSkillInfo(SpecialSkillCommand command, BattleCharacter? battleChara)
    {
        var info = base.CreateSpecialSkillInfo(command, battleChara);
        if (info?.CommandResult is SpecialSkillCommandResult result)
            result.crossWaitCharaIds = [.. BattleWork.PlayerParty.CrossWaitCharacterIds];
        return info;
    }

    public async Routine OnChargeConnect(ChargeConnectCommand command)
    {
        var info = CreateChargeConnectInfo(command);
        await ExecuteCommand(command);
        if (info.CommandResult is { } result)
            Mirror(result.SkillResults);
        await CompleteCommand(command);
    }

    public ChargeConnectInfo CreateChargeConnectInfo(ChargeConnectCommand command)
    {
        var result = command.GetChargeConnectResult();
        return new()
        {
            UserId = BattleWork.MyUserId,
            SkillData = result?.ExecuteSkillData,
            CommandResult = result is null ? null : new ChargeConnectCommandResult { SkillResults = result.SkillResultList },
        };
    }
}
