namespace Velto;

// All that the mind asks about a party goes through these, so that each kind of battle says only once who stands on the field.
// Each list is good until the next question.
public abstract partial class BaseBattleAi
{
    readonly List<BattleCharacter> _side = [];

    /// <summary>Whether he can be seen and struck, be he alive or not.</summary>
    protected abstract bool IsOnField(BattleCharacter character);

    protected List<BattleCharacter> OwnSide(BattleCharacter character) => OnField(character.BattleUser.BattleParty);

    protected List<BattleCharacter> OtherSide(BattleCharacter character) => OnField(Opponents(character));

    /// <summary>Who of his own party could get up again, wherever he lies.</summary>
    protected List<BattleCharacter> Fallen(BattleCharacter character) =>
        All(character.BattleUser.BattleParty, static (_, comrade) => comrade.IsDead());

    protected List<BattleCharacter> Living(BattleParty party) => All(party, static (_, character) => character.IsAlive());

    List<BattleCharacter> OnField(BattleParty party) => All(party, static (ai, character) => ai.IsOnField(character));

    List<BattleCharacter> All(BattleParty party, Func<BaseBattleAi, BattleCharacter, bool> counts)
    {
        _side.Clear();
        foreach (var user in party.ActiveBattleUsers)
        foreach (var character in user.BattleCharacters)
            if (counts(this, character))
                _side.Add(character);
        return _side;
    }

    protected static bool IsInFront(BattleCharacter character) => character.BattleUser.ActiveBattleCharacter == character;
}
