/*
 * Holds who winds up and for which state. PreActionCommandFactory fills it in and PreActionCommand
 * reads it through IPreActionCommandData.
 */
#nullable disable
namespace Velto;

/// <summary>A fighter winds up.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class PreActionCommandData : IPreActionCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.PRE_ACTION;

    /// <summary>
    /// A BattleActionState as a number; the command casts it back before comparing it.
    /// </summary>
    public int ExecuteActionState { get; set; }
    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[PreActionCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteActionState={ExecuteActionState}]";
}
