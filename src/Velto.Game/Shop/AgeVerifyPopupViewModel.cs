namespace Velto;

/// <summary>The year and the month of birth, as the player has typed them.</summary>
[Family(Loader = "Shop", Order = 2)]
public partial class AgeVerifyPopupViewModel : GenericPopupViewModel
{
    public partial string? Year { get; set; }
    public partial string? Month { get; set; }
}
