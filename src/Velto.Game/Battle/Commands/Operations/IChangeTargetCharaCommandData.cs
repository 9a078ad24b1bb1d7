namespace Velto;

/// <inheritdoc cref="ChangeTargetCharaCommandData"/>
public interface IChangeTargetCharaCommandData : ICommandData
{
    string ExecuteBattleCharacterId { get; }
    string TargetBattleCharacterId { get; }
}
