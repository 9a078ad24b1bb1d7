namespace Velto;

/// <summary>The veil over a paused labyrinth battle.</summary>
[Family(Loader = "BattlePopup", Order = 13)]
public partial class BattleLabyrinthPopupBGViewModel : ViewModel
{
    [Bound]
    public partial bool IsActive { get; set; }
}
