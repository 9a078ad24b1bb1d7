namespace Velto;

/// <inheritdoc cref="ChangeTargetCommandData"/>
public interface IChangeTargetCommandData : ICommandData
{
    string ExecuteBattleUserId { get; }
    string TargetBattleUserId { get; }
}
