namespace Velto;

/// <summary>What was in the box.</summary>
[Family(Loader = "HappyBox", Order = 2)]
public partial class HappyBoxResultPopupViewModel : GenericPopupViewModel
{
    public partial HappyBoxDisplayData? UserHappyBoxData { get; set; }
}
