namespace Velto;

/// <summary>The menu button of a battle.</summary>
[Family(Loader = "Battle", Order = 1)]
public partial class BattleOptionViewModel : ViewModel
{
    [Command]
    public partial void ExecuteOpenBattleOptionPopup(bool isPreRescue);
}
