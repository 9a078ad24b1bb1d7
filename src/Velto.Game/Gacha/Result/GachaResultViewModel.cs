namespace Velto;

/// <summary>What a draw has brought, and the same draw as it can be had now.</summary>
[Family(Loader = "Gacha", Order = 2)]
public partial class GachaResultViewModel : ContentViewModel
{
    public partial GachaUserPointData? GachaUserPointData { get; set; }

    [Bound]
    public partial int CurrentStone { get; set; }
    public partial int PaiedStone { get; set; }
    public partial int CurrentGold { get; set; }
    public partial EventGachaSetGroupDisplayData? EventGachaSetGroupDisplayData { get; set; }
    public partial GachaDisplayData? GachaDisplayData { get; set; }

    [Command]
    public partial void ExecuteBackToGachaDetail();

    [Command]
    public partial void ExecuteReDrawGacha();

    [Command]
    public partial void ExecuteShowShopPopupFromGacha();

    [Command]
    public partial void ExecuteShowGachaCharacterDetailPopup(ICharacterData arg);

    [Command]
    public partial void ExecuteShowGachaWeaponDetailPopup(IWeaponData arg);

    [Command]
    public partial void ExecuteShowGachaItemDetailPopup(IItemData arg);

    [Command]
    public partial void ExecuteShowGachaResultBonusPopup(GachaDisplayData arg);
}
