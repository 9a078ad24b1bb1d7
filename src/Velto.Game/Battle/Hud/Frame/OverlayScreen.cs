namespace Velto;

/// <summary>Lies over the whole HUD: fades it to a colour, and asks for the tap that goes on.</summary>
public class OverlayScreen : InGameViewModuleBase
{
    [Scene]
    Image _screen;

    [Scene]
    InGameResultTapNext _tapToNext;

    public void FromTo(Color fromColor, Color targetColor, float duration, Action? onComplete)
    {
        Tween.Finish(_screen);
        _screen.Enabled = true;
        onComplete += OnCompleteFromTo;
        if (duration <= 0)
        {
            _screen.Color = targetColor;
            onComplete();
            return;
        }
        _screen.Color = fromColor;
        _screen.ColorTo(targetColor, duration, Ease.OutSine).OnDone(onComplete);
    }

    public void SetActiveTapToNext(bool isEnable)
    {
        if (isEnable)
            _tapToNext.Show();
        else
            _tapToNext.Hide();
    }

    // Who was called back may have begun the next fade from nothing.
    void OnCompleteFromTo()
    {
        if (_screen.Alpha <= 0 && !Tween.Runs(_screen))
            _screen.Enabled = false;
    }
}
