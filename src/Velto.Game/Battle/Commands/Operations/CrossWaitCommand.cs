namespace Velto;

/// <summary>A character waits for the others to strike together, or no longer does.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class CrossWaitCommandData : ICrossWaitCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CROSS_WAIT;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public bool IsCancel { get; set; }
    public bool IsChild { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[CrossWaitCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, IsCancel={IsCancel}, IsChild={IsChild}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="CrossWaitCommandData"/>
public interface ICrossWaitCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    bool IsCancel { get; }
    bool IsChild { get; }
    int RandomSeed { get; }
}

public sealed class CrossWaitCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ICrossWaitCommandData, CrossWaitCommand>(battleWork)
{
    public CrossWaitCommandData CreateCommandData(string executeCharacterId, bool isChild, bool isCancel) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeCharacterId,
            IsChild = isChild,
            IsCancel = isCancel,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="CrossWaitCommandData"/>
public sealed class CrossWaitCommand : BaseCommand<ICrossWaitCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character)
        {
            if (ExtendCommandData.IsCancel)
                character.BattleUser.BattleParty.CancelCrossWait(character);
            else
                character.BattleUser.BattleParty.AddCrossWait(character, ExtendCommandData.IsChild);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
