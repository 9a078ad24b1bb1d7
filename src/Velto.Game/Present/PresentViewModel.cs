namespace Velto;

/// <summary>Presents that wait to be received.</summary>
[Family(Loader = "Present", Order = 1)]
public partial class PresentViewModel : ContentViewModel
{
    public partial PresentListContentViewModel? PresentListContent { get; set; }
}
