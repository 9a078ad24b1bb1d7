namespace Velto;

/// <summary>The special skill panel of one character of the labyrinth party; its identifier is the character's index.</summary>
[Family(Loader = "Battle", Order = 25)]
public partial class BattleLabyrinthSpSkillOperationViewModel : ViewModel
{
    [Bound]
    public partial BattleLabyrinthCharacterViewModel? BattleCharacter { get; set; }

    [Command]
    public partial void ExecuteLabyrinthCrossWait(CharacterCrossWaitInfo info);
}
