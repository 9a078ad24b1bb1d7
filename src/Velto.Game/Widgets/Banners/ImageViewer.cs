namespace Velto;

/// <summary>A large picture that can be moved and zoomed inside its frame.</summary>
public class ImageViewer : ZoomViewer
{
    public bool HorizontalMove = true,
        VerticalMove = true;
    public float limitX = 512,
        limitY = 768;
    Tween? _return;

    public VeltoRawImage Picture => _target.Get<VeltoRawImage>()!;

    public void Reset()
    {
        _target.Offset = default;
        Scale = 1;
    }

    protected override void OnZoomed() => Fit(true);

    protected override void Drag(Vector2 by)
    {
        _target.Offset += new Vector2(HorizontalMove ? by.X : 0, VerticalMove ? by.Y : 0);
        Fit(false);
    }

    public void Fit(bool animation)
    {
        var limit = new Vector2(limitX, limitY) * Scale;
        var place = Vector2.Clamp(_target.Offset, -limit, limit);
        _return?.Stop();
        if (animation)
            _return = _target.MoveTo(place, 0.1f);
        else
            _target.Offset = place;
    }
}
