namespace Velto;

/// <summary>The bar at the top, with name, rank, stamina, gold and stones.</summary>
[Family(Loader = "Header", Order = 1)]
public partial class HeaderViewModel : ViewModel
{
    [Bound]
    public partial string? UserName { get; set; }

    [Bound]
    public partial int GoldCount { get; set; }

    [Bound]
    public partial int CurrentStamina { get; set; }

    [Bound]
    public partial int MaxStamina { get; set; }

    [Bound]
    public partial int RankCount { get; set; }

    [Bound]
    public partial int CurrentExpCount { get; set; }

    [Bound]
    public partial string? StaminaTime { get; set; }

    [Bound]
    public partial int MaxExpCount { get; set; }

    [Bound]
    public partial int StoneCount { get; set; }
    public partial bool IsLocked { get; set; }

    [Bound]
    public partial bool IsHide { get; set; }

    [Bound]
    public partial bool IsExchangeable { get; set; }

    [Command]
    public partial void ExecuteShowMenu();

    [Command]
    public partial void ExecuteShowShop();
}
