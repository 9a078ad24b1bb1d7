namespace Velto;

/// <summary>Who turns the pages of friends when one is flicked.</summary>
public interface ISlideFlickDelegate
{
    void OnFlick(FriendTabType type, VeltoFlick.FlickDirection direction);
}
