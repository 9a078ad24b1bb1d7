namespace Velto;

/// <summary>The arch: one page for each set of draws, for the tickets, and for each box and each row of steps.</summary>
[Family(Loader = "Gacha", Order = 1)]
public partial class GachaDetailViewModel : ContentViewModel
{
    [Bound]
    public partial GachaDetailData? GachaDetailData { get; set; }
    public partial int GachaIndex { get; set; }
    public partial int NumGachas { get; set; }

    [Bound]
    public partial int CurrentStone { get; set; }
    public partial int PaiedStone { get; set; }
    public partial int CurrentGold { get; set; }

    [Command]
    public partial void ExecuteDrawGacha(GachaDisplayData arg);

    [Command]
    public partial void ExecuteDrawEventGacha(EventGachaSetDisplayData arg);

    [Command]
    public partial void ExecuteShowEventGachaBoxContent(EventGachaSetDisplayData arg);

    [Command]
    public partial void ExecuteShowGachaRatioPopup(GachaRatioType arg);

    [Command]
    public partial void ExecuteShowGachaTicketRatioPopup(string arg);

    [Command]
    public partial void ExecuteBackToGachaTop();

    [Command]
    public partial void ExecuteShowFeatureChara(IGachaSetFeatureData arg);

    [Command]
    public partial void ExecuteShowFeatueWeapon(IGachaSetFeatureData arg);

    [Command]
    public partial void ExecuteShowGachaNews(string arg);

    [Command]
    public partial void ExecuteSwitchNext();

    [Command]
    public partial void ExecuteSwitchPrev();

    [Command]
    public partial void ExecuteShowShopPopupFromGacha();

    [Command]
    public partial void ExecuteJumpToEventTop(string arg);

    [Command]
    public partial void ExecuteShowGachaBonusPopup(GachaDisplayData arg);
}
