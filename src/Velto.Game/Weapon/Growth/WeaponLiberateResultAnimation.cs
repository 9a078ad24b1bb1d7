namespace Velto;

/// <summary>Tells that a weapon is free. A tap ends it early.</summary>
public class WeaponLiberateResultAnimation : Component
{
    [Scene]
    LogoAnimation _logo;

    [Scene]
    Sprite _logoSprite;

    public void ShowAnimation(Action? callback) => _logo.ShowAnimation(_logoSprite, SEAudioDefine.ENHANCE_SUCCESS, callback);

    public void PlaySE() => _logo.PlaySE();

    public void OnEndAnimation() => _logo.OnEndAnimation();
}
