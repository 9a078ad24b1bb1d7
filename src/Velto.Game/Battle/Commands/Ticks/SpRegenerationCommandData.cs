/*
 * Carries the amount of SP gathered and the character who gets it. SenderUserId matters beyond
 * logging: the command skips the gain on the sender's own machine.
 */
#nullable disable
namespace Velto;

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

    /// <summary>
    /// Fixed by the constant, whatever the settable members hold.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SpRegenerationCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AddSp={AddSp}, RandomSeed={RandomSeed}]";
}
