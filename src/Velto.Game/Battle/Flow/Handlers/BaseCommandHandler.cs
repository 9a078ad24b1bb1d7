namespace Velto.InGame;

/// <summary>Leads each command through its two steps, and between them hands the views what there is to see.</summary>
/// <remarks>
/// Here: the two steps, and the commands that need nothing else. Further: Records, Waves, Skills, Specials, Statuses, Continue, Log.
/// The views decide when a command ends, never what it does: whatever the rules read is written in the step that executes it.
/// </remarks>
public abstract partial class BaseCommandHandler : BaseController, ICommandHandler
{
    public BaseBattleController Controller => field = field.Live ?? Object.Get<BaseBattleController>()!;
    public BattleViewModelHelper VMHelper => field = field.Live ?? Object.GetOrAdd<BattleViewModelHelper>();
    public IBattleWork BattleWork => VMHelper.BattleWork;

    /// <summary>While players' special skills are shown, the dead stand a little longer.</summary>
    public bool IsExecutingSpecialSkill { get; set; }

    // ---- the two steps of a command. What a command couldn't do doesn't stop the battle.

    /// <summary>Changes the battle, as a rule without losing a frame. False when the command had no effect.</summary>
    protected async Routine<bool> ExecuteCommand(ICommand command)
    {
        command.Execute(null);
        while (!command.IsExecuteDone)
            await Wait.Frame;
        return Succeeded(command);
    }

    /// <summary>Sends what follows from it.</summary>
    protected async Routine<bool> CompleteCommand(ICommand command)
    {
        command.Complete(null);
        while (!command.IsDone)
            await Wait.Frame;
        return Succeeded(command);
    }

    protected async Routine<bool> ExecuteAndCompleteCommand(ICommand command)
    {
        var isExecuted = await ExecuteCommand(command);
        return await CompleteCommand(command) && isExecuted;
    }

    bool Succeeded(ICommand command)
    {
        if (command.CommandError is not { } error)
            return true;
        CommandErrorHandler(error);
        return false;
    }

    protected void CommandErrorHandler(ICommandError error) => Log.Error(LogUtils.BattleMain("Command Error : " + error.Error));

    /// <summary>Hands a record to a view and takes it back when the view has answered for that very record.</summary>
    protected async Routine Present<TInfo, TAnswer>(TInfo info, ObservableList<TInfo> shown, Observable<TAnswer> complete)
        where TInfo : class
        where TAnswer : Command<TInfo>
    {
        await WaitUntilExecuteVMCommand(() => shown.Add(info), About(info, complete));
        shown.Remove(info);
    }

    protected static Observable<TAnswer> About<TInfo, TAnswer>(TInfo info, Observable<TAnswer> answers)
        where TInfo : class
        where TAnswer : Command<TInfo> => answers.Where(answer => answer.Argument == info);

    // ---- commands whose effects the next frame shows by itself

    public virtual Routine OnEmpty(ICommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnSkillComplete(SkillCompleteCommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnJoinWaveEvent(JoinWaveEventCommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnRequestSnapshotEvent(RequestSnapshotEventCommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnMigrationHostEvent(MigrationHostEventCommand command) => ExecuteAndCompleteCommand(command);

    public virtual async Routine OnMigrationHostCompleteEvent(MigrationHostCompleteEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        // A change of host ends the waiting for a special skill without a command of its own.
        if (BattleWork.PlayerParty.CrossWaitCount == 0)
            CancelCrossWaits();
    }

    public virtual Routine OnChangeTarget(ChangeTargetCommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnChangeTargetChara(ChangeTargetCharaCommand command) => ExecuteAndCompleteCommand(command);

    public virtual Routine OnExpireCombo(ExpireComboCommand command) => ExecuteAndCompleteCommand(command);

    public virtual async Routine OnChangeChara(ChangeCharaCommand command)
    {
        var data = command.ExtendCommandData;
        await ExecuteAndCompleteCommand(command);
        VMHelper.SyncBattleCharaVM(data.BeforeBattleCharacterId);
        VMHelper.SyncBattleCharaVM(data.TargetBattleCharacterId);
        VMHelper.SyncBattleUserVM(data.TargetBattleUserId);
    }
}
