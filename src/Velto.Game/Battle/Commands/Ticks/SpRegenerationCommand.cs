/*
 * Hands gathered SP to a character of the player party on the machines of the other members. The
 * factory records who gathered, how much, a random seed and the local user as sender. The command
 * compares that sender with the local user and adds the SP only when they differ. The sender must
 * therefore have added the amount himself before or apart from this command.
 */
namespace Velto
{
    /// <summary>A character has gathered SP.</summary>
    /// <remarks>Members travel in this order.</remarks>
    [ApiRecord]
    public sealed partial class SpRegenerationCommandData : ISpRegenerationCommandData
    {
        public static readonly CommandType COMMAND_TYPE = CommandType.SP_REGENERATION;

        public int AddSp { get; set; }
        public string ExecuteCharacterId { get; set; }
        public string Id { get; set; }
        public int RandomSeed { get; set; }
        public string SenderUserId { get; set; }

        public CommandType GetCommandType() => COMMAND_TYPE;

        public override string ToString() =>
            $"[SpRegenerationCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AddSp={AddSp}, RandomSeed={RandomSeed}]";
    }

    /// <inheritdoc cref="SpRegenerationCommandData"/>
    public interface ISpRegenerationCommandData : ICommandData
    {
        int AddSp { get; }
        string ExecuteCharacterId { get; }
        int RandomSeed { get; }
    }

    /// <summary>
    /// The command lives in the nested namespace Velto.InGame, so it needs the InGame prefix here.
    /// </summary>
    public sealed class SpRegenerationCommandFactory(IBattleWork battleWork)
        : BaseCommandFactory<ISpRegenerationCommandData, InGame.SpRegenerationCommand>(battleWork)
    {
        public SpRegenerationCommandData CreateCommandData(string executeBattleCharaId, int addSp) =>
            new()
            {
                Id = CreateCommandGuid(),
                SenderUserId = _battleWork.MyUserId,
                ExecuteCharacterId = executeBattleCharaId,
                AddSp = addSp,
                RandomSeed = CreateRandomSeed(),
            };
    }
}

namespace Velto.InGame
{
    /// <inheritdoc cref="SpRegenerationCommandData"/>
    public sealed class SpRegenerationCommand : BaseCommand<ISpRegenerationCommandData>
    {
        /// <summary>
        /// With AddSp 5 sent by user A, the machine of B adds 5 and that of A adds nothing, or A
        /// would count it twice. The character is sought in the player party alone, and an unknown
        /// id is passed over.
        /// </summary>
        protected override void ExecuteCommand(Action<CommandError?> onComplete)
        {
            // The sender has given it to himself.
            if (ExtendCommandData.SenderUserId != BattleWork.MyUserId)
                BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId)?.IncrementSp(ExtendCommandData.AddSp);
            onComplete(null);
        }

        /// <summary>
        /// Has nothing left to do, as the SP was added in the execute step.
        /// </summary>
        protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
    }
}
