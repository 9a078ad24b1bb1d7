namespace Velto;

/// <summary>A status panel of a labyrinth battle.</summary>
[Family(Loader = "BattleCharacter", Order = 5)]
public partial class BattleLabyrinthUserStatusViewModel : BattleUserStatusViewModel
{
    [Bound]
    public partial bool IsHidden { get; set; }
}
