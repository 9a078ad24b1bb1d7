namespace Velto;

/// <summary>The placing beside another hunter's row.</summary>
public class InGamePlayerPartyHuntOverviewScore : Component
{
    const float SCALE = 0.27f;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    Sprite[] _rankTextures;

    [Scene]
    Image _rankImage;
    bool _isVisible = true;
    Tween? _rankAnim;

    public void ChangeRank(int rank)
    {
        if (!_isVisible)
            return;
        if (_rankTextures.GetSafeValue(rank) is not { } sprite)
        {
            Log.Error("Invalid hunt score rank : rank = " + rank);
            return;
        }
        _rankAnim?.Finish();
        _rankAnim = HuntRankFlip.Make(_rankImage, sprite, smallScale: 0.1f, fullScale: SCALE);
    }

    public void OnChangeIsVisible(bool isVisible)
    {
        _isVisible = isVisible;
        if (isVisible)
            return;
        _rankAnim?.Finish();
        _rankImage.FadeTo(0, 0.5f);
    }
}
