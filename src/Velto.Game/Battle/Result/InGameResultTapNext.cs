/*
 * Fades a label in, lets it pulse until Hide, and fades it out; _isShown keeps a repeated Show
 * from restarting the pulse.
 */
namespace Velto;

/// <summary>The pulsing words that ask for a tap.</summary>
public class InGameResultTapNext : Component
{
    const float FADE_DURATION = 0.1f;

    [Scene]
    Label _image;
    bool _isShown;

    public void Show()
    {
        if (_isShown)
            return;
        _isShown = true;
        Tween.Stop(_image.Object);
        _image.Object.FadeTo(1, FADE_DURATION).OnDone(() => _image.Object.FadeTo(0.6f, 0.3f, Ease.OutSine).Repeat(back: true));
    }

    public void Hide()
    {
        _isShown = false;
        // The pulse repeats without end, so it must be stopped before the fade to 0.
        Tween.Stop(_image.Object);
        _image.Object.FadeTo(0, FADE_DURATION);
    }
}
