namespace Velto;

/// <summary>A user of a labyrinth battle, all of whose characters stand on the field.</summary>
[Family(Loader = "BattleCharacter", Order = 7)]
public partial class BattleLabyrinthUserViewModel : BattleUserViewModel
{
    [Command]
    public partial void ExecuteReleaseForceTargetting();
}
