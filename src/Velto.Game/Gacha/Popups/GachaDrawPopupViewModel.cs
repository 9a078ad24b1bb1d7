namespace Velto;

/// <summary>Asks before a draw is paid. The answer stands in the data that whoever opened it has given.</summary>
[Family(Loader = "Gacha", Order = 4)]
public partial class GachaDrawPopupViewModel : GenericPopupViewModel
{
    public partial GachaDrawPopupData? DrawPopupData { get; set; }
}
