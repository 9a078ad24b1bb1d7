namespace Velto;

/// <summary>Who goes to the back, who comes to the front, and when.</summary>
public interface ICharacterChangeResult
{
    BattleCharacter BattleCharacter { get; }
    BattleCharacter TargetBattleCharacter { get; }
    long ChangeTime { get; }
}
