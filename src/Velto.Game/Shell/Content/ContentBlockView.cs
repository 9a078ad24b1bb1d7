namespace Velto;

/// <summary>An invisible sheet that catches all taps while it is on.</summary>
public class ContentBlockView : ContentBlockViewBase
{
    [ThreadStatic]
    static ContentBlockView? _instance;

    [Scene]
    HitArea _blockingImage;

    public static ContentBlockView? Instance => _instance.Live;

    protected override void OnWake() => _instance = this;

    protected override void IsBlockingChanged(bool value) => _blockingImage.Enabled = value;
}
