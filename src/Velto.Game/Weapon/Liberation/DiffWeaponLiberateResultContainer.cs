namespace Velto;

/// <summary>Level and highest level before and after a weapon was set free.</summary>
public class DiffWeaponLiberateResultContainer : Component
{
    [Scene]
    Label _beforeLvValue,
        _afterLvValue;

    [Scene]
    AfterValueFadeInAnimation _afterValueAnimation;

    [Scene]
    WeaponLiberateResultPopupAnimation _animation;

    public void SetLevelInfo(int beforeLv, int beforeMaxLv, int afterLv, int afterMaxLv)
    {
        _beforeLvValue.Text = $"{beforeLv} / {beforeMaxLv}";
        _afterLvValue.Text = $"{afterLv} / <color=#FF9C00>{afterMaxLv}</color>";
        _afterLvValue.Object.Alpha = 0; // until it fades in
    }

    public void Play(Action? animationCallback) => _animation.Play(animationCallback);

    public void ShowAfterValueFadeIn(Action? callback) => _afterValueAnimation.ShowAnimation(callback);
}
