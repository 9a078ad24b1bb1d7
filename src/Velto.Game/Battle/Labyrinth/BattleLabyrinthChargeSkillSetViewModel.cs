namespace Velto;

/// <summary>The charge skills of one character of the labyrinth party; its identifier is the character's index.</summary>
[Family(Loader = "Battle", Order = 20)]
public partial class BattleLabyrinthChargeSkillSetViewModel : BattleChargeSkillSetViewModel
{
    [Bound]
    public partial BattleCharacterViewModel? BattleCharacter { get; set; }
}
