namespace Velto;

/// <summary>Who has changed his character, and for which one.</summary>
[Spare]
public interface IChangeCharaCommandResult
{
    string ExecuteBattheUserId { get; }
    string ChangeBattleCharacterId { get; }
}
