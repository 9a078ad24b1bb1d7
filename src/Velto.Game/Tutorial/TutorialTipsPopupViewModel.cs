namespace Velto;

/// <summary>Explains a feature in a few pictures.</summary>
[Family(Loader = "Tutorial", Order = 2)]
public partial class TutorialTipsPopupViewModel : GenericPopupViewModel
{
    public partial List<IBannerData>? BannerDatas { get; set; }
    public partial string? Title { get; set; }
}
