namespace Velto;

/// <summary>A player brings another of his characters to the front.</summary>
[Spare]
public class ChangeCharaInfo
{
    public string UserId { get; set; } = "";
    public string ChangeBattleCharaId { get; set; } = "";
    public IChangeCharaCommandResult? CommandResult { get; set; }
}
