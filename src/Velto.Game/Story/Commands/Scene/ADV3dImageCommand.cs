using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Shows a picture with switch 1, else takes it away. With switch 2 it brings its own time, backdrop, size and place.</summary>
public class ADV3dImageCommand : ADV3dCommandBase
{
    static readonly Color Veil = new(0, 0, 0, 0.7f);

    protected override void _Execute()
    {
        IsPlayingCommand = true;
        var usual = Data.flg1 ? IMAGE_FADE_IN_DURATION : IMAGE_FADE_OUT_DURATION;
        Fade(Data.flg2 ? Data.duration1 : usual);
    }

    protected override void _Complete() => Fade(0);

    void Fade(float duration)
    {
        if (!Data.flg1)
            UI.ImageObject.Hide(duration, OnCompleteTween);
        else if (Data.flg2)
            UI.ImageObject.Show(
                Data.stringValue1,
                duration,
                (ImageCommandSize)Data.pattern1,
                Data.Color1,
                Data.Vec3Value1,
                OnCompleteTween
            );
        else
            UI.ImageObject.Show(
                Data.stringValue1,
                duration,
                ImageCommandSize.SIZE_512_512,
                Veil,
                IMAGE_CMD_DEFAULT_OFFSET,
                OnCompleteTween
            );
    }

    void OnCompleteTween() => EndPlaying();
}
