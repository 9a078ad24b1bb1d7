namespace Velto;

/// <summary>Lies over the main button in auto play, with a word that pulses.</summary>
public class InGameMainButtonAutoCover : InGameViewModuleBase
{
    [Scene]
    Image _autoLabelImage;
    Ease _labelTweenEaseType = Ease.InCirc;
    float _labelTweenEndValue = 0.5f;
    float _labelTweenDuration = 0.3f;
    Tween? _autoLabelTween;

    public Tween AutoLabelTween =>
        _autoLabelTween ??= _autoLabelImage.FadeTo(_labelTweenEndValue, _labelTweenDuration, _labelTweenEaseType).Repeat(back: true);

    public void OnSetActive(bool isActive) => AutoLabelTween.IsPaused = !isActive;
}
