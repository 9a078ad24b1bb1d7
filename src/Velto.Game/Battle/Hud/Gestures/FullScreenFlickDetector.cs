namespace Velto;

/// <summary>Reports flicks anywhere on the screen, whatever lies under them but for popups.</summary>
public class FullScreenFlickDetector : FlickDetector
{
    protected override bool MayBeginAt(Vector2 screenPos) =>
        Pointer.HitsAt(screenPos) is not [var topmost, ..] || topmost.GetAbove<PopupView>() is null;
}
