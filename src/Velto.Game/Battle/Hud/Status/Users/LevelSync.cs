namespace Velto;

/// <summary>Tells for a moment that a player's level was lowered to suit the quest.</summary>
public class LevelSync : Component
{
    const float STAY_DURATION = 1.3f,
        FADE_DURATION = 0.24f;

    [Scene]
    Image _txtImage;

    public void Show()
    {
        Tween.Stop(_txtImage);
        _txtImage.Enabled = true;
        _txtImage.Color = Color.White;
        _txtImage.FadeTo(0, FADE_DURATION, Ease.OutSine).Delay(STAY_DURATION).OnDone(() => _txtImage.Enabled = false);
    }
}
