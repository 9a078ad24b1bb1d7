namespace Velto;

/// <inheritdoc cref="ICharacterChangeResult"/>
public class CharacterChangeResult : ICharacterChangeResult
{
    public BattleCharacter BattleCharacter { get; set; } = null!;
    public BattleCharacter TargetBattleCharacter { get; set; } = null!;
    public long ChangeTime { get; set; }

    public CharacterChangeResult() { }

    public CharacterChangeResult(ICharacterChangeResult? source)
    {
        if (source is not null)
        {
            BattleCharacter = source.BattleCharacter;
            TargetBattleCharacter = source.TargetBattleCharacter;
            ChangeTime = source.ChangeTime;
        }
    }
}
