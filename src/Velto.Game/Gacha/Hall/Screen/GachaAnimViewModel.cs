namespace Velto;

/// <summary>The film of a draw whose prizes have been given already.</summary>
[Family(Loader = "Gacha", Order = 3)]
public partial class GachaAnimViewModel : ContentViewModel
{
    [Command]
    public partial void ExecuteGachaEnd();
}
