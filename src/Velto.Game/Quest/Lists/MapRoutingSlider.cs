namespace Velto;

/// <summary>Changes from one page over the map to the next by sliding sideways.</summary>
public class MapRoutingSlider : Component
{
    public float DISPLAY_SIZE_Y = 1920,
        DISPLAY_SIZE_X = 1080,
        DISPLAY_MARGIN_X,
        DURATION = 0.35f;

    float DisplayWidth => Math.Max(Screen.Size.X / Screen.Size.Y * DISPLAY_SIZE_Y, DISPLAY_SIZE_X) + DISPLAY_MARGIN_X;

    public Routine ChangeSlideContent(SceneObject? current, SceneObject? to, bool MoveToLeft, Action? callback, bool isFirst) =>
        isFirst ? FirstSlide(current, to, MoveToLeft, callback) : Slide(current, to, MoveToLeft, callback);

    /// <summary>From nothing or to nothing: both pages move.</summary>
    public async Routine FirstSlide(SceneObject? current, SceneObject? to, bool MoveToLeft, Action? callback)
    {
        var away = MoveToLeft ? -DisplayWidth : DisplayWidth;
        var slide = new Sequence();
        if (current.Live is { } leaving)
            slide.At(0, leaving.FadeTo(0, DURATION)).With(leaving.MoveXTo(away, DURATION, Ease.OutQuint));
        if (to.Live is { } coming)
        {
            Prepare(coming);
            coming.Offset = coming.Offset with { X = -away };
            slide.At(0, coming.FadeTo(1, DURATION)).With(coming.MoveXTo(0, DURATION, Ease.OutQuint));
        }
        await slide;
        Finish(current, callback);
    }

    /// <summary>The old page leaves, then the new one appears in its place; this ends while it is still fading in.</summary>
    public async Routine Slide(SceneObject? current, SceneObject? to, bool MoveToLeft, Action? callback)
    {
        if (to.Live is not null)
            Prepare(to!);
        if (current.Live is { } leaving)
        {
            leaving.FadeTo(0, DURATION);
            await leaving.MoveXTo(MoveToLeft ? -DisplayWidth : DisplayWidth, DURATION, Ease.InOutQuint);
        }
        if (to.Live is { } coming)
        {
            coming.Offset = coming.Offset with { X = 0 };
            coming.FadeTo(1, DURATION);
        }
        Finish(current, callback);
    }

    static void Prepare(SceneObject page)
    {
        page.Alpha = 0;
        page.Active = true;
    }

    static void Finish(SceneObject? left, Action? callback)
    {
        left.Live?.Active = false;
        callback?.Invoke();
    }
}
