namespace Velto;

/// <summary>Banners that take turns and lead to what they show.</summary>
[Family(Loader = "OutGame", Order = 5)]
public partial class BannerViewModel : ViewModel
{
    public partial List<IBannerData>? BannerDataList { get; set; }
    public partial OutGameContentsType ContentType { get; set; }
    public partial int BannerDataListIndex { get; set; }

    [Command]
    public partial void ExecuteMoveNextContent(IBannerData arg);
}
