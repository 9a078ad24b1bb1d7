#nullable disable
namespace Velto;

/// <summary>The combo of the players has ended.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ExpireComboCommandData : IExpireComboCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EXPIRE_COMBO;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[ExpireComboCommandData: Id={Id}, SenderUserId={SenderUserId}]";
}
