namespace Velto;

/// <inheritdoc cref="ChangeCharaCommandData"/>
public interface IChangeCharaCommandData : ICommandData
{
    string BeforeBattleCharacterId { get; }
    bool IsAuto { get; }
    string TargetBattleCharacterId { get; }
    string TargetBattleUserId { get; }
}
