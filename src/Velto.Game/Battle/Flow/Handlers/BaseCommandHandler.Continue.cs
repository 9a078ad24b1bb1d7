namespace Velto.InGame;

// Going on after a defeat. No other command is taken until he has risen.
public abstract partial class BaseCommandHandler
{
    public virtual Routine OnContinue(ContinueCommand command) => ExecuteContinueCommand(command);

    public async Routine ExecuteContinueCommand(ContinueCommand command)
    {
        if (await Rise(command, command.ExtendCommandData.ExecuteUserId, countsAsDead: true) is not { } user)
            return;
        VMHelper.SyncBattleCharaVM(user.BattleCharacters);
        VMHelper.SyncBattleUserVM();
        foreach (var helper in user.BattleParty.GetHelperUsers())
        {
            VMHelper.SyncBattleCharaVM(helper.BattleCharacters);
            VMHelper.SyncBattleUserVM(helper);
            VMHelper.FindBattleUserVM(helper.Id)?.IsAllCharacterDead = false;
        }
        await FightOn(user);
    }

    public async Routine ExecuteHuntContinueCommand(HuntContinueCommand command)
    {
        if (await Rise(command, command.ExtendCommandData.ExecuteUserId, countsAsDead: false) is not { } user)
            return;
        VMHelper.SyncBattleUserVM();
        VMHelper.SyncBattleCharaVM(user.BattleCharacters);
        await FightOn(user);
    }

    /// <summary>Shows him getting up and executes the command. None when he isn't in the battle.</summary>
    async Routine<BattleUser?> Rise(ICommand command, string userId, bool countsAsDead)
    {
        VMHelper.GameOverVM.IsGameOver = false;
        if (BattleWork.PlayerParty.GetBattleUser(userId) is not { } user || VMHelper.FindBattleUserVM(userId) is not { } shown)
        {
            await ExecuteAndCompleteCommand(command);
            return null;
        }
        user.IsContinue = countsAsDead;
        await WaitUntilExecuteVMCommand(
            () =>
            {
                shown.IsAllCharacterDead = false;
                shown.IsContinue = true;
                shown.IsContinue = false;
            },
            shown.ContinueComplete
        );
        await ExecuteAndCompleteCommand(command);
        // At once: the results of the next command read it, on every member.
        user.IsContinue = false;
        // The end of a death may have been told while he rose.
        if (shown.IsAllCharacterDead)
            shown.IsAllCharacterDead = false;
        return user;
    }

    async Routine FightOn(BattleUser user)
    {
        if (user.IsMyUser)
            await Controller.ResumeWaveBattle();
        await VMHelper.UpdateBattleLogVM(
            new()
            {
                battleUserName = user.Name,
                type = BattleLogType.USER_REVIVE,
                message = I18nHelper.Get("INGAME_BATTLE_LOG_USER_REVIVE"),
                isMyUser = user.IsMyUser,
            }
        );
    }
}
