namespace Velto;

/// <summary>Slides a page away, then lets the next one appear in its place.</summary>
/// <remarks>Who turns back while it slides sees the page that he asked for last; the first slide then ends without its callback.</remarks>
public class RoutingSlider : Component
{
    const float DISPLAY_SIZE_X = 1080;

    int _newest;

    public async Routine ChangeSlideContent(SceneObject? current, SceneObject to, bool MoveToLeft, Action? callback)
    {
        var slide = ++_newest;
        var side = MoveToLeft ? 1 : -1;
        to.Alpha = 0;
        to.Active = true;
        to.Position = new(DISPLAY_SIZE_X * side, to.Position.Y, 0);
        if (current.Live is { } leaving)
        {
            leaving.Touchable = false; // its choice is made
            leaving.FadeTo(0, 0.45f);
            await leaving.MoveTo(new Vector3(-DISPLAY_SIZE_X * side, leaving.Position.Y, 0), 0.45f, Ease.InOutQuint);
        }
        if (slide != _newest)
            return;
        to.Position = new(0, to.Position.Y, 0);
        to.FadeTo(1, 0.5f);
        to.Touchable = true; // also when it had just begun to leave
        if (current.Live is { } left)
        {
            left.Active = false;
            left.Touchable = true;
        }
        callback?.Invoke();
    }
}
