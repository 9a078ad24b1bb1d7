namespace Velto;

/// <inheritdoc cref="IChangeCharaCommandResult"/>
[Spare]
public class ChangeCharaCommandResult : IChangeCharaCommandResult
{
    public string ExecuteBattheUserId { get; set; } = "";
    public string ChangeBattleCharacterId { get; set; } = "";
}
