namespace Velto;

/// <summary>What dims or blurs the screen behind popups.</summary>
[Family(Loader = "OutGame", Order = 2)]
public partial class DynamicBgViewModel : ViewModel
{
    [Bound]
    public partial bool BlackBg { get; set; }

    [Bound]
    public partial bool BlurBg { get; set; }

    [Bound]
    public partial bool GradientBg { get; set; }
    public partial float Duration { get; set; }
    public partial Vector3 BlackBgColor { get; set; }
    public partial float BlackBgAlpha { get; set; }
    public partial Color[]? GradientColors { get; set; }
    public partial bool VisibleSrcSceneObject { get; set; }

    [Bound]
    public partial bool ShowStack { get; set; }

    [Bound]
    public partial BlurBgCreateRequestEvent? BlurBgCreateRequest { get; set; }

    [Bound]
    public partial SceneObject[]? TargetSourceRoots { get; set; }

    [Command]
    public partial void ExecuteCompleteBlurBgCreateRequest(BlurBgCreateRequestResult arg);
}
