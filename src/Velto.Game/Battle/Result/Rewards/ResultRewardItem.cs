namespace Velto;

/// <summary>Keeps a find's picture hidden until its moment has come.</summary>
public class ResultRewardItem : Component
{
    bool _isShowEffectRunning;

    public SceneObject CanvasGroup => Object;

    protected override void OnWake() => CanvasGroup.Alpha = 0;

    public void Show()
    {
        if (!_isShowEffectRunning)
            PlayOpenSE();
        ShowOnSkip();
    }

    public void ShowOnSkip()
    {
        if (_isShowEffectRunning)
            return;
        _isShowEffectRunning = true;
        Object.PlayHudEffect(EffectDefine.EF_DROP_00, scale: 50);
        CanvasGroup.Alpha = 1;
    }

    public void PlayOpenSE() => HudSounds.Play(SEAudioDefine.INGAME_SHINE_00);
}
