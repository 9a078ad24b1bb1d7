namespace Velto;

/// <summary>The strip at the bottom of a battle: flashes when a reward arrives in it.</summary>
public class InGameFooter : InGameViewModuleBase
{
    public const float HIDE_Y = -96;
    const float RewardFlight = 1.2f;

    [Scene]
    Graphic _bg;

    [Scene]
    Image _xboostText;
    int _changeColorId = -1;
    Tween? _xboostTextAnim;

    SceneObject _cachedTr => Object;

    public void Init() => _cachedTr.Offset = new(0, HIDE_Y);

    public void Show()
    {
        InGameTweenUtility.TweenAnchorPos(_cachedTr, Vector2.Zero, InGameView.Data.Tempo.footerShowInfo);
        _xboostTextAnim?.IsPaused = false;
    }

    public void Hide()
    {
        InGameTweenUtility.TweenAnchorPos(_cachedTr, new(0, HIDE_Y), InGameView.Data.Tempo.footerHideInfo);
        _xboostTextAnim?.IsPaused = true;
    }

    public void OnGetReward()
    {
        DelayedCall.Cancel(_changeColorId);
        _changeColorId = DelayedCall.Execute(RewardFlight, Flash, this);
    }

    public void ShowXBoost() => _xboostText.FadeTo(1, 0.2f, Ease.InExpo).OnDone(PulseXBoost);

    void Flash()
    {
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_20);
        Tween.Stop(_bg);
        _bg.Color = Color.Bytes(90, 90, 90);
        _bg.ColorTo(Color.Black, 0.3f, Ease.OutSine);
        InGameView.UI.UpdateReward();
    }

    void PulseXBoost()
    {
        _xboostTextAnim?.Stop();
        _xboostText.Color = Color.Black;
        _xboostTextAnim = _xboostText.ColorTo(Color.Bytes(80, 80, 80), 1, Ease.InExpo).Repeat(back: true);
    }
}
