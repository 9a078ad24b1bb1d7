namespace Velto;

/// <inheritdoc cref="IChangeCharaCommandResult"/>
public class ChangeCharaCommandResult : IChangeCharaCommandResult
{
    public string ExecuteBattheUserId { get; set; } = "";
    public string ChangeBattleCharacterId { get; set; } = "";
}
