namespace Velto;

/// <summary>The menu of a labyrinth battle: auto play, retiring and two pages of help.</summary>
[Family(Loader = "BattlePopup", Order = 11)]
public partial class BattleLabyrinthOptionPopupViewModel : BattleOptionPopupViewModel
{
    [Command]
    public partial void ExecuteOpenChargeConnectHelpPopup();

    [Command]
    public partial void ExecuteOpenHowToPlayPopup();
}
