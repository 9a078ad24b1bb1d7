namespace Velto;

/// <summary>The box that holds a present each day.</summary>
[Family(Loader = "HappyBox", Order = 1)]
public partial class HappyBoxViewModel : ViewModel
{
    [Bound]
    public partial HappyBoxDisplayData? UserHappyBoxData { get; set; }

    [Bound]
    public partial Texture? BgTexture { get; set; }

    [Command]
    public partial void ExecuteShowHappyBoxResult();

    [Command]
    public partial void ExecuteCloseHappyBox();

    [Command]
    public partial void ExecuteVisibleHappyBoxConnecting(bool arg);
}
