namespace Velto;

/// <summary>Asks whether the player really gives the battle up.</summary>
[Family(Loader = "BattlePopup", Order = 3)]
public partial class BattleRetirePopupViewModel : GenericPopupViewModel
{
    public partial int GoldReward { get; set; }

    public partial int SilverReward { get; set; }

    public partial int CopperReward { get; set; }

    public partial int Gold { get; set; }

    [Command]
    public partial void ExecuteFireRetireFromRetirePopup();
}
