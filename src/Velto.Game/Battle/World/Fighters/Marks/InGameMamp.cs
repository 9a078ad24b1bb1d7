namespace Velto;

/// <summary>The balloon that pops up over a player's head and shows what his fighter feels.</summary>
public class InGameMamp : Component
{
    const float DROP_HEIGHT = 50,
        DROP_SECONDS = 0.3f,
        POP_SECONDS = 0.2f;

    // It turns its back to the camera, as everything does that looks at it.
    static readonly Vector3 MIRRORED = new(-1, 1, 1);

    [Scene]
    Sprite _happyMamp,
        _exclamationMamp,
        _amazedMamp,
        _yearingMamp;

    [Scene]
    Image _mampImage,
        _bgImage;

    [Scene]
    SceneObject _root;

    SceneObject? _cameraTr;
    int _emotionExecuteId = -1;

    protected override void OnWake() => SetImagesEnabled(false);

    public void ShowEmotion(Emotion emotion, InGameUser user, float duration)
    {
        // Not kept for the next time: this may be the camera of a special skill.
        _cameraTr = InGameView.World.GetActiveCamera().Live?.Object;
        if (user.ActiveCharacter == null || _cameraTr == null)
            return;
        InGameCoordinateUtility.TryGetUserHeight(user.Id, out var height);
        Object.Position = Object.Position with { Y = height };
        if (PictureOf(emotion) is { } picture)
            Show(picture, duration);
        Tween.Stop(_root);
        _root.Offset = _root.Offset with { Y = DROP_HEIGHT };
        _root.MoveYTo(0, DROP_SECONDS, Ease.OutBounce);
        _root.ScaleTo(MIRRORED, POP_SECONDS, Ease.OutBack);
    }

    public void Show(Sprite sprite, float duration)
    {
        _mampImage.Sprite = sprite;
        SetImagesEnabled(true);
        _root.Scale = default;
        DelayedCall.Cancel(_emotionExecuteId);
        _emotionExecuteId = DelayedCall.Execute(duration, Hide, this);
    }

    void Hide() => _root.ScaleTo(0, POP_SECONDS, Ease.InBack).OnDone(() => SetImagesEnabled(false));

    void SetImagesEnabled(bool isEnabled) => _mampImage.Enabled = _bgImage.Enabled = isEnabled;

    Sprite? PictureOf(Emotion emotion) =>
        emotion switch
        {
            Emotion.HAPPY => _happyMamp,
            Emotion.EXCLAMATION => _exclamationMamp,
            Emotion.AMAZED => _amazedMamp,
            Emotion.YEARING => _yearingMamp,
            _ => null,
        };

    protected override void OnLateFrame()
    {
        if (_mampImage.Enabled && _cameraTr.Live is { } camera)
            Object.LookAt(camera.WorldPosition);
    }
}
