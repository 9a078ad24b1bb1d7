/*
 * Holds a change of the front character as it is sent, including the state it was decided on.
 */
#nullable disable
namespace Velto;

/// <summary>Another character comes to the front.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChangeCharaCommandData : IChangeCharaCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHANGE_CHARA;

    /// <summary>
    /// The character in front when the change was decided. If another one is in front when the
    /// command runs, the change has no effect.
    /// </summary>
    public string BeforeBattleCharacterId { get; set; }
    public string Id { get; set; }
    public bool IsAuto { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }
    public string TargetBattleUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChangeCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleUserId={TargetBattleUserId}, TargetBattleCharacterId={TargetBattleCharacterId}, BeforeBattleCharacterId={BeforeBattleCharacterId}, IsAuto={IsAuto}]";
}
