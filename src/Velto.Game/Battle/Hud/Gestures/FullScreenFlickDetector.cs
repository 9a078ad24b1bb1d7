namespace Velto;

/// <summary>Reports flicks anywhere on the screen, whatever lies under them.</summary>
public class FullScreenFlickDetector : FlickDetector
{
    protected override bool MayBeginAt(Vector2 screenPos) => true;
}
