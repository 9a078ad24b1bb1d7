namespace Velto;

/// <summary>Asks whether the player really gives the battle up.</summary>
/// <remarks>The continue popup builds on its members and its controller, but on the plain frame.</remarks>
[Family(Loader = "BattlePopup", Order = 3, View = typeof(GenericPopupView))]
public partial class BattleRetirePopupViewModel : GenericPopupViewModel
{
    public partial int GoldReward { get; set; }

    public partial int SilverReward { get; set; }

    public partial int CopperReward { get; set; }

    public partial int Gold { get; set; }

    [Command]
    public partial void ExecuteFireRetireFromRetirePopup();
}
