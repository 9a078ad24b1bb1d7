namespace Velto;

/// <summary>A mark that pops up over somebody's head, moves for a moment and is gone.</summary>
public class ADV3dMamp : Component
{
    const float Coming = 0.2f,
        Staying = 0.9f,
        Going = 0.15f;

    [Scene]
    ADV3dLookAt _lookAt;

    [Scene]
    SceneObject _mover;

    [Scene(1)]
    Image[] _images;
    Sprite? _sign;
    MarkClip _clip;
    Image? _heightImage;

    public event Action? OnComplete;

    public float Height
    {
        get
        {
            if (_heightImage != null)
                return HeightOf(_heightImage);
            Log.Error("Error no image");
            return 0;
        }
    }

    static float HeightOf(Image image) => image.Object.Size.Y * image.Object.Scale.Y;

    protected override void OnWake()
    {
        _heightImage = _images.MaxBy(HeightOf);
        _heightImage?.Sprite = _sign;
        if (ADV3dCameraManager.HasInstance())
            _lookAt.SetTarget(ADV3dCameraManager.Instance.GetCamera().Object);
        // Turned towards the camera, it shows its back.
        Object.Scale *= new Vector3(-1, 1, 1);
    }

    public void Play(ADV3dDefine.MampType mampType, bool isPlaySE)
    {
        if (Object.ActiveInTree)
            Run(Show(mampType, isPlaySE));
    }

    async Routine Show(ADV3dDefine.MampType mampType, bool isPlaySE)
    {
        if (_clip == MarkClip.None)
            Log.Error("clipがSetされていません");
        else
        {
            if (isPlaySE && ADV3dUtil.ResolveMampSEId(mampType) is { } sound)
                ADV3dAudioManager.Instance.PlaySE(sound, false);
            _mover.Scale = Vector3.Zero;
            await new Sequence().For(this).Then(_mover.ScaleTo(1, Coming, Ease.OutBack)).Then(Stay()).Then(_mover.FadeTo(0, Going));
        }
        Hide();
    }

    Tween Stay() =>
        _clip switch
        {
            MarkClip.Throb => _mover.ScaleTo(1.2f, Staying / 6, Ease.InOutSine).Repeat(6, back: true),
            MarkClip.Sway => _mover.TurnTo(-16, Staying / 4, Ease.InOutSine).Repeat(4, back: true),
            MarkClip.Shiver => _mover.TurnTo(10, Staying / 14, Ease.InOutSine).Repeat(14, back: true),
            MarkClip.Drip => _mover.MoveYTo(-0.08f, Staying, Ease.InOutSine),
            MarkClip.Pop => _mover.PunchScale(new(0.25f), Staying, perSecond: 6),
            _ => _mover.MoveYTo(0.03f, Staying, Ease.Linear),
        };

    public void Hide()
    {
        var waiting = OnComplete;
        OnComplete = null;
        Object.Destroy();
        waiting?.Invoke();
    }
}
