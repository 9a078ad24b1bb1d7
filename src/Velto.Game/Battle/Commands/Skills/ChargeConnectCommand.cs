/*
 * Carries out a connected charge skill in the labyrinth, from the order to its effect. The factory
 * puts id, sender and seed into the data, and the command reads them back through the interface.
 * GetChargeConnectResult works out the outcome and keeps it, ExecuteCommand applies it and notes
 * the dead, and CompleteCommand reports them, so completion has to come after execution.
 */
namespace Velto;

/// <summary>Charge skills of the labyrinth act as one.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChargeConnectCommandData : IChargeConnectCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHARGE_CONNECT;

    /// <summary>
    /// The number of an Attribute value; the command casts it back, so both ends need the same
    /// numbering of that enum.
    /// </summary>
    public int ChargeConnectAttribute { get; set; }
    public string Id { get; set; }
    public bool IsSpecialChargeConnect { get; set; }
    public int RandomSeed { get; set; }
    public string ReservedChargeConnectId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// ReservedChargeConnectId is printed under the label ChargeConnectSkillId; the attribute and
    /// the special flag don't show up.
    /// </summary>
    public override string ToString() =>
        $"[ChargeConnectCommandData: Id={Id}, SenderUserId={SenderUserId}, ChargeConnectSkillId={ReservedChargeConnectId}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="ChargeConnectCommandData"/>
public interface IChargeConnectCommandData : ICommandData
{
    int ChargeConnectAttribute { get; }
    bool IsSpecialChargeConnect { get; }
    int RandomSeed { get; }
    string ReservedChargeConnectId { get; }
}

public sealed class ChargeConnectCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChargeConnectCommandData, ChargeConnectCommand>(battleWork)
{
    public ChargeConnectCommandData CreateCommandData(
        string reservedChargeConnectId,
        int chargeConnectAttribute,
        bool isSpecialChargeConnect
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ReservedChargeConnectId = reservedChargeConnectId,
            ChargeConnectAttribute = chargeConnectAttribute,
            IsSpecialChargeConnect = isSpecialChargeConnect,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="ChargeConnectCommandData"/>
public sealed class ChargeConnectCommand : BaseCommand<IChargeConnectCommandData>
{
    /// <summary>
    /// Only a result that isn't null counts as worked out; after a null the next call tries again.
    /// </summary>
    IBattleSkillResult? _commandResult;
    /// <summary>
    /// Null until a result has been applied; CompleteCommand passes it on as it is.
    /// </summary>
    List<BattleCharacter>? _deadCharacters;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    public IBattleSkillResult? GetChargeConnectResult()
    {
        // Leaves either with the kept result or, if the master data has no such skill, with the
        // field still at null.
        if (
            _commandResult is not null
            || GameState.Utility.GetSkillDataFromMaster(ExtendCommandData.ReservedChargeConnectId) is not { } skill
        )
            return _commandResult;
        // Has to come before the call below, which picks the connecting character by this
        // attribute and hands the skill on with it.
        skill.Attribute = (Attribute)ExtendCommandData.ChargeConnectAttribute;
        // BattleLabyrinthWork.Instance must be set by now. The seed is taken from the order and
        // not drawn here.
        return _commandResult = BattleLabyrinthWork.Instance!.ExecuteChargeSkill(
            BattleWork.MyBattleUser.GetConnectBattleCharacter(skill.Attribute),
            new ChargeConnectSkillData(skill, ExtendCommandData.IsSpecialChargeConnect),
            ExtendCommandData.RandomSeed
        );
    }

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Takes up the kept result if someone has asked for it before, for instance to show it.
        // With no result nothing is applied, and the command still ends without an error.
        if (GetChargeConnectResult() is { } result)
            _deadCharacters = BattleWork.ApplySkillResult(result);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        // Runs for a null list too, when execution had nothing to apply.
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        onComplete(null);
    }
}
