namespace Velto;

/// <summary>The menu of a battle: auto play, retiring, and calls for help.</summary>
[Family(Loader = "BattlePopup", Order = 1)]
public partial class BattleOptionPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial bool IsAvailableFriendRescueRequest { get; set; }

    [Bound]
    public partial bool IsAvailableGroupRescueRequest { get; set; }

    [Bound]
    public partial bool IsAvailableGuildRescueRequest { get; set; }

    public partial bool IsSoloPlayMode { get; set; }

    /// <summary>Nobody could have come along.</summary>
    public partial bool IsSoloQuest { get; set; }

    /// <summary>Only the calls for help are offered.</summary>
    public partial bool IsPreRescue { get; set; }

    public partial bool IsAuto { get; set; }

    public partial bool IsCapacityFull { get; set; }

    public partial string? DifficultyTitle { get; set; }

    public partial bool IsLastWave { get; set; }

    [Command]
    public partial void ExecuteOptionRetirePopup();

    [Command]
    public partial void ExecuteOptionFriendRescuePopup();

    [Command]
    public partial void ExecuteOptionGroupRescueSelectPopup();

    [Command]
    public partial void ExecuteOptionGuildRescuePopup();

    [Command]
    public partial void ExecuteOptionAutoChanged(bool isAuto);
}
