namespace Velto;

/// <summary>Gives the start of a hunt out of the dark, and is gone.</summary>
public class HuntStartSignal : Component
{
    const float GO = 1.3f,
        SLAM = 0.15f,
        FADE_AT = 1.85f,
        FADE = 0.2f,
        END = 3.2f;

    [Scene]
    Image _ready,
        _go;

    public void Show()
    {
        Object.PlayHudEffect(EffectDefine.EF_UI_RACE_00, scale: 150);
        HudSounds.Play(SEAudioDefine.INGAME_HUNT_READY_GO);
        _ready.Object.Scale = new(0.6f);
        _ready.Object.Alpha = 0;
        _go.Object.Scale = new(2.4f);
        _go.Object.Alpha = 0;
        new Sequence()
            .For(Object)
            .At(0.1f, _ready.Object.FadeTo(1, SLAM))
            .At(0.1f, _ready.Object.ScaleTo(1, GO, Ease.OutCubic))
            .At(GO, _ready.Object.FadeTo(0, SLAM))
            .At(GO, _go.Object.FadeTo(1, SLAM))
            .At(GO, _go.Object.ScaleTo(1, SLAM, Ease.InQuad))
            .At(FADE_AT, _go.Object.FadeTo(0, FADE))
            .At(END, Object.Destroy);
    }
}
