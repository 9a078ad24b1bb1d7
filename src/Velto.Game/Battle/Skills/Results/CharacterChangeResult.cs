#nullable disable
namespace Velto;

/// <inheritdoc cref="ICharacterChangeResult"/>
public class CharacterChangeResult : ICharacterChangeResult
{
    public BattleCharacter BattleCharacter { get; set; }
    public BattleCharacter TargetBattleCharacter { get; set; }
    public long ChangeTime { get; set; }

    public CharacterChangeResult() { }

    public CharacterChangeResult(ICharacterChangeResult source)
    {
        if (source is not null) (BattleCharacter, TargetBattleCharacter, ChangeTime) = (source.BattleCharacter, source.TargetBattleCharacter, source.ChangeTime);
    }
}
