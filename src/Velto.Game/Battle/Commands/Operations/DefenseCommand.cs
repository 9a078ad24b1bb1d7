namespace Velto
{
    /// <summary>A fighter defends himself, or no longer does.</summary>
    /// <remarks>Members travel in this order.</remarks>
    [ApiRecord]
    public sealed partial class DefenseCommandData : IDefenseCommandData
    {
        public static readonly CommandType COMMAND_TYPE = CommandType.DEFENSE;

        public string ExecuteCharacterId { get; set; }
        public string Id { get; set; }
        public int RandomSeed { get; set; }
        public string SenderUserId { get; set; }
        public int State { get; set; }

        public CommandType GetCommandType() => COMMAND_TYPE;

        public override string ToString() =>
            $"[DefenseCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, State={State}, RandomSeed={RandomSeed}]";
    }

    /// <inheritdoc cref="DefenseCommandData"/>
    public interface IDefenseCommandData : ICommandData
    {
        string ExecuteCharacterId { get; }
        int RandomSeed { get; }
        int State { get; }
    }

    /// <summary>Begin to defend, or stop.</summary>
    public enum DefenseState
    {
        EXECUTE,
        CANCEL,
    }

    public sealed class DefenseCommandFactory(IBattleWork battleWork)
        : BaseCommandFactory<IDefenseCommandData, InGame.DefenseCommand>(battleWork)
    {
        public DefenseCommandData CreateCommandData(string executeCharacterId, DefenseState state) =>
            new()
            {
                Id = CreateCommandGuid(),
                SenderUserId = _battleWork.MyUserId,
                ExecuteCharacterId = executeCharacterId,
                State = (int)state,
                RandomSeed = CreateRandomSeed(),
            };
    }
}

namespace Velto.InGame
{
    /// <inheritdoc cref="DefenseCommandData"/>
    public sealed class DefenseCommand : BaseCommand<IDefenseCommandData>
    {
        IBattleSkillResult? _commandResult;

        bool IsCancel => ExtendCommandData.State == (int)DefenseState.CANCEL;

        /// <summary>None when the fighter can't, or no longer wants to.</summary>
        public IBattleSkillResult? GetDefenseResult() =>
            _commandResult ??=
                !IsCancel && BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
                    ? BattleWork.ExecuteDefense(character)
                    : null;

        protected override void ExecuteCommand(Action<CommandError?> onComplete)
        {
            if (BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character)
            {
                if (IsCancel)
                    EndGuard(character);
                else if (GetDefenseResult() is not null)
                {
                    if (character.IsPlayer())
                        BattleWork.ApplyDefense(character);
                    else
                        character.ChangeBattleActionState(BattleActionState.DEFENSE);
                }
            }
            onComplete(null);
        }

        // Its beginning may have been refused, or a blow have followed it: an end is sent whatever the sender knows.
        static void EndGuard(BattleCharacter character)
        {
            if (character.ActionState == BattleActionState.DEFENSE)
                character.ChangeBattleActionState(BattleActionState.IDLE);
        }

        protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
    }
}
