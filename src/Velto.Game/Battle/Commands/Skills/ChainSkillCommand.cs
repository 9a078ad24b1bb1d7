namespace Velto;

/// <summary>A chain skill of a player's character.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChainSkillCommandData : IChainSkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHAIN_SKILL;

    public string ExecuteCharacterId { get; set; }
    public int ExecuterCurrentKp { get; set; }
    public int Gear { get; set; }
    public string Id { get; set; }
    public bool IsPlayerAi { get; set; }
    public bool IsQuick { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChainSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, Gear={Gear}, IsQuick={IsQuick}, ExecuterCurrentKp={ExecuterCurrentKp}, RandomSeed={RandomSeed}, IsPlayerAi={IsPlayerAi}]";
}

/// <inheritdoc cref="ChainSkillCommandData"/>
public interface IChainSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuterCurrentKp { get; }
    int Gear { get; }
    bool IsPlayerAi { get; }
    bool IsQuick { get; }
    int RandomSeed { get; }
}

public sealed class ChainSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChainSkillCommandData, ChainSkillCommand>(battleWork)
{
    public ChainSkillCommandData CreateCommandData(
        string executeBattleCharaId,
        int gear,
        bool isQuick,
        bool isPlayerAi,
        int executerCurrentKp
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            Gear = gear,
            IsQuick = isQuick,
            IsPlayerAi = isPlayerAi,
            ExecuterCurrentKp = executerCurrentKp,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="ChainSkillCommandData"/>
public sealed class ChainSkillCommand : SkillCommand<IChainSkillCommandData>
{
    public IBattleSkillResult? GetChainSkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    protected override IBattleSkillResult? GetResult() =>
        BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
            ? BattleWork.ExecuteChainSkill(character, ExtendCommandData)
            : null;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetChainSkillResult() is { } result)
        {
            _deadCharacters = BattleWork.ApplySkillResult(result);
            result.ExecuteBattleCharacter.UpChainSkillGear();
        }
        onComplete(null);
    }
}
