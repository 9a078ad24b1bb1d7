namespace Velto;

/// <summary>A band across the screen that praises the player for a step.</summary>
public class TutorialSuccessMessage : Component
{
    const float BandHeight = 370;
    static readonly Color Gold = Color.Parse("FFE27A");

    [Scene]
    Image _successBgImage;

    [Scene]
    Label _successTextImage;
    Tween? _successSequence;
    EffectBase? _successEffect;

    protected override void OnWake() => Hide();

    protected override void OnDisabled() => _successEffect.Live?.Object.Destroy();

    public void Show(Action? onEnd)
    {
        if (_successSequence is { IsRunning: true })
        {
            _successSequence.Finish();
            Object.Parent!.Active = true; // whoever waited for that one may have put the guide away
        }
        VeltoAudioManager.Instance.Live?.Load(SEAudioDefine.INGAME_SHINE_20, VeltoAudioManager.AudioTag.COMMON, null);
        DelayedCall.Execute(0.2f, Shine, this);
        var band = _successBgImage;
        var text = _successTextImage;
        band.Alpha = 0;
        text.Color = Color.Clear;
        text.Object.Scale = new(2);
        _successSequence = new Sequence()
            .At(0, band.FadeTo(0.3f, 0.1f))
            .At(0, band.Object.SizeTo(band.Object.Size with { Y = BandHeight }, 0.4f, Ease.OutQuart))
            .At(0, text.ColorTo(Gold, 0.3f, Ease.InQuint))
            .At(0, text.Object.ScaleTo(1, 0.3f, Ease.InQuint))
            .At(0.3f, text.Object.ScaleTo(1.05f, 2, Ease.Linear))
            .At(1, band.FadeTo(0, 0.6f, Ease.OutSine))
            .At(1, text.FadeTo(0, 0.6f, Ease.OutSine))
            .For(this)
            .OnDone(() =>
            {
                Hide();
                onEnd?.Invoke();
            });
    }

    void Shine()
    {
        _successEffect = EffectViewManager.Instance.PlayEffectOnUI(_successBgImage.Object, EffectDefine.EF_POPUP_00, 800, 0, isMute: true);
        if (VeltoAudioManager.Instance.Live is { } audio && audio.IsLoaded(VeltoAudioManager.GROUP_SE, SEAudioDefine.INGAME_SHINE_20))
            audio.PlaySE(SEAudioDefine.INGAME_SHINE_20, false);
    }

    public void Hide()
    {
        _successBgImage.Alpha = _successTextImage.Alpha = 0;
        _successBgImage.Object.Size = _successBgImage.Object.Size with { Y = 0 };
        _successTextImage.Object.Scale = default;
    }
}
